namespace Korvane;

/// <summary>The crossbow shoots for as long as it is held, and heats up; too hot, it has to cool down.</summary>
public sealed class SubGunBtn : ShipButton
{
    double _lastFire = double.NegativeInfinity;
    float _heat, _heatSpeed;
    bool _tooHot;
    Job? _firing;

    public required Image Progress { get; init; }

    public override BattleControl Kind => BattleControl.SubWeapon;

    protected override int NewUnlock => Rules.SubgunBtnUnlock;

    protected override string? WhyNot =>
        Ship is { NJLocked: true, NJTooHot: false } ? null
        : Ship is { TargetShip: not null, NJ.IsTooFar: true } ? "[[too_far]]"
        : Ship.NJTooHot ? "[[overheat]]" : "[[not_locked]]";

    /// <summary>It has fired all the time; there is nothing left to do when the finger lifts.</summary>
    protected override void Use() => IntervalCd = 0;

    /// <summary>What has left cannot be taken back.</summary>
    protected override bool CanCancel => false;

    protected override void OnHeld(Pointer pointer) => _firing = Run(Fire());

    protected override void OnLetGo() => _firing?.Stop();

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Ship.NJTooHot != _tooHot)
        {
            _tooHot = Ship.NJTooHot;
            if (_tooHot) SoundMgr.Play("OverHeat");
        }
        if (_tooHot) _firing?.Stop();
        Parts.Recharge.Show(_tooHot ? Ship.CurNJCD : 0, Ship.SubGunCD);
        ShowHeat(Ship.CurNJCD / (_tooHot ? Ship.SubGunCD : Ship.NJHeatFull));
    }

    /// <summary>Ice ends it, a net's jolt doesn't.</summary>
    async Routine Fire()
    {
        while (IsReady && Ship.FrozenDur <= Captain06.Jolt)
        {
            float interval = Ship.SubDt;
            await Wait.Until(() => Time.Real - _lastFire >= interval);
            if (Ship.TargetShip is not { } target || !target.Exists() || IsHidden(target)) return;
            Shoot(target);
            _lastFire = Time.Real;
            await Wait.Seconds(interval);
        }
    }

    void Shoot(Node target)
    {
        if (IsAlone)
        {
            Ship.FireSub2(target.Find<ICenter>()!);
            return;
        }
        var order = new Msg.SyncSubFire { PlayerID = Ship.Info.Id, TargetID = target.Get<ShipControl>().Info.Id };
        PVPClient.Ins?.Send(order);
        if (GameData.IsGuide) Ship.FireSub(order, 0);
        BattleGuide.Ins?.OnUsed(Kind);
        BattleUI.Ins?.OnUsed(Kind);
    }

    bool IsHidden(Node target)
    {
        var way = target.Position - Ship.Node.Position;
        return World.Collisions.Ray(Ship.Node.Position, way + new Vector3(0, 2, 0), way.Length(), Layers.Obstacle) != null;
    }

    /// <summary>Each bolt heats at one blow; the ring takes until the next bolt to follow.</summary>
    void ShowHeat(float heat)
    {
        if (heat != _heat) _heatSpeed = Math.Abs(heat - Progress.Fill) / Math.Max(Ship.SubDt, 0.05f);
        _heat = heat;
        float step = _heatSpeed * Time.Delta;
        Progress.Fill = Math.Clamp(heat, Progress.Fill - step, Progress.Fill + step);
    }
}
