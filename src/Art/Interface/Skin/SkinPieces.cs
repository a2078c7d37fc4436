namespace Art;

/// <summary>All pieces of the skin by name: <c>new Image("Skin/Plate")</c>. They are drawn for the size of their node.</summary>
public static class SkinPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>(
    [
        .. BattlePieces.All, .. HomePieces.All, .. ResultPieces.All, .. EntryPieces.All, .. ClothPieces.All, .. DeckPieces.All, .. PaperPieces.All,
        .. HallPieces.All, .. LogPieces.All, .. VoyagePieces.All, .. StallPieces.All, .. CrewPieces.All, .. EventPieces.All, .. HousePieces.All,
        .. RankPieces.All, .. RegattaPieces.All, .. PostPieces.All, .. ChartPieces.All, .. LessonPieces.All,
    ])
    {
        ["Backdrop"] = new("the sea in plain colours, behind a whole screen", (canvas, area) => canvas.Fade(Contour.Box(area), Palette.SeaBright, Palette.SeaMiddle)) { Margin = 0 },

        // What things lie on
        ["Plate"] = new("a group of a screen: ink with a brass line", (canvas, area) => canvas.Plate(area)),
        ["DialogPlate"] = new("the frame of a dialog, its corners cut deeper", (canvas, area) => canvas.Plate(area, 22)),
        ["Card"] = new("parchment: what is read", (canvas, area) => canvas.Card(area)) { Ground = Ground.Paper },
        ["Well"] = new("a hollow in ink: what may lie in it, or is counted there", (canvas, area) => canvas.Well(area)),
        ["Row"] = new("one of many in a list", (canvas, area) => canvas.Row(area)),
        ["RowChosen"] = new("the chosen one, in light parchment with ink on it", (canvas, area) => canvas.Row(area, chosen: true)) { Ground = Ground.Paper },
        ["Line"] = new("parts two groups on parchment; some 3 high", (canvas, area) => canvas.Fill(Contour.Box(area), Palette.Wood, 0.5f)) { Ground = Ground.Clear },
        ["Depth"] = new("darkens a picture downwards, for words on it", (canvas, area) => canvas.Fade(Contour.Box(area), Palette.DeepInk, Palette.DeepInk, 0, 0.75f)) { Margin = 0 },
        ["DepthTop"] = new("the same upwards", (canvas, area) => canvas.Fade(Contour.Box(area), Palette.DeepInk, Palette.DeepInk, 0.75f, 0)) { Margin = 0 },
        ["FadeTop"] = new("a list goes on above: ink that fades downwards", (canvas, area) => canvas.ScrollEdges(area, above: true, below: false, area.Height)),
        ["FadeBottom"] = new("a list goes on below", (canvas, area) => canvas.ScrollEdges(area, above: false, below: true, area.Height)),

        // Headings
        ["Ribbon"] = new("a red ribbon behind a dialog's title; 92 high", (canvas, area) => canvas.Ribbon(area)),
        ["RibbonBlue"] = new("the same for one's own side", (canvas, area) => canvas.Ribbon(area, Palette.OwnSail)),
        ["RibbonGreen"] = new("the same for what has come true", (canvas, area) => canvas.Ribbon(area, Palette.Confirm)),
        ["RibbonGold"] = new("the same for a victory", (canvas, area) => canvas.Ribbon(area, Palette.Action)),

        ["Logo"] = new("the game's name; 960 × 260", (canvas, area) => Logo.Draw(canvas, area.Middle(), area.Width)) { Size = new(960, 260), Margin = 60 },

        // What is pressed: Action stands once on a screen
        ["ButtonAction"] = Button(ButtonLook.Action, "what the screen is for, in orange"),
        ["ButtonConfirm"] = Button(ButtonLook.Confirm, "yes, buy, take: green"),
        ["ButtonPlain"] = Button(ButtonLook.Plain, "all the rest: blue"),
        ["ButtonWarn"] = Button(ButtonLook.Warn, "what takes something away: red"),
        ["ButtonDisabled"] = Button(ButtonLook.Disabled, "nothing to press now: grey"),
        ["RoundAction"] = Round(ButtonLook.Action),
        ["RoundConfirm"] = Round(ButtonLook.Confirm),
        ["RoundPlain"] = Round(ButtonLook.Plain),
        ["RoundWarn"] = Round(ButtonLook.Warn),
        ["RoundDisabled"] = Round(ButtonLook.Disabled),
        ["Choice"] = new("the track of a choice between few", (canvas, area) => canvas.Choice(area, [], 0)),
        ["ChoiceOn"] = new("what is chosen on it; 5 smaller on each side", Lists.Chosen) { Ground = Ground.Paper },

        // What is set
        ["SwitchOn"] = new("a switch that is on, without its handle; 96 × 44", (canvas, area) => canvas.Switch(area, on: true)) { Size = new(96, 44) },
        ["SwitchOff"] = new("a switch that is off", (canvas, area) => canvas.Switch(area, on: false)) { Size = new(96, 44) },
        ["Knob"] = new("the handle of a slider or switch; round", (canvas, area) => canvas.Handle(area.Middle(), area.Height / 2)) { Size = new(52, 52) },
        ["Field"] = new("a text field", (canvas, area) => canvas.Field(area)) { Ground = Ground.Paper },

        // What fills: the track below, the filling above it with Fill from 0 to 1
        ["Bar"] = new("the hollow of a bar", (canvas, area) => canvas.Bar(area)),
        ["BarOwn"] = Filling(Palette.Own, "light blue: own side, progress"),
        ["BarEnemy"] = Filling(Palette.Enemy, "red: enemy"),
        ["BarGold"] = Filling(Palette.Gold, "gold: experience, rewards"),
        ["BarAction"] = Filling(Palette.Action, "orange: sliders"),
        ["BarConfirm"] = Filling(Palette.Confirm, "green: enough"),
        ["BarLoss"] = Filling(Palette.Foam, "white: what was lost a moment ago"),
        ["Marks2"] = Marks(2), ["Marks3"] = Marks(3), ["Marks4"] = Marks(4), ["Marks5"] = Marks(5), ["Marks6"] = Marks(6), ["Marks8"] = Marks(8), ["Marks10"] = Marks(10),
        ["Ring"] = new("the track of a ring", (canvas, area) => canvas.Ring(area.Middle(), area.Height * 0.44f, area.Height * 0.1f)),
        ["RingGold"] = new("its filling, with FillKind.Radial", (canvas, area) => canvas.RingFilling(area, Palette.Gold)),
        ["Shade"] = new("a dark disc over a round button that is not ready, with FillKind.Radial", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.DeepInk, 0.72f)),
        ["Waiting"] = new("runs around a dark disc while the player waits", (canvas, area) => canvas.Line(Contour.Arc(area.Middle(), area.Height / 2, 0, 110), Palette.Own, area.Height * 0.05f)),

        // What is pinned onto other things
        ["Badge"] = new("a red dot: something waits here; wide, it takes a number", (canvas, area) => canvas.Pill(area, Palette.Enemy)) { Size = new(20, 20) },
        ["BadgeNew"] = new("green, with a word in it", (canvas, area) => canvas.Pill(area, Palette.Confirm)) { Size = new(72, 36) },
        ["LevelShield"] = new("a blue shield that a level stands on", (canvas, area) => canvas.Shield(area, Palette.OwnSail)) { Size = new(48, 58) },
        ["Purse"] = new("the hollow with an amount of money; the icon covers its left end", (canvas, area) => canvas.Hollow(area)) { Size = new(240, 48) },
        ["Quality1"] = Quality(1), ["Quality2"] = Quality(2), ["Quality3"] = Quality(3), ["Quality4"] = Quality(4),
        ["CrewCard1"] = CrewCards.Card(1), ["CrewCard2"] = CrewCards.Card(2), ["CrewCard3"] = CrewCards.Card(3), ["CrewCard4"] = CrewCards.Card(4),
        ["CrewLevel1"] = CrewCards.Level(1), ["CrewLevel2"] = CrewCards.Level(2), ["CrewLevel3"] = CrewCards.Level(3),
        ["Chosen"] = new("the light frame around a chosen card", (canvas, area) => canvas.Line(Contour.Round(area.Inset(-7), 22), Palette.Parchment, 6)) { Ground = Ground.Clear },
        ["Taken"] = new("darkens a card whose prize was taken", (canvas, area) => canvas.Fill(Contour.Round(area, 16), Palette.DeepInk, 0.62f)),
        ["Glow"] = new("a warm light behind a thing", (canvas, area) => canvas.Glow(area.Middle(), Math.Min(area.Width, area.Height) / 2, Palette.Gold)) { Ground = Ground.Clear },

        ["PlaceMedal1"] = Disc("behind the first place of a ranking", Palette.Gold),
        ["PlaceMedal2"] = Disc("behind the second", Palette.Quality[0].Lighter(0.4f)),
        ["PlaceMedal3"] = Disc("behind the third", Palette.WoodLight),
        ["StoneDone"] = Disc("a step that is done", Palette.Confirm),
        ["StoneNow"] = Disc("the next step", Palette.Gold),
        ["StoneLater"] = Disc("a step that is still to come", Palette.Iron.Mix(Palette.SeaMiddle, 0.4f)),
        ["Gap1"] = SawnPicture.Gap(1), ["Gap2"] = SawnPicture.Gap(2), ["Gap3"] = SawnPicture.Gap(3), ["Gap4"] = SawnPicture.Gap(4),

        ["SideOwn"] = Side(Palette.OwnSail, "half of a battle's score: the own side"),
        ["SideEnemy"] = Side(Palette.EnemySail, "the other half"),
        ["Timer"] = new("the hollow in which time runs down", (canvas, area) => canvas.Well(area, area.Height * 0.36f, 1)) { Size = new(240, 44) },

        // What is said
        ["Ripple"] = new("a ring that spreads where the screen was touched", (canvas, area) => canvas.Line(Contour.Disc(area.Middle(), area.Height * 0.44f), Palette.Foam, area.Height * 0.05f)) { Size = new(120, 120) },
        ["Logo"] = new("the name of the game", (canvas, area) => Logo.Draw(canvas, area.Middle(), area.Width)) { Size = new(960, 300) },
        ["Notice"] = new("a short word that rises, holds and fades", (canvas, area) => canvas.Lozenge(area)),
        ["Speech"] = new("somebody speaks; the tail points down left", (canvas, area) => canvas.Speech(area, new(area.Left + area.Width * 0.2f, area.Bottom + 28))) { Ground = Ground.Paper },
        ["Tip"] = new("says what the thing below it is; the tail points down", (canvas, area) => canvas.Tip(area, new(area.MidX, area.Bottom + 24))),
    };

    static FlatThing Button(ButtonLook look, string shows) => new(shows, (canvas, area) => canvas.Button(area, look)) { Size = new(240, 84) };

    static FlatThing Round(ButtonLook look) => new($"the same looks, round, with an icon on it: {look}", (canvas, area) => canvas.RoundButton(area.Middle(), area.Height / 2, look)) { Size = new(88, 88) };

    static FlatThing Filling(Color colour, string shows) => new(shows, (canvas, area) => canvas.Filling(area, colour));

    static FlatThing Marks(int count) => new($"splits a bar into {count} pieces", (canvas, area) => canvas.Marks(area, count));

    static FlatThing Side(Color colour, string shows) => new(shows, (canvas, area) => canvas.Side(area, colour)) { Size = new(228, 80) };

    static FlatThing Disc(string shows, Color colour) => new(shows, (canvas, area) =>
    {
        var disc = Contour.Disc(area.Middle(), area.Height / 2);
        canvas.Fill(disc, Palette.DeepInk, grown: Math.Clamp(area.Height * 0.26f, 8, 12));
        canvas.Fade(disc, colour.Lighter(0.4f), colour.Darker(0.1f));
    }) { Size = new(52, 52) };

    static FlatThing Quality(int quality) => new($"the card of a thing of quality {quality}", (canvas, area) => canvas.QualityCard(area, quality)) { Size = new(132, 180), Margin = quality == 4 ? 90 : 34 };
}
