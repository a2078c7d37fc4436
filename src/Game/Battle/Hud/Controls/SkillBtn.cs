namespace Korvane;

/// <summary>The captain's skill. One that is aimed shows a circle, whose arrow follows the finger.</summary>
public sealed class SkillBtn : ShipButton, IDrag
{
    const float Far = 1000, LockInterval = 0.1f;

    double _lastSyncLock;
    Vector3 _targetPos;
    bool _isLocked;
    Number _charges;

    public required SkillCircleUI SCUI { get; init; }
    public required Node NumBg { get; init; }
    public required Text NumText { get; init; }

    /// <summary>An enemy's seal over the button.</summary>
    public required Node Sealed { get; init; }

    /// <summary>The ring that tells how long it lasts.</summary>
    public required Image SealLeft { get; init; }

    /// <summary>A new captain brings another picture.</summary>
    public required Image Ico { get; init; }

    public override BattleControl Kind => BattleControl.Skill;

    protected override int NewUnlock => Rules.SkillBtnUnlock;

    protected override bool IsLocked => base.IsLocked || IsAlone;

    protected override bool CanHold => base.CanHold && IsReady;

    protected override string? WhyNot =>
        Ship.BeSealDur > 0 ? "[[can_not_use]]"
        : Cap is not { MagicCount: > 0 } ? "[[cold_down]]"
        : Cap.NeedLock && Ship.TargetShip == null ? "[[not_locked]]"
        : null;

    static Captain? Cap => Ship.Cap;
    static Node View => CameraCenter.Ins!.Node;

    public void OnDrag(Pointer pointer)
    {
        if (IsDeaf || !_isLocked || Cap is not { ShowCircle: true } cap || !Pulls(pointer, out var pull)) return;
        SCUI.SetTouchPos(pull);
        var way = Vector3.Transform(new Vector3(SCUI.Direction.X, 0, SCUI.Direction.Y) * Far, View.Rotation);
        Aim(cap, cap.Node.Position + way with { Y = 0 });
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        NumBg.Active = Cap is { MagicCount: > 1 };
        Node.Active = GameData.IsGuide || GameData.MyPlayerInfo!.FightTimes >= Rules.SelfSkillUnlock;
    }

    protected override void OnHeld(Pointer pointer)
    {
        if (Cap is not { } cap) return;
        cap.ButtonDown();
        _isLocked = true;
        if (!cap.ShowCircle)
        {
            SyncLock(Ship.Node.Position);
            return;
        }
        SCUI.Node.Active = true;
        SCUI.SetTouchPos(default);
        _lastSyncLock = 0;
        Aim(cap, Ship.TargetShip is { } target && target.Exists() ? target.Position with { Y = 0 } : cap.Node.Position + View.Forward * Far);
        OnDrag(pointer);
    }

    protected override void OnLetGo()
    {
        SCUI.Node.Active = false;
        if (!_isLocked) return;
        _isLocked = false;
        Cap?.ButtonUp();
        Cap?.Cancel();
    }

    protected override void Use()
    {
        if (!_isLocked || Cap is not { } cap) return;
        if (cap.MagicCount > 1) IntervalCd = 0;
        var at = cap.ID == Captains.Turret ? Ship.Node.Position : _targetPos;       // the turret stands where the ship is
        var target = Ship.TargetShipF ?? Ship.TargetShip;
        long targetId = target.Exists() ? target.Get<ShipControl>().Info.Id : 0;
        PVPClient.Ins?.Send(new Msg.CaptainFire { PlayerID = Ship.Info.Id, TX = at.X, TZ = at.Z, TargetID = targetId });
        if (GameData.IsGuide) cap.Fire(targetId == 0 ? -1 : targetId, 0);
        if (cap is Captain07 miner) miner.PutMine();
        Ship.TargetShipF = null;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Cap is not { } cap) return;
        bool isSealed = Ship.BeSealDur > 0;
        if (Sealed.Active != isSealed) ShowSeal(isSealed);
        if (isSealed) SealLeft.Fill = Ship.BeSealDur / Ship.MaxBeSealDur;
        else Parts.Recharge.Show(cap.CurCD, cap.CD, isWaiting: cap.MagicCount == 0);
        _charges.Write(NumText, cap.MagicCount);
        NumText.Color = cap.MagicCount > 0 ? Palette.Parchment : Palette.Warn;
    }

    void ShowSeal(bool isSealed)
    {
        Sealed.Active = isSealed;
        NumBg.Get<Group>().Alpha = isSealed ? 0 : 1;
        var icon = Sealed.Get("Icon");
        icon.StopTweens();
        (icon.Roll, icon.Scale, icon.Get<Image>().Alpha) = (0, 1, 1);
        if (!isSealed) return;
        _ = icon.RollBy(180, 8).Eased(Ease.Linear).Looping(Loop.Onward);
        _ = icon.ScaleTo(0.8f, 0.8f).Looping(Loop.PingPong);
        _ = icon.Get<Image>().FadeTo(0.5f, 0.8f).Looping(Loop.PingPong);
    }

    void Aim(Captain cap, Vector3 at)
    {
        _targetPos = at;
        if (Time.Real - _lastSyncLock > LockInterval) SyncLock(at);
        cap.Lock(at);
    }

    /// <summary>The others see where the captain aims.</summary>
    void SyncLock(Vector3 at)
    {
        _lastSyncLock = Time.Real;
        PVPClient.Ins?.Send(new Msg.CaptainLock { PlayerID = Ship.Info.Id, TX = at.X, TZ = at.Z });
    }
}
