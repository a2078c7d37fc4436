namespace Korvane;

/// <summary>An enemy ship in the fleet's way. She fires at whom she likes until she sinks.</summary>
public sealed class Menu1EAI : Component
{
    const float Coming = 70, ComingTime = 9;

    bool _isSunk, _isThere;

    public required Menu1Ship Ship { get; init; }

    static Menu1Mgr Sea => Menu1Mgr.Ins!;

    public static Node Build(int id)
    {
        var ship = new Node("Enemy") { new Body(ShipResources.ShipPath(id)) { Team = Team.Enemy } };
        var fighter = Menu1Ship.On(ship, id);
        fighter.HP = (int)(Config.on_hook_config.Row.MonstersLife[2] * Sea.Firepower);
        Menu1AI.BraceYards(fighter.Body);
        ship.Add(new Menu1EAI { Ship = fighter });
        ship.LocalRotation = Angles.Turned(90);      // towards the fleet
        return ship;
    }

    protected override void OnShown()
    {
        if (Ship.Die) return;
        Sea.Enemys.Add(Ship);
        if (!_isThere) Play(Come());
        _isThere = true;
        Run(Attack());
    }

    /// <summary>She sails into the picture.</summary>
    async Routine Come()
    {
        var (goal, from) = (Node.Position, Node.Position - Node.Forward * Coming);
        await Node.Animate(ComingTime, () => t => Node.Position = Vector3.Lerp(from, goal, t));
    }

    protected override void OnHidden() => Menu1Mgr.Ins?.Enemys.Remove(Ship);

    protected override void OnLateFrame()
    {
        if (!Ship.Die || _isSunk) return;
        _isSunk = true;
        Sea.Enemys.Remove(Ship);
        Sea.FlyPickFx(Node.Position);
    }

    async Routine Attack()
    {
        while (!Ship.Die)
        {
            await Wait.Seconds(GameRandom.Range(1f, 3));
            if (Sea.Mais.Length == 0) continue;
            var target = GameRandom.Of(Sea.Mais).Ship;
            if (Vector3.Distance(target.Node.Position, Node.Position) > Menu1Mgr.AttackRange) continue;
            float turned = await Ship.Bear(target, Node.ToLocal(target.Node.Position).X >= 0 ? -1 : 1);
            await Ship.IFire(target);
            if (!Ship.Die) await Ship.TurnBack(turned);
        }
    }
}
