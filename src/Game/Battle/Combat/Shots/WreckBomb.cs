namespace Korvane;

/// <summary>The blast of a fire bomb, or of a wreck that explodes: a second during which it strikes whoever is within.</summary>
public sealed class WreckBomb : Component, ITouch
{
    const float StrikeTime = 1, AfterGlow = 2;
    const float BuiltFor = 30;      // metres that its effect covers as it was made

    readonly HashSet<Node> _hasHit = [];
    bool _isShotBullet;

    public ShipControl SC { get; private set; } = null!;

    public required Collider Reach { get; init; }

    /// <summary>What is seen of it.</summary>
    public required Effect FireBomb { get; init; }

    /// <param name="isShotBullet">A fire bomb; otherwise a wreck.</param>
    public void Init(ShipControl sc, float rangeR, bool isShotBullet)
    {
        (SC, _isShotBullet) = (sc, isShotBullet);
        Reach.Shape = RoundedHull.Ball(rangeR);
        FireBomb.Size = rangeR / BuiltFor;
        BattleFx.Play(SoundMgr.CaptainSkillSound(1), Node.Position);
        if (App.IsBatchMode) Node.Destroy();
        else Run(Burn());
        if (GameData.BattleMode == BattleMode.Pve) BattleInfo.Ins.NeedHides.Add(Node);
    }

    public void OnTouch(Collider other)
    {
        if (BattleInfo.Ins.GameOver || !_hasHit.Add(other.Node)) return;
        switch (other.Layer)
        {
            case Layers.Ship: Strike(other.Ship()); break;
            case Layers.Torpedo when GameData.BattleMode == BattleMode.Normal: other.Torpedo().BeStruck(SC); break;
            case Layers.Mine: other.Mine().BeStruck(SC); break;
        }
        if (GameData.BattleMode != BattleMode.Normal) (_isShotBullet ? SC.SubHit() : SC.WreckHit()).Strike(other);
    }

    protected override void OnDestroyed()
    {
        if (BattleInfo.Ins.Exists()) BattleInfo.Ins.NeedHides.Remove(Node);
    }

    async Routine Burn()
    {
        Reach.Enabled = true;
        await Wait.Seconds(StrikeTime);
        Reach.Enabled = false;
        await Wait.Seconds(AfterGlow);
        Node.Destroy();
    }

    void Strike(ShipControl ship)
    {
        if (ship.Info.TeamID == SC.Info.TeamID) return;
        PVPMgr.Ins.Report(Weapon.Flame, SC, ship, _isShotBullet ? new Msg.ShotHitVote() : new Msg.FinalHitVote());
        ship.BeShoot();
    }
}
