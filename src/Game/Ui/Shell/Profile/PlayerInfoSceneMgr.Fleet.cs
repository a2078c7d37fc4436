namespace Korvane;

/// <summary>The ship and the captain, and the stage that they stand on.</summary>
public sealed partial class PlayerInfoSceneMgr
{
    /// <summary>Off the harbour's mouth, so that the town lies behind them.</summary>
    const float Bay = -250;

    Node? _stage, _viewBefore;

    public required Text ShipLvValue { get; init; }
    public required LanguageLabel ShipName { get; init; }
    public required LanguageLabel PRText { get; init; }
    public required Text CaptainLvValue { get; init; }
    public required LanguageLabel CaptainName { get; init; }
    public required LanguageLabel CaptainSkill { get; init; }

    void ShowFleet(MyShip ship, int captain, int captainLv)
    {
        var row = CfgMgr.GetTable<Config.ships>().GetRecordById(ship.CfgId)!;
        ShipLvValue.Content = $"{ship.Lv}";
        ShipName.Value = row.Name;
        PRText.UpdateParams($"{ship.Grade}", GameData.GetShipPR(ship, ignoreLv: false).ToString("N0", LanguagesTool.Culture));
        CaptainLvValue.Content = $"{captainLv}";
        CaptainName.Value = $"[[captain{captain}]]";
        CaptainSkill.Value = $"[[captain_skill_name{captain}]]";
        EnterStage(ship.CfgId, captain);
    }

    void EnterStage(int ship, int captain)
    {
        if (MenuMgr.Ins is not { } menu) return;
        var camera = new Node("Camera") { new Camera { FieldOfView = 32 } };
        camera.Position = new(1.5f, 2.5f, Bay - 7);
        camera.LookAt(new(1.5f, 2.15f, Bay));
        var host = Thing(ShipResources.CaptainPath(captain), -0.9f, 0.45f, Bay, 196);
        host.Add(new Puppet());
        _stage = new Node("Profile")
        {
            camera, host,
            Thing("Scenery/Podium", -0.9f, 0, Bay, 0),
            Thing(ShipResources.ShipPath(ship), -22, 0, Bay + 122, 214),
        };
        _stage.Active = false;
        menu.Node.Add(_stage);
        _viewBefore = menu.SetView(_stage);
        menu.SetPanelsVisible(false);
    }

    void LeaveStage()
    {
        if (_stage == null || MenuMgr.Ins is not { } menu) return;
        menu.SetView(_viewBefore!);
        menu.SetPanelsVisible(true);
        _stage.Destroy();
    }

    static Node Thing(string model, float x, float y, float z, float heading)
    {
        var thing = new Node(model[(model.IndexOf('/') + 1)..]) { new Body(model) };
        (thing.Position, thing.Heading) = (new(x, y, z), heading);
        return thing;
    }
}
