using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>How a clan stands in a ranking. A press looks at it.</summary>
public sealed class ClanLine : Component
{
    string _tag = "";

    public required Image Row { get; init; }
    public required Text Rank { get; init; }
    public required Image Medal { get; init; }
    public required Text Name { get; init; }
    public required Image Flag { get; init; }
    public required Text MemberNum { get; init; }

    bool IsOwn => _tag == GameData.MyPlayerInfo!.ClanTag;

    public void Show(ClanData4Rank clan, bool isOwnRow)
    {
        _tag = clan.Tag;
        Row.Mark(IsOwn);
        Medal.Node.Active = clan.Rank is >= 1 and <= 3;
        Medal.Sprite = $"Skin/PlaceMedal{Math.Clamp(clan.Rank, 1, 3)}";
        Rank.Content = isOwnRow ? RankRow.PlaceOf(clan.Rank) : $"{clan.Rank}";
        (Rank.Color, Rank.OutlineColor) = Medal.Node.Active ? (Palette.Parchment, Palette.DeepInk) : (Palette.ParchmentShade, Color.White with { A = 0 });
        Name.Content = clan.Name;
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(clan.Region));
        MemberNum.Content = $"{clan.MemberNum} / {ClanEntry.MostMembers}";
    }

    /// <param name="more">What the list is about.</param>
    public static Node Build(Place place, out ClanLine line, params Node[] more)
    {
        ClanLine made = null!;
        line = made = new ClanLine
        {
            Row = new Image("Skin/Row"), Rank = new Text(Lettering.Number.At(28)), Medal = new Image(),
            Name = new Text(Lettering.Body.At(30).In(Palette.Parchment)) { Align = Align.Left, HasMarkup = false },
            Flag = new Image(), MemberNum = new Text(Lettering.Small.At(24)) { Align = Align.Left },
        };
        return new Node("Clan", place)
        {
            made, made.Row, Widgets.On(() => GuildInfoMgr.Show(made._tag)),
            new Node("Ranking", Box(54, 46).On(Left).At(17, 0)) { new Node("Medal", Box(46, 46)) { made.Medal }, new Node("Rank", Fill) { made.Rank } },
            new Node("Name", Box(360, 44).On(Left).At(186, 16)) { made.Name },
            new Node("Flag", Box(39, 26).On(Left).At(187, -20)) { made.Flag }, Widgets.Icon("Icon", Box(30, 30).On(Left).At(240, -20), "friends"),
            new Node("Members", Box(150, 32).On(Left).At(278, -20)) { made.MemberNum },
            more,
        };
    }
}
