namespace Korvane;

/// <summary>
/// The supply ship. With whatever she takes on board, her heap grows to what the time since the last unloading is worth; a tap unloads it.
/// </summary>
public sealed class Menu1Yunshu : TouchModel
{
    /// <summary>Where her goods lie.</summary>
    static readonly Vector3 _goods = new(0, 15, 3);

    int _idx = -1;

    /// <summary>From small to large.</summary>
    public required IReadOnlyList<Node> BaoZangTrans { get; init; }

    public required Effect GetFx { get; init; }

    public static Node Build()
    {
        var body = new Body("Scenery/SupplyShip");
        Node small = new("Cargo1") { new Body("Scenery/Cargo1") { Floats = false } }, middle = new("Cargo2") { new Body("Scenery/Cargo2") { Floats = false } };
        var hull = body.Part("load")!.Parent!;
        hull.Add(small);
        hull.Add(middle);
        Menu1AI.BraceYards(body);
        var ship = new Menu1Yunshu { BaoZangTrans = [small, middle, body.Part("load")!], GetFx = new Effect("Ships/Skins/Light") { Seconds = 2 } };
        return new Node("SupplyShip") { body, ship, new Node("GetFx") { ship.GetFx } };
    }

    /// <summary>How high the goods are heaped, from 0; -1 for an empty deck.</summary>
    static int Level()
    {
        if (GameData.MyPlayerInfo is not { } me) return -1;
        double away = (GameData.Now - me.LimitHookTime).TotalSeconds;
        var from = Config.on_hook_config.Row.ProfitLvs;
        int level = -1;
        while (level + 2 < from.Count && away >= from[level + 2]) level++;
        return level;
    }

    /// <summary>Something has come on board.</summary>
    public void ShowGetFx()
    {
        GetFx.Play();
        if (_idx == Level()) return;
        Heap(Level());
        GameData.HasChanged();      // the home screen says so over her
    }

    protected override void Answer(MenuMgr menu)
    {
        if (_idx >= 0 || MainSceneMgr.Ins is { OnHookTips.IsShown: true }) OnHookRewardSceneMgr.Collect(isSimple: true);
    }

    protected override void OnShown()
    {
        GetFx.Stop();
        Heap(_idx);
    }

    protected override void OnFrame()
    {
        if (_idx >= 0 && Level() < 0) Heap(-1);
    }

    /// <summary>The home screen says over her when she has something.</summary>
    protected override void OnLateFrame()
    {
        if (MainSceneMgr.Ins is not { OnHookTips.IsShown: true } home || Menu1Mgr.Ins is not { } sea) return;
        var seen = sea.Camera.ToScreen(Node.ToWorld(_goods));
        var at = home.Node.ToLocal(new(seen.X, seen.Y, 0));
        home.SetOnHookTipsPos(at.X, at.Y);
    }

    void Heap(int level)
    {
        _idx = level;
        for (int i = 0; i < BaoZangTrans.Count; i++) BaoZangTrans[i].Active = i == level;
    }
}
