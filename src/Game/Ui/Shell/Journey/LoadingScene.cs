using static Engine.Place;

namespace Korvane;

/// <summary>Between menu and battle: the place where it goes, what it is about, and something worth knowing.</summary>
static class LoadingScene
{
    const int CampaignEnd = 11;

    /// <summary>For each map, as its player sees it: its island, where he sails, where he looks, and whom he meets.</summary>
    static readonly Sight[] _sights =
    [
        new(1, 5, new(5, -70, 28), 8, 32, 4, new(150, 120, 215)),
        new(4, 6, new(-20, -60, 18), 6, 32, 5, new(92, 92, 225)),
        new(9, 12, new(45, -40, -24), -6, -32, 15, new(30, 150, 190)),
        new(8, 3, new(74, -14, -24), -10, -34, 11, new(-100, 150, 140)),
    ];

    [Template("loading")]
    static Node Build()
    {
        if (GameData.GameOverDataTmp?.Mgo is { } result) (GameData.Mode, GameData.MapID) = (result.Mode, result.MapId);
        var (icon, name, about) = Announce();
        var way = Widgets.Voyage("Process", Area(84, 1002, 1752, 36, Bottom), out var process);
        var loading = new LoadingMgr { TipText = new LanguageLabel(), Process = process };
        return new Node("loading")
        {
            Place(),
            new Node("Canvas")
            {
                new Canvas(), loading,
                new Node("FadeTop", Row(420)) { new Image("Skin/DepthTop") },
                new Node("FadeBottom", Row(420).On(Bottom)) { new Image("Skin/Depth") },
                Widgets.Icon("Icon", Area(84, 72, 168, 168, TopLeft), icon),
                Widgets.Words("Name", Area(282, 60, 1200, 120, TopLeft), name, Lettering.Heading.At(108), Align.Left),
                Widgets.Words("Des", Area(288, 180, 1300, 96, TopLeft), about, Lettering.Title.At(34), Align.TopLeft),
                new Node("Where", Area(1464, 72, 420, 84, TopRight))
                {
                    new Image("Skin/Plate"), Widgets.Words("Text", Inset(30, 12, 30, 8), $"[[island_name{_sights[Map].Island}]]", Lettering.Title.At(42)),
                },
                Widgets.Icon("Information", Area(84, 846, 60, 60, BottomLeft), "information"),
                Widgets.Label("TipText", Area(168, 828, 1668, 96, BottomLeft), loading.TipText, Lettering.Title.At(38), Align.Left),
                way,
            },
        };
    }

    static (string Icon, string Name, string About) Announce()
    {
        int chapter = GameData.PveInfo?.PveIndex ?? 0;
        return GameData.BattleMode switch
        {
            BattleMode.Boss => ("sunk", "[[battle_mode_boss_name]]", "[[battle_mode_boss_des]]"),
            BattleMode.Pve when chapter < CampaignEnd => ("island-ahead", $"[[pve_level{chapter}]]", "[[pve_level_des1]]"),
            BattleMode.Pve => ("island-ahead", "[[pve_name]]", "[[pve_level_des2]]"),
            _ => ("flag", $"[[battle_mode{Mode}_name]]", $"[[battle_mode{Mode}_des]]"),
        };
    }

    /// <summary>Lessons and the training are announced as the first mode.</summary>
    static int Mode => GameData.IsGuide || GameData.IsTraning ? 1 : GameData.Mode;

    static int Map => GameData.BattleMode switch
    {
        BattleMode.Boss => 0,
        BattleMode.Pve => ((GameData.PveInfo?.PveIndex ?? 1) - 1) / 2 % _sights.Length,
        _ when GameData.IsGuide || GameData.IsTraning => 0,
        _ => Math.Clamp((GameData.MapID - 1) % _sights.Length, 0, _sights.Length - 1),
    };

    static Node Place()
    {
        var sight = _sights[Map];
        var own = Ship(sight.Own, sight.OwnAt, Team.Own);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(sight.Heading));
        var target = own.Position + new Vector3(cos * sight.Aside, 19, -sin * sight.Aside);
        return new Node("Place")
        {
            MapLand.Build(BattleMap.Get(Map + 1)!.Art), own, Ship(sight.Other, sight.OtherAt, Team.Enemy),
            Vista.Eye(View.Around(target, sight.Heading, pitch: 8, distance: 92, angle: 45)),
        };
    }

    /// <param name="at">X, z and heading.</param>
    static Node Ship(int id, Vector3 at, Team team)
    {
        var ship = new Node("Ship") { new Body(ShipResources.ShipPath(id)) { Team = team } };
        (ship.Position, ship.Heading) = (new(at.X, 0, at.Y), at.Z);
        return ship;
    }

    /// <param name="Aside">How far to the right of the ship the player looks, in metres: the middle belongs to the landmark.</param>
    readonly record struct Sight(int Island, int Own, Vector3 OwnAt, float Heading, float Aside, int Other, Vector3 OtherAt);
}
