namespace Korvane;

/// <summary>How it sails, and how it goes down.</summary>
public sealed partial class ShipBoss
{
    /// <summary>Seconds to its full speed.</summary>
    const float RampTime = 1;

    /// <summary>So many of its lengths before the player it stops: it would lie on top of him.</summary>
    const float Berth = 0.8f;

    const float Shake = 4;

    float _speed;

    /// <summary>After the player, slowly and without pity.</summary>
    void Chase(float dt)
    {
        var ahead = Node.ToLocal(TargetShip.Node.Position);
        float angle = Angles.Between(0, Angles.Heading(ahead)), most = Rd.RotateSpeed * dt;
        Node.Turn(Math.Clamp(angle, -most, most));
        float goal = ahead.Length() > Berth * Size.Z ? Rd.Speed : 0, step = Rd.Speed * dt / RampTime;
        _speed = Math.Clamp(goal, _speed - step, _speed + step);
        Node.MoveForward(_speed * dt);
        Node.Position += World.Collisions.WayOut(Hull, Layers.Land);
    }

    /// <summary>It is hit so often that only the first of several shows.</summary>
    void Shudder()
    {
        if (Bodys.Roll != 0 || Die) return;
        Play(Sway());

        async Routine Sway()
        {
            await Bodys.RollBy(Shake, 0.12f);
            await Bodys.RollBy(-Shake, 0.5f);
            Bodys.Roll = 0;
        }
    }

    async Routine IWreck()
    {
        Hull.Enabled = false;
        BattleFx.Show("Particles/ShipBomb", FireFx.Position, BattleFx.Afar, size: 2);
        BattleFx.Play("Explosion", Node.Position, BattleFx.Afar);
        await Distress.Sink(Bodys, ShipTopPoint, FireFx, () => Die);
        Node.Active = false;
    }
}
