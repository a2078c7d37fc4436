using static Engine.Place;

namespace Korvane;

/// <summary>Everybody in the clan who has hurt the boss, the best first.</summary>
public sealed class BossBattleDamageRankMgr : BaseDialog
{
    IReadOnlyList<Msg.Player4BossRank> _members = [];

    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    public void Init(IReadOnlyList<Msg.Player4BossRank> members)
    {
        _members = members;
        EmptyText.Active = members.Count == 0;
        ListView.Count = members.Count;
        ListView.Refill();
    }

    [Template("Scenes/BossBattleDamageRankDialog")]
    static Node Build()
    {
        BossBattleDamageRankMgr ranks = null!;
        ranks = new BossBattleDamageRankMgr
        {
            ListView = new ListView { Cell = () => BossBattleDamageItemUI.Build(new Place(TopLeft, TopLeft, TopLeft, default, new(1250, 96)), isWide: true, i => ranks._members[i]), Spacing = 12 },
            EmptyText = Widgets.Words("EmptyText", Spot(36, 330, 1250, 120), "[[boss_no_damage]]", Lettering.Title.At(40)),
        };
        return Widgets.Dialog(ranks, Box(1692, 912),
            new Node("List", Spot(36, 84, 1250, 792)) { ranks.ListView }, ranks.EmptyText,
            Widgets.Picture("Boss", Box(528, 780).On(BottomRight).At(90, 24), "CommonUI/boss"),
            Widgets.Ribbon("Title", Box(660, 108).On(Top).At(0, 54), new LanguageLabel { Value = "[[damage]]" }),
            Widgets.Cross(() => ranks.CloseAnim("ButtonOff")));
    }
}
