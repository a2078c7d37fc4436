namespace Art;

partial class Library
{
    /// <summary>What stands and flies behind the menu's ships.</summary>
    static KeyValuePair<string, Recipe>[] Scenery() =>
    [
        Entry("Scenery/Lighthouse", () => new Lighthouse().Make()),
        Entry("Scenery/Gull", () => new Gull().Make()),
        Entry("Scenery/Octopus", () => new Octopus().Make()),
        .. Sailing("Scenery/SupplyShip", () => new SupplyShip(), new(0, 16, -16)),
        Entry("Scenery/Harbour", () => new Harbour().Make()),
        Entry("Scenery/HarbourNight", Night),
        Entry("Scenery/FriendsPier", Berths.Pier),
        Entry("Scenery/BerthBuoy", Berths.Buoy),
        .. Berths.Paints.Select((paint, i) => Entry($"Scenery/BerthBoat{i + 1}", () => Berths.Boat(paint))),
        Entry("Scenery/LeagueReef", Reef.Make),
        .. Enumerable.Range(0, HomeIsland.Parts).Select(part => Entry($"Scenery/Home{part}", () => new HomeIsland { Part = part }.Make())),
        .. Enumerable.Range(0, HomeIsland.Parts).Select(part => Entry($"Scenery/HomeNight{part}", () => new HomeIsland { Part = part, IsNight = true }.Make())),
        Entry("Scenery/NightSky", () => new NightSky().Make()),
        Entry("Scenery/Cargo1", () => new SupplyShip { Load = 1 }.Make().Parts.Single(part => part.Name == "load")),
        Entry("Scenery/Cargo2", () => new SupplyShip { Load = 2 }.Make().Parts.Single(part => part.Name == "load")),
        Entry("Scenery/DriftingCrate", () => Drifting(Cargo.Crate(6).Move(0, -2.6f, 0))),
        Entry("Scenery/DriftingBarrel", () => Drifting(Cargo.Barrel(Palette.EnemySail).Scale(2.6f).Turn(z: 70).Move(0, 0.6f, 0))),
        Entry("Scenery/DriftingChest", () => Drifting(new TreasureChest { Quality = 3 }.Make().Whole().Scale(3.2f).Move(0, -2, 0))),
        .. Sided("Scenery/CaptureFlag", () => new CaptureFlag()),
        Entry("Scenery/FreeFlag", () => new CaptureFlag { IsFree = true }.Make()),
        Entry("Scenery/Star", () => new Star().Make()),
        Entry("Scenery/Podium", () => new Podium().Make()),
        Entry("Scenery/Turntable", () => new Turntable().Make()),
        Entry("Scenery/WorkDock", () => new WorkDock().Make()),
        Entry("Scenery/WorkDockFree", () => new WorkDock { Blocked = false }.Make()),
        Entry("Scenery/ClanHall", () => Lamplight.Lit(new ClanHall().Make())),
        Entry("Scenery/ClanStore", () => Lamplight.Lit(new ClanHall { Inside = ClanHall.Store(6) }.Make())),
        Entry("Scenery/Globe", () => new Globe().Make()),
        Entry("Scenery/SeaMonster", () => new SeaMonster().Make()),
        Entry("Scenery/StageBuoyLit", () => new StageBuoy().Make()),
        Entry("Scenery/StageBuoy", () => new StageBuoy { Won = false }.Make()),
        Entry("Scenery/StartGate", () => new StartGate().Make()),
        Entry("Scenery/PostGull", () => new PostGull().Make()),
        Entry("Scenery/GemLight", () => new GemLight().Make()),
        Entry("Scenery/ShipsWheel", () => new ShipsWheel().Make()),
        Entry("Scenery/PouredCup", () => new PouredCup().Make()),
        Entry("Scenery/AnniversaryCake", () => new AnniversaryCake().Make()),
        Entry("Scenery/Firework", () => new Firework().Make()),
        Entry("Scenery/FireworkRed", () => new Firework { Color = Palette.Warn.Lighter(0.2f) }.Make()),
        Entry("Scenery/FireworkBlue", () => new Firework { Color = Palette.SeaBright }.Make()),
        Entry("Scenery/FireworkViolet", () => new Firework { Color = Palette.Quality[2] }.Make()),
        Entry("Scenery/WaresGold", () => new Model("gold", Wares.Gold()).Shaded()),
        Entry("Scenery/WaresGems", () => new Model("gems", Wares.Gems()).Shaded()),
        Entry("Scenery/WaresTokens", () => new Model("tokens", Wares.Tokens()).Shaded()),
        Entry("Scenery/Raft", Floats.Logs),
        Entry("Scenery/GemBoat", Floats.GemBoat),
        Entry("Scenery/Floe", Floats.Floe),
        Entry("Scenery/FarmIsland", Floats.Farm),
        Entry("Scenery/WinnersSun", WinnersStand.Sun),
        Entry("Scenery/WinnersStage1", () => WinnersStand.Stage(20)),
        Entry("Scenery/WinnersStage2", () => WinnersStand.Stage(9)),
        Entry("Scenery/WinnersStage3", () => WinnersStand.Stage(1)),
    ];

    static Model Drifting(Shape thing) => new("drifting") { new Model("Hull", thing) { IsAfloat = true } };

    /// <summary>Lamps light the town and glitter on the water; moon and stars hang behind it.</summary>
    static Model Night()
    {
        var town = new Harbour().Make();
        var lit = Lamplight.Lit(town);
        lit.Add(Glimmer.Of(Lamplight.Lamps(town).Where(lamp => lamp is { Y: < 24, Z: < 50 }), Harbour.View.Eye));
        lit.Add(new Model("sky", new NightSky().Make().Shape.Move(0, 0, 420)));
        return lit;
    }
}
