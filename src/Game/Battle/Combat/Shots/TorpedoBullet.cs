namespace Korvane;

/// <summary>
/// A torpedo: runs straight at sea level until it meets something or its range is used up. The server names torpedoes by
/// their owner and their number, so that all clients blow up the same ones.
/// </summary>
public sealed class TorpedoBullet : Shot, ITouch
{
    float _moveSpeed, _left;

    /// <summary>Its number among those of its ship.</summary>
    public int Idx { get; private set; }

    /// <summary>The launcher that it came from.</summary>
    public int Batch { get; private set; }

    public long PlayerId => Sender.Info.Id;
    public int TeamID => Sender.Info.TeamID;

    protected override uint Mask => Layers.Torpedo | Layers.Shield | Layers.Ship | Layers.Land;

    /// <param name="ag">Its angle in the fan.</param>
    /// <param name="aside">How far beside the ship's middle it starts.</param>
    /// <param name="delay">Seconds that the order was on its way: it has run that long already.</param>
    public void Run(ShipControl sender, int idx, int batch, Vector3 spos, Vector3 toPos, float ag, float aside, float delay)
    {
        (Idx, Batch, _moveSpeed, _left) = (idx, batch, sender.TorpedoSpeed, sender.Rd.SubRange);
        Launch(sender, spos, toPos);
        Node.MoveForward(_moveSpeed * delay);
        Node.Turn(ag);
        Node.Position += Node.Right * aside;
        Reaches(Node.Position);
    }

    public void Bomb()
    {
        if (!Node.Active) return;
        Sender.RemoveTorpedo(Idx);
        BattleFx.Show("Particles/Blast", Node.Position, BattleFx.Afar);
        BattleFx.Play("Explosion", Node.Position, BattleFx.Afar);
        Recycle();
    }

    /// <summary>An enemy's blast has reached it, as the bot holder tells the others.</summary>
    public void BeStruck(ShipControl by)
    {
        if (TeamID == by.Info.TeamID || !BattleInfo.Ins.IsAIHolder) return;
        TellEnd();
        Bomb();
    }

    /// <summary>Something has come over it.</summary>
    public void OnTouch(Collider other)
    {
        if (!BattleInfo.Ins.GameOver && Node.Active && (other.Layer & Mask) != 0 && Stops(other)) Strike(other);
    }

    /// <summary>Lessons slow the world down to explain it; torpedoes run on at full speed, unless a lesson holds them.</summary>
    protected override float Passed => !GameData.IsGuide ? Time.Delta : BattleGuide.Ins is { HoldsTorpedoes: true } ? 0 : Time.RealDelta;

    protected override void Fly(float dt)
    {
        if (BattleGuide.Ins is { ClearsTorpedoes: true })
        {
            Sender.RemoveTorpedo(Idx);
            Recycle();
            return;
        }
        float length = Math.Min(_left, _moveSpeed * dt);
        _left -= length;
        if (Reaches(Node.Position + Node.Forward * length) && _left <= 0) Bomb();
    }

    protected override bool Stops(Collider other) => other.Layer switch
    {
        Layers.Ship => other.Ship() != Sender,
        Layers.Shield => other.Shield().Stops(TeamID),
        Layers.Torpedo => (BattleInfo.Ins.IsAIHolder || GameData.IsGuide) && other.Torpedo().TeamID != TeamID,
        _ => true,
    };

    protected override void Strike(Collider other)
    {
        switch (other.Layer)
        {
            case Layers.Ship: Strike(other.Ship()); break;
            case Layers.Shield: Strike(other.Shield(), Sender.BaseSubDamage); break;
            case Layers.Torpedo: Strike(other.Torpedo()); break;
        }
        Bomb();
    }

    /// <summary>Who comes near a friend's ship ends there, without harm: everybody says so, not the bot holder alone.</summary>
    void Strike(ShipControl ship)
    {
        bool isEnemy = IsEnemy(ship);
        if (!GameData.IsGuide && (BattleInfo.Ins.IsAIHolder || !isEnemy)) TellEnd();
        if (isEnemy) PVPMgr.Ins.Report(Weapon.Torpedo, Sender, ship, new Msg.TorpedoHitVote { Batch = Batch }, Batch);
    }

    void TellEnd() => PVPClient.Ins?.Send(new Msg.SyncTorpedoDestroy { PlayerID = PlayerId, TorpedoIdx = Idx });

    void Strike(TorpedoBullet other) => PVPClient.Ins?.Send(new Msg.SyncTorpedoCollide
    {
        Player1ID = PlayerId, TorpedoIdxOfPlayer1 = Idx, Player2ID = other.PlayerId, TorpedoIdxOfPlayer2 = other.Idx,
    });
}
