namespace Korvane;

/// <summary>The fleet on the left, and which ship is chosen.</summary>
public sealed partial class BattleReadySceneMgr
{
    const float Before = 24, Gap = 24, After = 80;

    public required ScrollView ShipList { get; init; }

    /// <summary>The frame around the chosen ship.</summary>
    public required Node SelectIcon { get; init; }

    public BattleFleet Fleet { get; private set; } = null!;

    /// <summary>From the top down.</summary>
    public List<BattleShipItemUI> Items { get; } = [];

    public BattleShipItemUI? CurSelectedItem { get; private set; }

    public void OnClickItem(BattleShipItemUI item)
    {
        SoundMgr.Play("ButtonOn");
        ChangeSelectItem(item);
    }

    public void AddCaptain(BattleShipItemUI item)
    {
        ChangeSelectItem(item);
        ChangeCaptain();
    }

    void InitList()
    {
        Fleet = new BattleFleet(ActiveMatchInfo, FromTraining);
        foreach (var ship in Fleet.Ships)
        {
            var cell = ShipCell();
            ShipList.Content.Add(cell);
            cell.AnchoredY = -Before - Items.Count * (cell.Height + Gap);
            var item = cell.Get<BattleShipItemUI>();
            item.Init(ship, this);
            item.SetCaptain(Fleet.Captains.GetValueOrDefault(ship.CaptainId));
            Items.Add(item);
        }
        if (Items.Count == 0) return;
        ShipList.Content.Height = Before + Items.Count * (Items[0].Node.Height + Gap) - Gap + After;
        int first = ActiveMatchInfo?.ShipIds.FirstOrDefault() is > 0 and var last ? last : GameData.MyPlayerInfo!.NowShip;
        CurSelectedItem = Items.Find(item => item.Ship.CfgId == first) ?? Items[0];
    }

    /// <summary>Shows a ship with the one before it still in sight.</summary>
    void ScrollTo(int index) => ShipList.Offset = (Items[0].Node.Height + Gap) * (index - 1) + Gap;

    void ChangeSelectItem(BattleShipItemUI item)
    {
        CurSelectedItem = item;
        SelectIcon.AnchoredY = item.Node.AnchoredY;
        Menu.SetShip(item.Ship.CfgId);
        Menu.SetCaptain(item.Ship.CaptainId);
        ShowCaptainName();
        ReloadAttrs();
        ForceHideForms();
        SetForm(FormOf(item.Ship));
    }
}
