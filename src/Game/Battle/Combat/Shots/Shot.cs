namespace Korvane;

/// <summary>
/// What a ship has fired, from the pool. It flies on every client; what it hits is reported by the bot holder alone, and the
/// server judges it.
/// </summary>
public abstract class Shot : Component
{
    const float CalmStep = 0.05f;

    readonly Predicate<Collider> _stops;
    Vector3 _before, _last;
    float _waited;

    protected Shot() => _stops = Stops;

    public ShipControl Sender { get; private set; } = null!;

    /// <summary>The layers that can stop it.</summary>
    protected abstract uint Mask { get; }

    /// <summary>Flies on when the battle is over.</summary>
    protected virtual bool Outlasts => false;

    /// <summary>Seconds since the last frame, as this shot feels them.</summary>
    protected virtual float Passed => Time.Delta;

    /// <summary>Moves it on. When it is over, it recycles itself.</summary>
    protected abstract void Fly(float dt);

    /// <summary>Whether it ends at this body instead of passing through.</summary>
    protected abstract bool Stops(Collider other);

    protected abstract void Strike(Collider other);

    /// <summary>Places and shows it. It has flown nowhere yet.</summary>
    protected void Launch(ShipControl sender, Vector3 from, Vector3 towards)
    {
        Sender = sender;
        Node.Position = _before = _last = from;
        Node.LookAt(towards);
        // A process without a picture moves its many shots less often, and not all in one frame.
        _waited = App.IsBatchMode ? GameRandom.Range(0, CalmStep) : 0;
        Node.Active = true;
        if (GameData.BattleMode == BattleMode.Pve) BattleInfo.Ins.NeedHides.Add(Node);
    }

    protected override void OnFrame()
    {
        if (BattleInfo.Ins.GameOver && !Outlasts)
        {
            Recycle();
            return;
        }
        _waited += Passed;
        if (App.IsBatchMode && _waited < CalmStep) return;
        float dt = _waited;
        _waited = 0;
        Fly(dt);
    }

    /// <summary>
    /// Moves it there unless something stands in the way, which it then strikes. It looks from a step further back, for a
    /// moving hull may have come over it since.
    /// </summary>
    protected bool Reaches(Vector3 place)
    {
        var way = place - _before;
        var hit = World.Collisions.Ray(_before, way, way.Length(), Mask, _stops);
        (_before, _last) = (_last, place);
        Node.Position = hit?.Point ?? place;
        if (hit is not { } struck) return true;
        Strike(struck.Collider);
        return false;
    }

    /// <summary>Bursts on a shield's edge.</summary>
    protected void Strike(ShipShield shield, float damage)
    {
        Node.Position = shield.HitEdgePos(Node.Position);
        shield.BeShoot(Node.Position, damage);
    }

    protected bool IsEnemy(ShipControl ship) => ship.Info.TeamID != Sender.Info.TeamID;

    protected void Recycle()
    {
        if (GameData.BattleMode == BattleMode.Pve) BattleInfo.Ins.NeedHides.Remove(Node);
        GameObjectPool.RecycleObj(Node);
    }
}
