namespace Korvane;

/// <summary>Hits, fire and the end. In battles on the server it alone changes hit points.</summary>
public sealed partial class ShipControl
{
    const int QuietTime = 5;
    const float HitPush = 7;

    int _hp;
    float _shipSoundPause;
    Playing? _burnSound;

    public int CurHP
    {
        get => _hp;
        set
        {
            if (value < _hp) (QuietDur, HideShowDur) = (0, MShowDelta);
            _hp = value;
            if (Distress.Burns(value, MaxHP, FireFx.Active)) Burn();
            else Quench();
            if (value < 1 && !Die) BeKill();
        }
    }

    /// <summary>Sunk, until it comes back.</summary>
    public bool Die { get; private set; }

    /// <summary>A captain's shields.</summary>
    public ShipShield? Spsd { get; set; }

    /// <inheritdoc cref="Spsd"/>
    public ShipCounterShield? Scsd { get; set; }

    /// <summary>Each time that it shudders under a hit.</summary>
    public event Action? OnBeShootDo;

    /// <summary>Shows a hit.</summary>
    public void BeShoot()
    {
        if (Die) return;
        if (Scsd.Exists()) Scsd.BeShoot();
        if (FrozenDur > 0) return;

        QuietDur = 0;
        if (_sway.IsShaken) return;
        float side = GameRandom.Range(-1f, 1f);
        _sway.Shake(new Vector3(side < 0 ? -1 : 1, 0, side), HitPush);
        foreach (var gun in MainGuns) gun.BeShoot();
        OnBeShootDo?.Invoke();
    }

    /// <summary>Ships pass through each other, but not in silence.</summary>
    public void OnTouch(Collider other)
    {
        if (other.Layer != Layers.Ship || !IsMine || BattleInfo.Ins.GameOver || _shipSoundPause > 0) return;
        _shipSoundPause = 5;
        SoundMgr.Play("ShipHitShip");
    }

    /// <summary>The sound of fire goes with the ship.</summary>
    void CarryBurnSound()
    {
        if (_burnSound != null) _burnSound.At = Node.Position + PVPMgr.Ins.ALToShipDistance;
    }

    void Burn()
    {
        FireFx.Active = true;
        if (Node.IsShown) _burnSound ??= SoundMgr.Play("Burn", Node.Position + PVPMgr.Ins.ALToShipDistance);
    }

    void Quench()
    {
        FireFx.Active = false;
        StopBurnSound();
    }

    void StopBurnSound()
    {
        _burnSound?.Stop();
        _burnSound = null;
    }

    void BeKill()
    {
        if (IsMine) BattleUI.Ins?.SetControlUiVisible(false);
        Die = true;
        InvisibleDur = 0;
        Veil(0);
        SpeedUpRemainingTime = 0;
        BattleFx.Show("Particles/ShipBomb", FireFx.Position, BattleFx.Afar);
        BattleFx.Play("Explosion", Node.Position, BattleFx.Afar);

        if (Node.IsShown) Run(SkillRd?.Id == ShipSkills.ExplodingWreck && GameData.BattleMode != BattleMode.Boss ? IExplode() : IWreck());
        else Node.Active = false;
    }

    async Routine IExplode()
    {
        Hull.Enabled = false;
        var bomb = BattleResources.Ins.WreckBombIns();
        bomb.Position = Node.Position with { Y = 0 };
        bomb.Get<WreckBomb>().Init(this, SkillRd!.Param2, isShotBullet: false);
        await Wait.Frame;
        Node.Active = false;
    }

    async Routine IWreck()
    {
        Hull.Enabled = Flag.Active = false;
        await Distress.Sink(Bodys, ShipTopPoint, FireFx, () => Die);
        if (Die) Node.Active = false;
    }
}
