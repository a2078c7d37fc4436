using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A player in any ranking.</summary>
/// <param name="Points">What this ranking goes by.</param>
public sealed record RankedPlayer(long Id, string Name, string Region, int Score, int Rank, int Change, long Points, string ClanName, int ClanIcon, int ClanLv, int Wins)
{
    /// <param name="ofWeek">Ranked by the week's points, or those of an event match, else by the score.</param>
    public static RankedPlayer Of(Player4Rank player, bool ofWeek) =>
        new(player.Id, player.Name, player.Region, player.Score, player.Rank, player.LeagueRankChange, ofWeek ? player.WeekScore : player.Score, player.ClanName, player.ClanIcon, player.ClanLv, player.WinTimes);

    public static RankedPlayer Of(Player4PrRank player) =>
        new(player.Id, player.Name, player.Region, player.Score, player.Rank, player.LeagueRankChange, player.Pr, player.ClanName, player.ClanIcon, player.ClanLv, player.WinTimes);

    /// <summary>The clan's name, or that he has none.</summary>
    public string Clan => ClanIcon == 0 ? "[[profile_no_clan]]" : ClanName.Plain();
}

/// <summary>How a player or a clan stands in a ranking: his place, how far he has moved, and what he has scored.</summary>
public sealed class RankRow : Component
{
    const int MostTold = 1000;

    public required Image ChangeArrow { get; init; }
    public required Text ChangeText { get; init; }
    public required Image ScoreIcon { get; init; }
    public required Text ScoreText { get; init; }
    public required Image GuildIcon { get; init; }

    /// <summary>Of a player's row.</summary>
    public PlayerLine? Line { get; init; }

    /// <summary>Of a clan's row.</summary>
    public ClanLine? Clan { get; init; }

    /// <summary>A place so far down that nobody counts any more is only told by about.</summary>
    public static string PlaceOf(int rank) => rank > MostTold ? $"{MostTold}+" : $"{rank}";

    /// <summary>The row with which a list begins when it shows one's own place: that stands third, unless the list ends before.</summary>
    public static int FirstFor(int rank, int rows) => Math.Clamp(rank - 3, 0, Math.Max(0, rows - 5));

    public void Show(RankedPlayer player, string icon, bool isOwnRow = false)
    {
        Line!.Show(player.Id, player.Name, player.Region, player.Score, Math.Max(1, player.Rank));
        if (isOwnRow) Line.Rank.Content = PlaceOf(player.Rank);
        if (player.Rank < 1) Line.Medal.Node.Active = false;
        Line.Say(player.Clan, Palette.ParchmentShade);
        ShipResources.SetGuildIcon(GuildIcon, player.ClanIcon, player.ClanLv);
        GuildIcon.Node.Active = player.ClanIcon != 0;
        Show(player.Change, player.Points, icon);
    }

    public void Show(ClanData4Rank clan, string icon, bool isOwnRow = false)
    {
        Clan!.Show(clan, isOwnRow);
        ShipResources.SetGuildIcon(GuildIcon, clan.Icon, clan.Lv);
        Show(clan.RankChange, clan.WeekScore, icon);
    }

    void Show(int change, long points, string icon)
    {
        ChangeArrow.Node.Active = ChangeText.Node.Active = change != 0;
        ChangeArrow.Sprite = change > 0 ? "Icon/arrow-up" : "Icon/arrow-down";
        ChangeText.Content = $"{Math.Min(Math.Abs((long)change), MostTold - 1)}";
        ScoreIcon.Sprite = "Icon/" + icon;
        ScoreText.Content = LanguagesTool.Number(points);
    }

    public static Node OfPlayer(Place place, out RankRow row)
    {
        var marks = new Marks();
        var node = Widgets.PlayerLine(place, out var line, hasPlace: true, hasBelow: true, name: 216, marks.Nodes(emblem: -434));
        node.Add(row = marks.Row(line, null));
        return node;
    }

    public static Node OfClan(Place place, out RankRow row)
    {
        var marks = new Marks();
        var node = ClanLine.Build(place, out var line, marks.Nodes(emblem: null));
        node.Add(new Node("Emblem", Box(72, 72).On(Left).At(93, 0)) { marks.Emblem });
        node.Add(row = marks.Row(null, line));
        return node;
    }

    /// <summary>What stands on the right of both kinds.</summary>
    sealed class Marks
    {
        readonly Image _arrow = new(), _icon = new();
        readonly Text _change = new(Lettering.Body.At(28).In(Palette.Parchment)) { Align = Align.Left }, _score = new(Lettering.Number.At(38)) { Align = Align.Right };

        public Image Emblem { get; } = new();

        /// <param name="emblem">Where it stands from the right, if it stands there.</param>
        public Node[] Nodes(float? emblem) =>
        [
            .. emblem is { } x ? [new Node("Emblem", Box(66, 66).On(Right).At(x, 0)) { Emblem }] : Array.Empty<Node>(),
            new Node("Arrow", Box(36, 36).On(Right).At(-342, 0)) { _arrow }, new Node("Change", Box(66, 48).On(Right).At(-270, 0)) { _change },
            new Node("ScoreIcon", Box(48, 48).On(Right).At(-180, 0)) { _icon }, new Node("Score", Box(150, 60).On(Right).At(-22, 0)) { _score },
        ];

        public RankRow Row(PlayerLine? line, ClanLine? clan) => new() { ChangeArrow = _arrow, ChangeText = _change, ScoreIcon = _icon, ScoreText = _score, GuildIcon = Emblem, Line = line, Clan = clan };
    }
}
