namespace Korvane;

/// <summary>All main guns in a row: which are loaded, and which bear on the target.</summary>
public sealed class CannonsUI : Component
{
    const float Step = 80;

    readonly Dictionary<int, CannonUI> _cannons = [];

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    protected override void OnStarted()
    {
        foreach (var (i, gun) in Ship.MainGuns.Index())
        {
            var cell = GunCells.Cannon(i * Step);
            Node.Add(cell.Node);
            _cannons[gun.Idx] = cell;
        }
        UpdateUIs();
    }

    protected override void OnLateFrame() => UpdateUIs();

    void UpdateUIs()
    {
        foreach (var gun in Ship.MainGuns)
        {
            var cell = _cannons[gun.Idx];
            cell.SetCurCD(Ship.CurMainCDs.GetValueOrDefault(gun.Idx), Ship.MainGunCD);
            cell.SetLocked(Ship.CurMainGunLocks.GetValueOrDefault(gun.Idx));
        }
    }
}
