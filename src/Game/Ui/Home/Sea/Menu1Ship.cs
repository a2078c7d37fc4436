namespace Korvane;

/// <summary>A ship on the sea behind the menu: she fires, is hit, and sinks if she is an enemy's.</summary>
public sealed class Menu1Ship : Component, ISeaFoe
{
    const int Wounded = 25;
    const float VolleyGap = 0.1f, TurnRate = 10;

    readonly Node _fire = new("Fire") { new Effect("Particles/BurningShip") };

    Menu1Ship(int id, Body body)
    {
        Body = body;
        Record = Config.ships.Of(id);
        MainGuns = [.. ShipHull.Get(id)!.Guns.Select((gun, i) => ShipModels.Mount(body, gun, i + 1))];
        _fire.Active = false;
        body.Part("FireFx")!.Add(_fire);
    }

    public Body Body { get; }
    public Config.ships.Types.Record Record { get; }
    public MainGun[] MainGuns { get; }

    /// <summary>Of her guns.</summary>
    public int Half => Math.Max(1, MainGuns.Length / 2);

    /// <summary>The player's own never sink.</summary>
    public int HP { get; set; } = int.MaxValue;

    public bool Die { get; private set; }

    public static Menu1Ship On(Node ship, int id)
    {
        var fighter = new Menu1Ship(id, ship.Get<Body>());
        ship.Add(fighter);
        return fighter;
    }

    public Vector3 RandomSpot() => new(GameRandom.Range(-10f, 10), GameRandom.Range(2f, 3), GameRandom.Range(-10f, 10));

    public void BeShoot(int damage)
    {
        if (Die) return;
        foreach (var gun in MainGuns) gun.BeShoot();
        if (Body.Team == Team.Own) return;
        HP -= damage;
        Die = HP < 1;
        _fire.Active = HP <= Wounded;
        if (Die) Play(IWreck());
    }

    /// <summary>Turns her side to a target until half of her guns bear, or the target is gone.</summary>
    /// <param name="side">1 to starboard, -1 to port.</param>
    /// <returns>How far she has turned, in degrees.</returns>
    public async Routine<float> Bear(ISeaFoe target, int side)
    {
        float turned = 0;
        while (IsThere(target) && MainGuns.Count(gun => gun.LockTarget(target.Node)) < Half && MathF.Abs(turned) < 180)
        {
            turned += side * TurnRate * Time.Delta;
            Node.Turn(side * TurnRate * Time.Delta);
            await Wait.Frame;
        }
        return turned;
    }

    public async Routine TurnBack(float turned)
    {
        foreach (var gun in MainGuns) gun.LockTarget(null);
        while (turned != 0)
        {
            float step = Math.Clamp(turned, -TurnRate * Time.Delta, TurnRate * Time.Delta);
            turned -= step;
            Node.Turn(-step);
            await Wait.Frame;
        }
    }

    /// <summary>As many volleys as she fires in battle, from left to right.</summary>
    public async Routine IFire(ISeaFoe target)
    {
        for (int volley = 0; volley < Record.MainCnt; volley++)
        {
            var guns = MainGuns.Where(gun => gun.LockTarget(target.Node)).OrderBy(gun => BattleFx.FromLeft(gun.Node.Position)).ToArray();
            var spots = guns.Select(_ => target.RandomSpot()).OrderBy(spot => BattleFx.FromLeft(target.Node.ToWorld(spot))).ToArray();
            for (int i = 0; i < guns.Length; i++)
            {
                if (Die || !IsThere(target)) return;
                var shell = GameObjectPool.GetObj("Sea/Shell", needWaitInit: true);
                shell.Get<Menu1Bullet>().Init(guns[i].FirePosition.Position, target, spots[i], Record.MainSpeed, GameRandom.Range(1, 3));
                guns[i].Fire(withSmoke: true);
                SoundMgr.Play(SoundMgr.ShipFireLow(Record.ShipSize), Node.Position);
                await Wait.Seconds(VolleyGap);
            }
            await Wait.Seconds(VolleyGap);
        }
    }

    static bool IsThere(ISeaFoe target) => target.Node.Exists() && target is not Menu1Ship { Die: true } and not Menu1Octopus { Die: true };

    async Routine IWreck()
    {
        await Distress.Sink(Body.Part("Bodys")!, Body.Part("ShipTopPoint")!, _fire, () => Die);
        Node.Destroy();
    }
}
