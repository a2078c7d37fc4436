namespace Korvane;

/// <summary>Fires every main gun that is loaded and bears on the target.</summary>
public sealed class CannonBtn : ShipButton
{
    bool _cdOk = true;

    protected override string? WhyNot
    {
        get
        {
            foreach (var (gun, isLocked) in Ship.CurMainGunLocks)
                if (isLocked) return Ship.CurMainCDs[gun] > 0 ? "[[cold_down]]" : null;
            return "[[not_locked]]";
        }
    }

    protected override void Use()
    {
        var order = Ship.GetSyncMainFire();
        PVPClient.Ins?.Send(order);
        if (GameData.IsGuide) Ship.FireMain(order, 0);
    }

    protected override void OnFrame()
    {
        bool isLoaded = true;
        foreach (var left in Ship.CurMainCDs.Values) isLoaded &= left <= 0;
        if (isLoaded && !_cdOk) SoundMgr.Play("ShipReload");
        _cdOk = isLoaded;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Parts.Face.Sprite = IsReady ? "Skin/RoundAction" : "Skin/RoundPlain";
        foreach (var left in Ship.CurMainCDs.Values)
        {
            Parts.Recharge.Show(left, Ship.MainGunCD);
            return;
        }
    }
}
