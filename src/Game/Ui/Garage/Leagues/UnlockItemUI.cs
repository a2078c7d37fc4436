using static Engine.Place;

namespace Korvane;

/// <summary>A league's water: its ships ride behind the waves, its captains come in their dinghies. What is still out of reach is grey.</summary>
static class UnlockItemUI
{
    public const float Height = 300;

    /// <summary>How far below its upper edge the waves begin.</summary>
    const float Waves = 186;

    /// <summary>Where ships and captains stand, and how much room they have.</summary>
    const float Ships = 696, ShipRoom = 744, Captains = 1314, CaptainRoom = 552;

    /// <param name="best">The best league of the player so far.</param>
    public static Node Build(Config.arena.Types.Record league, int best)
    {
        int lv = league.Lv;
        bool isOpen = lv <= best;
        var ships = GameData.AllShips.Values.Select(ship => new ShipPlan(ship)).Where(plan => plan.Row.UnlockArena == lv).ToList();
        var captains = GameData.AllCaptains.Values.Where(captain => captain.Row().UnlockArena == lv).ToList();
        return new Node($"League{lv}", Row(Height))
        {
            Behind(lv),
            ships.Select((ship, i) => Picture(ShipResources.GetBigShipSprById(ship.Row.Id), At(Ships, ShipRoom, i, ships.Count), -27, 336, 252, isOpen)).ToArray(),
            captains.Select((captain, i) => InDinghy(captain, At(Captains, CaptainRoom, i, captains.Count), isOpen)).ToArray(),
            Sign(lv), Sea(lv, best), Light(lv + 1),
            ships.Select((ship, i) => ShipName(ship, At(Ships, ShipRoom, i, ships.Count), Room(ShipRoom, ships.Count), isOpen)).ToArray(),
            captains.Select((captain, i) => Name($"[[captain{captain.CfgId}]]", At(Captains, CaptainRoom, i, captains.Count), Room(CaptainRoom, captains.Count) - 12, captain.Row().Quality, isOpen)).ToArray(),
            new[] { (ships.Count, Ships), (captains.Count, Captains) }.Where(kind => kind.Item1 == 0).Select(kind => Soon(kind.Item2)).ToArray(),
            Badge(league, isNow: lv == GameData.MyArenaLv()),
        };
    }

    static float At(float middle, float room, int index, int count) => middle + (index - count / 2f + 0.5f) * Room(room, count);

    /// <summary>For each of them.</summary>
    static float Room(float room, int count) => room / Math.Max(2, count);

    static Node Picture(string sprite, float x, float y, float width, float height, bool isOpen) =>
        new("Picture", Spot(x - width / 2, y, width, height)) { new Image(sprite) { Material = isOpen ? null : "grey" } };

    /// <summary>The first league has the sky behind it, later ones the waters of the one before.</summary>
    static Node[] Behind(int lv) => lv > 1 ? [] :
        [new("Sky", new(TopLeft, TopRight, Top, new(0, 60), new(0, Waves + 100))) { new Image { Color = Palette.Sky.Mix(Palette.Horizon, 0.25f) } }];

    static Node InDinghy(MyCaptain captain, float x, bool isOpen) => new("Captain", Spot(x - 126, -24, 252, 230))
    {
        Picture(ShipResources.GetCaptainCardSprById(captain.CfgId), 126, 0, 192, 180, isOpen), Picture("Skin/Dinghy", 126, 128, 252, 108, isOpen),
    };

    /// <summary>The deeper, the darker.</summary>
    static Node Sea(int lv, int best)
    {
        string look = lv > best ? "WavesNear" : lv % 2 == 0 ? "WavesMiddle" : "WavesFar";
        return new("Sea", new(TopLeft, TopRight, Top, new(0, -Waves), new(120, Height + 30)))
        {
            new Image("Skin/" + look) { Color = lv > best ? Color.White.Darker(Math.Min(0.5f, (lv - best) * 0.08f)) : Color.White },
        };
    }

    /// <summary>The player's own league lies in the light, from the waves before it down to its own.</summary>
    static Node[] Light(int lv) => lv != GameData.MyArenaLv() ? [] :
    [
        new("Light", new(TopLeft, TopRight, Top, new(0, -Waves - 24), new(0, Height)))
        {
            new Clip(), Widgets.Picture("Rays", Spot(Ships - 900, Height - 960, 1800, 1800), "Skin/Rays"),
        },
    ];

    /// <summary>Her name, and beside it her strength.</summary>
    static Node ShipName(ShipPlan ship, float x, float room, bool isOpen) => new("Ship", Fill)
    {
        Name(ship.Row.Name, x - room / 4 + 6, room / 2 - 12, ship.Row.Quality, isOpen),
        Widgets.Purse("Pr", Spot(x + 18, Waves + 36, Math.Min(144, room / 2 - 27), 45), "battle",
            new Text(Lettering.Number) { Content = LanguagesTool.Number(GameData.GetShipPR(ship.Ship, ignoreLv: true)) }),
    };

    /// <param name="x">Its middle.</param>
    static Node Name(string name, float x, float width, int quality, bool isOpen) => Widgets.Words("Name", Spot(x - width / 2, Waves + 36, width, 45), name,
        Lettering.Title.At(34).In(isOpen ? GameConfig.ShipNameColors[quality - 1].Lighter(0.65f) : Palette.ParchmentShade));

    static Node Soon(float x) => Widgets.Words("Soon", Spot(x - 180, Waves + 36, 360, 45), "[[unlock_soon]]", Lettering.Small.At(28).In(Palette.Parchment));

    /// <summary>On a pole in the water: the battles that are fought from here on.</summary>
    static Node Sign(int lv)
    {
        var unlocks = Config.unlock_sys.Row;
        string? battles = lv == unlocks.Battle3 ? "[[unlock_battle3]]" : lv == unlocks.Battle5 ? "[[unlock_battle5]]" : null;
        return battles == null ? new Node("NoSign") : new Node("Sign", Spot(1602, 36, 264, 168))
        {
            Widgets.Picture("Pole", Box(18, 108).On(Bottom), "Skin/Peg"),
            new Node("Board", Row(102)) { new Image("Skin/Card"), Widgets.Words("Text", Inset(12, 9, 12, 9), battles, Lettering.Chapter.At(30)) },
        };
    }

    static Node Badge(Config.arena.Types.Record league, bool isNow)
    {
        float size = isNow ? 216 : 168;
        return new("League", Spot(36, 0, 300, Height))
        {
            Widgets.Icon("Icon", Spot(150 - size / 2, Waves - 66 - size / 2, size, size), $"league-{league.Lv}"),
            Widgets.Words("Name", Spot(0, Waves + 24, 300, 54), $"[[league_lv{league.Lv}]]",
                Lettering.Title.At(isNow ? 48 : 40).In(isNow ? Palette.Gold.Lighter(0.4f) : Palette.Parchment)),
            new Node("Score", Spot(0, Waves + 76, 300, 36)) { new Text(Lettering.Number.At(28)) { Content = LanguagesTool.Number(league.Score) + "+" } },
        };
    }
}
