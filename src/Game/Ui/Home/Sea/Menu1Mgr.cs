namespace Korvane;

/// <summary>The player's fleet on its way around the home island, and what it meets there.</summary>
public sealed partial class Menu1Mgr : Component, ISingle<Menu1Mgr>
{
    /// <summary>Degrees a second. Ships fight and goods are picked up within these ranges, in metres.</summary>
    public const float RotateSpeed = 0.45f, AttackRange = 116, PickRange = 44;

    /// <summary>Opening of the camera in degrees. When there is a fight to be seen it is wider, and looks so many metres further ahead.</summary>
    public const float Narrow = 30.5f, Wide = 37, Ahead = 15;

    int[] _sailing = [];
    float _watching;

    public static Menu1Mgr? Ins => ISingle<Menu1Mgr>.Ins;

    /// <summary>All that turns with the fleet hangs on it.</summary>
    public required Node Center { get; init; }

    public required Node ShipPos1 { get; init; }
    public required Node ShipPos2 { get; init; }
    public required Node ShipPos3 { get; init; }

    /// <summary>Places ahead of the fleet.</summary>
    public required Node FrontPos { get; init; }

    /// <summary>Holds what stays where it has appeared.</summary>
    public required Node Adrift { get; init; }

    public required Node CamO { get; init; }
    public required Camera Camera { get; init; }

    /// <summary>Whatever is to be fought, the latest last.</summary>
    public List<ISeaFoe> Enemys { get; } = [];

    public Menu1AI[] Mais { get; private set; } = [];

    /// <summary>The fleet waits while all its ships fight.</summary>
    public bool Moving { get; private set; } = true;

    /// <summary>What a salvo of the whole fleet does with half of its guns.</summary>
    public int Firepower => (int)(1.5f * Mais.Sum(bot => bot.Ship.Record.MainCnt * bot.Ship.Half));

    /// <summary>Whether a place lies on the island's side of the way, which is to port.</summary>
    public static bool IsLeft(Vector3 place) => place.LengthSquared() < HomeSea.Way * HomeSea.Way;

    /// <summary>The fleet without the second ship and the supply ship, or all of it.</summary>
    public void HideShip(bool visible)
    {
        foreach (var place in (Node[])[ShipPos2, ShipPos3])
            if (place.Children is [var ship, ..]) ship.Active = visible;
    }

    /// <summary>What was won flies to the supply ship.</summary>
    public void FlyPickFx(Vector3 from)
    {
        var prize = new Node("PickUp") { new FlyTo { From = from, Goal = ShipPos3, Landed = ShowGetFx }, new Body("RewardItem/Coin") { Floats = false } };
        prize.Scale = 3;
        Adrift.Add(prize);
    }

    void ShowGetFx() => ShipPos3.All<Menu1Yunshu>().FirstOrDefault()?.ShowGetFx();

    protected override void OnCreated() => ShipPos3.Add(Menu1Yunshu.Build());

    protected override void OnShown()
    {
        Muster();
        if (MainClient.Ins is { } client) client.OnSeaMonster += AwaitMonster;
        Run(SpawnEnemies());
        Run(SpawnProps());
    }

    protected override void OnHidden()
    {
        if (MainClient.Ins is { } client) client.OnSeaMonster -= AwaitMonster;
    }

    protected override void OnFrame()
    {
        Moving = Mais.Length == 0 || Array.Exists(Mais, static bot => !bot.Attacking);
        if (Moving) Center.Turn(-RotateSpeed * Time.Delta);
        Watch();
    }

    void Watch()
    {
        _watching += ((Enemys.Count > 0 ? 1 : 0) - _watching) * Math.Min(1, Time.Delta);
        Camera.FieldOfView = float.Lerp(Narrow, Wide, _watching);
        Camera.Node.X = Ahead * _watching;
    }

    /// <summary>The flagship, and each day another one with her.</summary>
    void Muster()
    {
        int[] chosen = Chosen();
        if (!chosen.SequenceEqual(_sailing))
        {
            _sailing = chosen;
            foreach (var bot in Mais) bot.Node.Destroy();
            Mais = [.. chosen.Zip((Node[])[ShipPos1, ShipPos2], Menu1AI.Launch)];
        }
        foreach (var bot in Mais) bot.Get<ShipSkin>().ResetToMain();
    }

    static int[] Chosen()
    {
        if (GameData.MyPlayerInfo is not { } me) return [];
        int[] others = [.. GameData.AllShips.Values.Where(ship => ship.Builded && ship.CfgId != me.NowShip).Select(ship => ship.CfgId)];
        return others.Length == 0 ? [me.NowShip] : [me.NowShip, others[GameData.Now.DayOfYear % others.Length]];
    }
}
