using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Parcels from clan mates, waiting to be taken.</summary>
public sealed class ClanPackListMgr : BaseDialog, IDraws
{
    bool _isLoading;

    public required ListView ListView { get; init; }
    public required Node Btn { get; init; }
    public required Node EmptyTips { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        GameData.ClanPackList.RemoveAll(pack => pack.IsReceived);
        // The notice of a new one only says that it is there.
        if (GameData.ClanPackList.Exists(pack => pack.PackId == 0) && !_isLoading) Run(Load());
        ListView.Show(GameData.ClanPackList.Count);
        EmptyTips.Active = GameData.ClanPackList.Count == 0;
        Btn.Active = GameData.ClanPackList.Count > 0;
    }

    async Routine Load()
    {
        _isLoading = true;
        try
        {
            await Menu.Busy(MainClient.Ins!.GetClanPackList());
        }
        finally
        {
            _isLoading = false;
        }
    }

    void ReceiveAll()
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceiveAll());
    }

    async Routine IReceiveAll()
    {
        if (await Menu.Busy(MainClient.Ins!.PickAllClanPack()) == PickAllClanPackA.Types.Rlt.Success) Menu.AnimationGetDiamond(Btn, 0, toC: false);
        else Menu.ShowTips("[[refused]]");
    }

    static async Routine IReceive(long id, Node from)
    {
        if (await Menu.Busy(MainClient.Ins!.PickOneClanPack(id)) == PickOneClanPackA.Types.Rlt.Success) Menu.AnimationGetDiamond(from, 0, toC: false);
        else Menu.ShowTips("[[refused]]");
    }

    [Template("Scenes/ClanPackListPanel")]
    static Node Build()
    {
        ClanPackListMgr list = null!;
        list = new ClanPackListMgr
        {
            ListView = new ListView { Cell = () => Pack(list), Spacing = 18 }, Btn = new Node("All", Box(468, 114).On(Bottom).At(0, 30)),
            EmptyTips = Widgets.Words("EmptyTips", Fill, "[[clan_packs_none]]", Lettering.Body.At(32).In(Palette.ParchmentShade)),
        };
        list.Btn.Add(Widgets.TextButton("Btn", Fill, "[[take_all]]", Widgets.On(() => list.ReceiveAll()), "Action", "gems", 52));
        return Widgets.WithPurses(Widgets.Board(list, Area(720, 186, 1104, 840, Middle),
            new LanguageLabel { Value = "[[clan_gifts]]" }, () => list.CloseAnim("ButtonOff"), contents:
        [
            Widgets.Picture("Parcel1", Spot(-660, 324, 300, 444), "Skin/Parcel1"),
            Widgets.Picture("Parcel2", Spot(-378, 414, 330, 396), "Skin/Parcel2"), Widgets.Picture("Parcel3", Spot(-624, 564, 294, 270), "Skin/Parcel3"),
            new Node("List", Inset(36, 162, 36, 75)) { list.ListView }, list.EmptyTips, list.Btn,
        ]));
    }

    static Node Pack(ClanPackListMgr list)
    {
        Text score = new(Lettering.Number), gems = new(Lettering.Number.At(52)) { Align = Align.Left };
        ClanPack pack = null!;
        var icon = Widgets.Icon("Gems", Box(84, 84).On(Right).At(-366, 0), "gems");
        var row = Widgets.PlayerLine(Row(156), out var line, hasPlace: false, hasBelow: true, name: 200, Widgets.Score(Box(180, 48).On(Right).At(-468, -34), score),
            icon, new Node("Amount", Box(130, 90).On(Right).At(-222, 0)) { gems },
            Widgets.TextButton("Take", Box(192, 90).On(Right).At(-24, 0), "[[receive]]", Widgets.On(() =>
            {
                SoundMgr.Play("ButtonOn");
                list.Run(IReceive(pack.PackId, icon));
            }), "Confirm", size: 38));
        row.Add(new Cell(index =>
        {
            pack = GameData.ClanPackList[index];
            line.Show(pack.SenderId, pack.Name, pack.Region, pack.Score);
            line.SayJob(pack.ClanJob);
            (score.Content, gems.Content) = (LanguagesTool.Number(pack.Score), LanguagesTool.Number(pack.Amount));
        }));
        return row;
    }
}
