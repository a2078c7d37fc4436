namespace Korvane;

/// <summary>Fires every main gun that is loaded and bears on the target.</summary>
public sealed class CannonBtn : ShipButton
{
    bool _cdOk = true;

    public override BattleControl Kind => BattleControl.Cannon;

    protected override string? WhyNot
    {
        get
        {
            foreach (var gun in Ship.MainGuns)
                if (Ship.CurMainGunLocks.GetValueOrDefault(gun.Idx)) return Ship.CurMainCDs[gun.Idx] > 0 ? "[[cold_down]]" : null;
            return "[[not_locked]]";
        }
    }

    protected override void Use()
    {
        if (GameData.BattleMode == BattleMode.Boss) Ship.FireMain2();
        else if (GameData.BattleMode == BattleMode.Pve) Ship.FireMain3();
        else if (GameData.IsGuide) Ship.FireMain(Ship.GetSyncMainFire(), 0);
        else PVPClient.Ins?.Send(Ship.GetSyncMainFire());
    }

    protected override void OnFrame()
    {
        bool isLoaded = true;
        foreach (var gun in Ship.MainGuns) isLoaded &= Ship.CurMainCDs[gun.Idx] <= 0;
        if (isLoaded && !_cdOk) SoundMgr.Play("ShipReload");
        _cdOk = isLoaded;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Parts.Face.Sprite = IsReady && !Ship.IsFreezing ? "Skin/RoundAction" : "Skin/RoundPlain";
        Parts.Recharge.Show(Ship.FirstMainCD, Ship.MainGunCD);
    }
}
