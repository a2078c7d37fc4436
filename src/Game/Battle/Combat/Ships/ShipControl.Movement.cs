namespace Korvane;

/// <summary>Speed and helm. The player, a bot or the server steers: see <see cref="AIControl"/> and <see cref="SyncTrans"/>.</summary>
public sealed partial class ShipControl
{
    const float RampTime = 1, TurningLoss = 1;

    readonly ServerTrack _track = new();
    readonly Sway _sway;
    bool _moving;
    float _wanted = -1;         // share of the top speed that it works up or down to; -1 when it holds its speed
    float _turningSpeed = -1;   // what a turn has left of the speed; -1 on a straight course
    Playing? _moveSound;

    /// <summary>Under way. Switching it works the speed up or down within a second.</summary>
    public bool Moving
    {
        get => _moving;
        set
        {
            _moving = value;
            _wanted = value ? 1 : 0;
            if (!value) StopMoveSound();
        }
    }

    /// <summary>Forward, in metres a second.</summary>
    public float MoveSpeed { get; set; }

    /// <summary>Degrees a second, to port when negative; at most the ship's <c>rotate_speed</c>.</summary>
    public float RotateSpeed { get; set; }

    /// <summary>Whether the server tells where it is.</summary>
    public bool NetControl => _track.IsOn;

    /// <summary>Takes the helm here. A ship at rest, or slowing down for it, gets under way.</summary>
    public void AIControl()
    {
        _track.Stop();
        if (_wanted < 0 && MoveSpeed < MaxSpeed) _wanted = 1;
    }

    /// <summary>Takes a report of somebody who steers it elsewhere.</summary>
    public void SyncTrans(Msg.SyncTrans report)
    {
        if (Die) return;
        (MoveSpeed, RotateSpeed, _moving, _wanted) = (report.MoveSpeed, report.RotateSpeed, false, -1);
        if (FrozenDur > 0) report.MoveSpeed = report.RotateSpeed = 0;       // she tells what she will have when the ice breaks
        _track.Take(report, PVPClient.Ins!.CalDelay(report.SendTime), Node);
    }

    public Msg.SyncTrans GetTrans() => new()
    {
        PlayerID = Info.Id, SendTime = GameData.GetNowTimeStamp(),
        PosX = Node.Position.X, PosZ = Node.Position.Z, RotateY = Node.Heading,
        MoveSpeed = MoveSpeed, RotateSpeed = RotateSpeed, Moving = Moving,
    };

    void Move(float dt)
    {
        if (_wanted >= 0) Ramp(dt);
        bool isHeld = FrozenDur > 0 || ToPause;
        if (NetControl && !GameData.IsGuide) _track.Follow(Node, dt);
        else if (!isHeld) Sail(dt);

        if (isHeld) SpeedUpRemainingTime = 0;
        else Hurry(dt);

        var afloat = Node.Position + World.Collisions.WayOut(Hull, Layers.Land | Layers.ZhangYu);
        if (!_track.Fetches(afloat)) Node.Position = afloat;
        if (IsMine && Moving && !isHeld) _moveSound ??= SoundMgr.Play("ShipMove");
        else StopMoveSound();
    }

    void Ramp(float dt)
    {
        float top = MaxSpeed, goal = top * _wanted, step = top * dt / RampTime;
        MoveSpeed = Math.Abs(goal - MoveSpeed) <= step ? goal : MoveSpeed + Math.Sign(goal - MoveSpeed) * step;
        if (MoveSpeed == goal) _wanted = -1;
    }

    void Sail(float dt)
    {
        float factor = 1 + _items[BattleItems.Speed] switch { > 0 => _items.Param(BattleItems.Speed) / 100f, _ => 0 };
        if (YokeSkillRd?.Id == Bonds.ArmourWhileCooling && Info.YokeSkillLv > 0 && Cap is { CurCD: > 0 })
            factor += YokeSkillRd.Param1[Info.YokeSkillLv] / 100;
        float pace = IsPupil ? BattleGuide.Ins?.Pace ?? 1 : 1;
        Advance(factor * RotateSpeed * dt, factor * pace * SpeedInTurn(dt) * dt);
    }

    /// <summary>The player's ship loses way in a turn, slowly, and gains it again as the helm eases.</summary>
    float SpeedInTurn(float dt)
    {
        if (!IsMine || RotateSpeed == 0)
        {
            _turningSpeed = -1;
            return MoveSpeed;
        }
        float top = MaxSpeed, limit = top - top * (1 - Rd.RotateSpeedDown) * Math.Abs(RotateSpeed) / Rd.RotateSpeed;
        if (_turningSpeed < 0)
        {
            if (MoveSpeed <= limit) return MoveSpeed;
            _turningSpeed = MoveSpeed;
        }
        float step = TurningLoss * dt;
        _turningSpeed += Math.Clamp(limit - _turningSpeed, -step, step);
        return Way;
    }

    /// <summary>What it makes of its speed. An anchor holds it in a turn, too.</summary>
    float Way => _turningSpeed < 0 ? MoveSpeed : Math.Min(MoveSpeed, _turningSpeed);

    /// <summary>What drives it besides, on top of its course: the speed-up, and the haste of a ship that is badly hurt.</summary>
    void Hurry(float dt)
    {
        float haste = Haste();
        if (haste > 0) Advance(RotateSpeed * dt * haste, Way * dt * haste);
        if (SpeedUpRemainingTime <= 0) return;

        SpeedUpRemainingTime -= dt;
        int rams = Math.Max(HornsNum, 1);
        Advance(RotateSpeed * dt * Rd.SpeedUpPer2 / 100 * rams, Way * dt * Rd.SpeedUpPer1 / 100 * rams);
    }

    float Haste()
    {
        if (GameData.BattleMode == BattleMode.Boss) return 0;
        float haste = 0, share = HpShare * 100;
        if (SkillRd?.Id == ShipSkills.HastyWhenWeak && SkillRd.Param1 > share) haste += SkillRd.Param2 / 100;
        if (YokeSkillRd?.Id is Bonds.HastyWhenWeak or Bonds.StrongSubWeapon && YokeSkillRd.Param1[Info.YokeSkillLv] > share)
            haste += YokeSkillRd.Param2[Info.YokeSkillLv] / 100;
        return haste;
    }

    void Advance(float turn, float way)
    {
        Node.Turn(turn);
        Node.MoveForward(way);
    }

    void Stop()
    {
        (MoveSpeed, RotateSpeed, _moving, _wanted, _turningSpeed) = (0, 0, false, -1, -1);
        (SpeedUpRemainingTime, CurSpeedUpCd, _hornsNum) = (0, 0, 0);
    }

    void StopMoveSound()
    {
        _moveSound?.Stop();
        _moveSound = null;
    }

    /// <summary>What sounds as long as the ship sails and burns.</summary>
    void Silence()
    {
        StopMoveSound();
        StopBurnSound();
    }
}
