namespace Korvane;

/// <summary>The ship and the captain, and the stage that they stand on.</summary>
public sealed partial class PlayerInfoSceneMgr
{
    /// <summary>Off the harbour's mouth, so that the town lies behind them.</summary>
    const float Bay = -250;

    /// <summary>So high that the plate with their names does not hide the captain's boots.</summary>
    const float Podium = 0.4f;

    public required Text ShipLvValue { get; init; }
    public required LanguageLabel ShipName { get; init; }
    public required LanguageLabel PRText { get; init; }
    public required Image GradeIcon { get; init; }
    public required StarRow GradeStars { get; init; }
    public required Text CaptainLvValue { get; init; }
    public required LanguageLabel CaptainName { get; init; }
    public required LanguageLabel CaptainSkill { get; init; }

    void ShowFleet(MyShip ship, int captain, int captainLv)
    {
        var row = Config.ships.Of(ship.CfgId);
        ShipLvValue.Content = $"{ship.Lv}";
        ShipName.Value = row.Name;
        ShipName.Get<Text>().Color = Shade(row.Quality);
        GradeIcon.Sprite = $"Skin/Grade{GameData.GetShipGradeLv(ship.Grade)}";
        GradeStars.Show(GameData.GetShipGradeStar(ship.Grade));
        PRText.UpdateParams($"{ship.Grade}", LanguagesTool.Number(GameData.GetShipPR(ship, ignoreLv: false)));
        EnterStage(ship.CfgId, captain);
        // Nobody may be on board.
        foreach (var about in (Node[])[CaptainLvValue.Node.Parent!, CaptainName.Node, CaptainSkill.Node]) about.Active = captain > 0;
        if (captain == 0) return;
        CaptainLvValue.Content = $"{captainLv}";
        CaptainName.Value = $"[[captain{captain}]]";
        CaptainName.Get<Text>().Color = Shade(Config.captains.Of(captain).Quality);
        CaptainSkill.Value = $"[[captain_skill_name{captain}]]";
    }

    static Color Shade(int quality) => GameConfig.ShipNameColors[quality - 1].Lighter(0.6f);

    void EnterStage(int ship, int captain)
    {
        var flagship = Member == null ? ShipSkin.OwnShip(ship) : ShipSkin.OthersShip(ship, Member.Region);
        var stage = new Node("Profile")
        {
            Vista.Eye(new(new(1.5f, 2.5f, Bay - 7), new(1.5f, 2.15f, Bay), 32)), HarbourView.Town(HomeIsland.IsNight), flagship.Moored(new(-20, 0, Bay + 122), 146),
            HarbourView.Thing("Scenery/Podium", new(-0.9f, Podium, Bay), 0),
        };
        if (captain > 0)
        {
            var host = HarbourView.Thing(ShipResources.CaptainPath(captain), new(-0.9f, Podium + CaptainStand.PodiumHeight, Bay), 196);
            host.Add(new Puppet());
            stage.Add(host);
        }
        Get<ScreenFrame>().Show(stage);
    }
}
