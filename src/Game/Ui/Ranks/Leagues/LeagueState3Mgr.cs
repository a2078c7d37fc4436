using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A regatta in lanes: all start where the league begins, and whoever reaches its end sails on in the next one. Beside it what it pays.</summary>
public sealed class LeagueState3Mgr : Component, ISingle<LeagueState3Mgr>
{
    const float LaneHigh = 100;

    Job? _boxAnim;

    public static LeagueState3Mgr? Ins => ISingle<LeagueState3Mgr>.Ins;

    public IReadOnlyList<Player4Rank> Players { get; private set; } = [];

    /// <summary>Under which flags the boats sail: those of their regions, or of their clans.</summary>
    public required Choice Flags { get; init; }

    public required ListView ListView { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel LvName { get; init; }
    public required Countdown RemainingTime { get; init; }

    /// <summary>Where the league begins, and where the next one does.</summary>
    public required Text ScoreText { get; init; }
    public required LanguageLabel NextText { get; init; }

    public required Node Chest { get; init; }

    /// <summary>What is in it; seen as long as it is held.</summary>
    public required Node Rewards { get; init; }
    public required IReadOnlyList<PrizeCard> Cards { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public bool ShowsClans => Flags.Open == 1;

    /// <summary>How far somebody has come in this league, from 0 to 1.</summary>
    public static float Way(int league, int score)
    {
        int from = Begin(league) ?? 0, to = Begin(league + 1) ?? Math.Max(from + 1000, score);
        return Math.Clamp((score - from) / (float)(to - from), 0, 1);
    }

    static int? Begin(int league) => Config.arena.Find(league)?.Score;

    protected override void OnCreated() => Flags.Changed += _ =>
    {
        SoundMgr.Play("ButtonOn");
        ListView.Redraw();
    };

    protected override void OnShown()
    {
        int league = GameData.MyArenaLv();
        Icon.Sprite = $"Icon/league-{league}";
        LvName.Value = $"[[league_lv{league}]]";
        ScoreText.Content = LanguagesTool.Number(Begin(league) ?? 0) + "+";
        NextText.Node.Active = Begin(league + 1) != null;
        NextText.UpdateParams(LanguagesTool.GetString($"league_lv{league + 1}"), LanguagesTool.Number(Begin(league + 1) ?? 0));
        ShowContents(league);
        Rewards.Scale = 0;
        Wobble();
        Run(Load());
        Run(Watch());
    }

    async Routine Load()
    {
        ListView.Clear();
        Know((await Menu.Busy(MainClient.Ins!.GetLeagueMembers())).Players);
    }

    internal void Know(IEnumerable<Player4Rank> players)
    {
        Players = [.. players.OrderBy(player => player.Rank)];
        ListView.Count = Players.Count;
        ListView.Refill(RankRow.FirstFor(Players.FirstOrDefault(player => player.Id == GameData.MyPlayerInfo!.Id)?.Rank ?? 0, Players.Count));
    }

    /// <summary>It ends once nothing is open over it.</summary>
    async Routine Watch()
    {
        do
        {
            RemainingTime.End = GameData.MyPlayerInfo!.LeagueEnd;
            await Wait.Frame;
        }
        while (RemainingTime.Seconds > 0 || Menu.HasDialog);
        LeagueSceneMgr.End();
    }

    /// <summary>Gold, pieces, and how many of them at least are rare, epic and legendary.</summary>
    void ShowContents(int league)
    {
        var chest = Config.chest.Of(Config.game_config.Row.LeagueBoxId);
        float[] amounts = [chest.Gold[league], chest.PicesCount[league], chest.RarePices[league], chest.EpicPices[league], chest.LegendPices[league]];
        for (int i = 0; i < Cards.Count; i++)
        {
            Cards[i].Node.Active = amounts[i] >= 1;
            Cards[i].Prize = new(i == 0 ? PrizeKind.Gold : PrizeKind.ShipPieces, (long)amounts[i]);
            Cards[i].Frame.Sprite = $"Skin/Quality{Math.Max(1, i)}";
        }
        Chest.Get<Image>().Sprite = ShipResources.GetChestSpr(Math.Clamp(chest.Quality[league], 1, 4), chest.IsForCaptains);
    }

    void ShowReward()
    {
        SoundMgr.Play("ButtonOn");
        _boxAnim?.Stop();
        Chest.StopTweens();
        Chest.Roll = 0;
        _ = Rewards.ScaleTo(1, 0.15f);
        _ = Chest.ScaleTo(1.1f, 0.15f);
    }

    void HideReward()
    {
        _ = Rewards.ScaleTo(0, 0.15f);
        _ = Chest.ScaleTo(1, 0.15f);
        Wobble();
    }

    void Wobble()
    {
        _boxAnim?.Stop();
        Chest.StopTweens();
        (Chest.Roll, Chest.Scale) = (0, 1);
        _boxAnim = Run(IWobble());
    }

    async Routine IWobble()
    {
        while (true)
        {
            foreach (var (degrees, seconds) in ((float, float)[])[(8, 0.1f), (5, 0.08f), (2, 0.03f)])
                foreach (float by in (float[])[-degrees, degrees, degrees, -degrees]) await Chest.RollBy(by, seconds);
            await Wait.Seconds(2);
        }
    }

    public static Node Build()
    {
        LeagueState3Mgr page = null!;
        var cards = new PrizeCard[5];
        var hold = new HoldButton();
        page = new LeagueState3Mgr
        {
            Flags = new Choice(), ListView = new ListView { Cell = () => PersonalRankItemUI.Build(LaneHigh) }, Icon = new Image(), LvName = new LanguageLabel(),
            RemainingTime = new Countdown(), ScoreText = new Text(Lettering.Number.At(30).In(Palette.ParchmentShade)) { Align = Align.Left },
            NextText = new LanguageLabel { Value = "[[league_next]]" },
            Chest = new Node("Chest", Spot(112, 366, 280, 246)) { new Image() }, Cards = cards,
            Rewards = new Node("Rewards", Box(480, 330).On(Bottom).At(0, 138)) { new Image("Skin/DialogPlate") },
        };
        for (int i = 0; i < cards.Length; i++)
            page.Rewards.Add(Widgets.Prize($"Card{i + 1}", Box(126, 138).On(TopLeft).At(i < 2 ? 102 + i * 150 : 33 + (i - 2) * 144, i < 2 ? -18 : -171), out cards[i]));
        hold.Pressed += page.ShowReward;
        hold.Released += page.HideReward;
        var timer = Widgets.Timer("Timer", Spot(102, 288, 300, 54), new Text(Lettering.Number));
        timer.Get("Text").Add(page.RemainingTime);
        return new Node("Members", Fill)
        {
            page, Widgets.Picture("Depth", Fill, "Skin/Depth"),
            Widgets.Choice("Flags", Area(540, 42, 732, 66, Top), page.Flags, "[[ranks_players]]", "[[ranks_clans]]"),
            new Node("Course", Inset(36, 36, 576, 144))
            {
                new Image("Skin/Plate"), new Node("From", Spot(444, 21, 150, 45)) { page.ScoreText },
                Widgets.Label("Next", Box(500, 45).On(TopRight).At(-204, -21), page.NextText, Lettering.Number.At(30).In(Palette.Gold), Align.Right),
                new Node("List", Inset(24, 24, 24, 72)) { page.ListView },
            },
            new Node("League", Area(1380, 144, 504, 900, TopRight))
            {
                new Image("Skin/Plate"), new Node("Icon", Spot(156, 24, 192, 192)) { page.Icon },
                Widgets.Label("Name", Spot(30, 213, 444, 66), page.LvName, Lettering.Heading.At(52)), timer,
                Widgets.RoundButton("Rules", Spot(414, 24, 66, 66), "information", Widgets.On(LeagueSceneMgr.ShowRules)),
                Widgets.Picture("Glow", Spot(2, 270, 500, 500), "Skin/Glow"), page.Chest, page.Rewards,
                new Node("Look", Spot(30, 783, 444, 93))
                {
                    new Image("Skin/ButtonAction"), hold,
                    Widgets.Caption("Text", Inset(24, 12, 24, 6), new LanguageLabel { Value = "[[league_look_inside]]" }, Lettering.Button.At(44), "eye"),
                },
            },
        };
    }
}
