using static Engine.Place;

namespace Korvane;

/// <summary>Perks on offer, as flags on a yard: one is hoisted for the rest of the run.</summary>
public sealed partial class PveChooseBuffMgr : Component
{
    readonly List<PveChooseBuffItemUI> _items = [];

    /// <summary>Holds the flags.</summary>
    public required Node Panel { get; init; }

    public required Node TakeBtn { get; init; }

    static PVPMgrPve Battle => (PVPMgrPve)PVPMgr.Ins;

    protected override void OnCreated()
    {
        foreach (var (place, id) in BattleInfo.Ins.WaitChooseBuffs.Index())
        {
            var flag = PveChooseBuffItemUI.Build(place, BattleInfo.Ins.WaitChooseBuffs.Count, () => Select(place));
            Panel.Add(flag);
            _items.Add(flag.Get<PveChooseBuffItemUI>());
            _items[^1].Init(id);
        }
        Select(_items.Count / 2, isQuiet: true);
        Node.Add(RunState.Build(Area(288, 924, 1344, 120, Bottom)));
    }

    protected override void OnFrame()
    {
        if (Input.Keys.WentDown(Key.Enter)) Take();
    }

    void Select(int index) => Select(index, isQuiet: false);

    void Select(int index, bool isQuiet)
    {
        if (!isQuiet) SoundMgr.Play("ButtonOn");
        for (int i = 0; i < _items.Count; i++) _items[i].IsChosen = i == index;
        _items[index].Node.Add(TakeBtn);
    }

    void Take()
    {
        if (Battle.IsBusy) return;
        SoundMgr.Play("ButtonOn");
        Run(ITake(_items.Find(item => item.IsChosen)!.Id));
    }

    /// <summary>A refusal leaves the choice open.</summary>
    async Routine ITake(int id)
    {
        var ship = PVPMgr.Ins.MyShipControl;
        bool isLast = PvePerks.ReachesLimit(id, ship), isRepair = id == Campaign.Repair;
        if (!await Battle.Ask(client => client.ChoosePveBuff(id, isLast, ship.MaxHP))) return;
        if (isRepair) ship.CurHP = ship.MaxHP;
        else BattleInfo.Ins.AddCurBuffs(id);
        Node.Destroy();
    }
}
