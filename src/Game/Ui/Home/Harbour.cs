namespace Korvane;

/// <summary>The home bay by day and by night, with the player's ship, another one of his fleet, and the supply ship.</summary>
public sealed class Harbour : Component
{
    const int Dawn = 6, Dusk = 19;

    static readonly (Vector3 At, float Heading)[] _berths = [(new(-2, 0, -62), 146), (new(-58, 0, -14), 150)];

    /// <summary>Where her goods lie, seen from the supply ship.</summary>
    static readonly Vector3 _goods = new(-3, 15, 0);

    int[] _moored = [];

    public required Camera Camera { get; init; }
    public required Node Day { get; init; }
    public required Node Night { get; init; }
    public required Node Ships { get; init; }
    public required Node SupplyShip { get; init; }

    public static bool IsNight => GameData.Now.Hour is < Dawn or >= Dusk;

    protected override void OnShown()
    {
        Moor();
        foreach (var skin in Ships.All<ShipSkin>()) skin.ResetToMain();
        Light(IsNight);
    }

    protected override void OnFrame()
    {
        if (Night.Active != IsNight) Light(IsNight);
    }

    /// <summary>The home screen says over her when she has something.</summary>
    protected override void OnLateFrame()
    {
        if (MainSceneMgr.Ins is not { OnHookTips.IsShown: true } home) return;
        var seen = Camera.ToScreen(SupplyShip.Position + _goods);
        var at = home.Node.ToLocal(new(seen.X, seen.Y, 0));
        home.SetOnHookTipsPos(at.X, at.Y);
    }

    void Light(bool isNight) => (Day.Active, Night.Active) = (!isNight, isNight);

    void Moor()
    {
        int[] chosen = Chosen();
        if (chosen.SequenceEqual(_moored)) return;
        _moored = chosen;
        foreach (var ship in Ships.Children) ship.Destroy();
        for (int i = 0; i < chosen.Length; i++)
            Ships.Add(ShipSkin.OwnShip(chosen[i]).Moored(_berths[i].At, _berths[i].Heading));
    }

    /// <summary>Each day another ship keeps the flagship company.</summary>
    static int[] Chosen()
    {
        if (GameData.MyPlayerInfo is not { } me) return [];
        int[] others = [.. GameData.AllShips.Values.Where(ship => ship.Builded && ship.CfgId != me.NowShip).Select(ship => ship.CfgId)];
        return others.Length == 0 ? [me.NowShip] : [me.NowShip, others[GameData.Now.DayOfYear % others.Length]];
    }
}
