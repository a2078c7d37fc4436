namespace Korvane;

/// <summary>The captain on a ship, with the skill that he uses in battle: on every client, when the server passes the order on.</summary>
public abstract class Captain : Component
{
    Job? _gesture;

    /// <summary>1 to 16.</summary>
    public int ID { get; init; }

    /// <summary>Seconds that a charge takes to come back.</summary>
    public float CD { get; set; } = 5;

    /// <summary>Seconds until the next charge.</summary>
    public float CurCD { get; set; }

    /// <summary>Charges that are ready.</summary>
    public int MagicCount { get; set; }

    public virtual int MaxCount => 1;

    public ShipControl SC
    {
        get;
        set
        {
            field = value;
            Recharge();
        }
    } = null!;

    /// <summary>The player aims it: a circle shows where to.</summary>
    public virtual bool ShowCircle => false;

    /// <summary>Nothing to be done without a target.</summary>
    public virtual bool NeedLock => false;

    /// <summary>Where he aims at.</summary>
    protected Vector3 TargetPos { get; private set; }

    protected float Sp1 => SC.CapRd!.Sp1[SC.Info.CaptainLv];
    protected float Sp2 => SC.CapRd!.Sp2[SC.Info.CaptainLv];
    protected float Sp3 => SC.CapRd!.Sp3[SC.Info.CaptainLv];

    /// <summary>The player's finger goes down on the skill, before he aims.</summary>
    public virtual void ButtonDown() { }

    public virtual void ButtonUp() { }

    /// <summary>Takes aim at a point on the water.</summary>
    public virtual void Lock(Vector3 position) => TargetPos = position with { Y = 0 };

    /// <param name="delay">Seconds since it was ordered.</param>
    public virtual void Fire(long targetId, float delay)
    {
        BattleFx.Play(SoundMgr.CaptainSkillSound(ID), Node.Position);
        CurCD = Math.Max(0, Cooldown() - delay);
        MagicCount = Math.Max(0, MagicCount - 1);
        if (App.IsBatchMode || !Node.IsShown) return;
        _gesture?.Stop();
        _gesture = Run(ILeap(height: 1.5f));
    }

    public virtual void Cancel() { }

    /// <summary>His blow has struck a ship.</summary>
    public virtual void ShowHit(ShipControl target) { }

    /// <summary>The ship that he struck was not proof against it.</summary>
    /// <param name="effectDur">Seconds that its effect lasts, as the server says.</param>
    public virtual void HasHit(ShipControl target, float effectDur) { }

    /// <summary>His blow has sunk somebody.</summary>
    public virtual void HasSunk() { }

    /// <summary>All charges at once, as on a ship that comes back.</summary>
    public void Recharge() => (CurCD, MagicCount) = (0, MaxCount);

    protected override void OnCreated()
    {
        if (!PVPMgr.Ins.Exists()) Destroy();
    }

    protected override void OnShown()
    {
        if (!App.IsBatchMode) Run(IIdle());
    }

    protected override void OnFrame()
    {
        if (MagicCount < MaxCount)
        {
            CurCD = Math.Max(0, CurCD - Time.Delta);
            if (CurCD == 0 && ++MagicCount < MaxCount) CurCD = Cooldown();
        }
        if (!App.IsBatchMode && PVPMgr.Ins.Exists()) Face();
    }

    float Cooldown()
    {
        float seconds = CD;
        if (SC.SkillRd is { Id: ShipSkills.SoonerCaptain } skill) seconds *= 1 - skill.Param1 / 100;
        return SC.Info.SameCaptain ? seconds + Config.team_battle_config.Row.ClanMatchScAddCd : seconds;
    }

    /// <summary>All captains look at whom the player fights.</summary>
    void Face()
    {
        var own = PVPMgr.Ins.MyShipControl;
        var target = own.TargetShip.Exists() ? own.TargetShip : own.TargetShipF;
        if (target.Exists() && target != SC.Node) Node.LookAt(target.Position with { Y = Node.Position.Y });
        else Node.LocalRotation = Quaternion.Identity;
    }

    async Routine IIdle()
    {
        while (true)
        {
            await Wait.Seconds(GameRandom.Range(10f, 20f));
            if (!BattleInfo.Ins.GameOver && _gesture is not { IsRunning: true }) _gesture = Run(ILeap(height: 0.4f));
        }
    }

    /// <summary>He leaps: high for joy at his own skill, a little when he is bored.</summary>
    async Routine ILeap(float height)
    {
        const float duration = 0.6f;
        for (float t = 0; t < duration; t += Time.Delta)
        {
            Node.LocalPosition = new(0, height * MathF.Sin(MathF.PI * t / duration), 0);
            await Wait.Frame;
        }
        Node.LocalPosition = default;
    }
}
