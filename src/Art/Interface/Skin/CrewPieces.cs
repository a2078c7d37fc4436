using SkiaSharp;

namespace Art;

/// <summary>The sailors themselves, and where they serve: a ship cut open, gun ports, sea bags, the tables where they sign on.</summary>
static class CrewPieces
{
    static readonly (Color Skin, Color Hair)[] _looks =
    [
        (Tints.Skin, Palette.Wood), (Palette.Wood.Mix(Palette.WoodDark, 0.35f), Palette.WoodDark.Darker(0.4f)), (Tints.Skin.Lighter(0.2f), Palette.Action), (Palette.WoodLight, Palette.WoodDark),
    ];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Sailor1"] = Sailor(0), ["Sailor2"] = Sailor(1), ["Sailor3"] = Sailor(2), ["Sailor4"] = Sailor(3), ["Sailor5"] = Sailor(4), ["Sailor6"] = Sailor(5),
        ["SailorCap"] = new("a sailor's cap", Cap) { Size = new(100, 56) },

        ["CrewSail"] = new("a sail on its yard, with room for a name", Sail) { Size = new(576, 228) },
        ["CrewMast"] = new("stands behind it", (canvas, area) =>
        {
            canvas.Fill(Contour.Round(area, 8), Palette.DeepInk, grown: 8);
            canvas.Fade(Contour.Round(area, 8), Palette.WoodLight, Palette.Wood);
        }) { Size = new(32, 320) },
        ["CrewHull"] = new("a ship's side, to be cut open; her bow is on the right", Hull) { Size = new(1236, 654), Margin = 60 },
        ["CrewRoom"] = new("a deck inside her", (canvas, area) => canvas.Fill(Contour.Round(area, 12), Palette.WoodDark.Mix(Palette.DeepInk, 0.55f), 0.92f)),
        ["CrewPlace1"] = Place(1, 0.4f, 0.9f), ["CrewPlace2"] = Place(2, 0.4f, 0.9f), ["CrewPlace3"] = Place(3, 0.4f, 0.9f),
        ["CrewPlaceNext1"] = Place(1, 0.14f, 0.9f), ["CrewPlaceNext2"] = Place(2, 0.14f, 0.9f), ["CrewPlaceNext3"] = Place(3, 0.14f, 0.9f),
        ["CrewPlaceLater1"] = Place(1, 0.14f, 0.25f), ["CrewPlaceLater2"] = Place(2, 0.14f, 0.25f), ["CrewPlaceLater3"] = Place(3, 0.14f, 0.25f),

        ["ShipSide"] = new("five planks of a ship's side", ShipSide) { Size = new(1224, 444) },
        ["PortOpen"] = new("somebody can look out; the lid is 69 higher", PortOpen) { Size = new(252, 228), Margin = 100 },
        ["PortShut"] = new("nobody can yet", PortShut) { Size = new(252, 228), Margin = 40 },

        ["TableRed"] = Table(Palette.EnemySail), ["TableBlue"] = Table(Palette.OwnSail),
        ["SeaBag"] = new("a packed sea bag that stays", (canvas, area) => SeaBag(canvas, area, isChosen: false)) { Size = new(184, 288) },
        ["SeaBagChosen"] = new("one that leaves", (canvas, area) => SeaBag(canvas, area, isChosen: true)) { Size = new(184, 288) },
        ["Farewell"] = new("the sky over those who leave", Farewell) { Size = new(540, 570), Margin = 6 },
    };

    static FlatThing Sailor(int number) => new("a sailor who cheers, arms up; his chest ends at the lower edge", (canvas, area) =>
    {
        var (skin, hair) = _looks[number % _looks.Length];
        float reach = number % 3 * 5;
        canvas.Save();
        canvas.ClipRect(new(area.Left - 40, area.Top - 60, area.Right + 40, area.Bottom));
        canvas.Translate(area.MidX, area.Top + area.Height * 0.36f);
        canvas.Scale(area.Height / 106);
        Part(canvas, Form.Line($"M17 34 C30 26 36 6 {30 - reach} {-20 - reach}", 11).WithMirror(), Tints.Cream);
        Part(canvas, Form.Disc(8.5f).Move(30 - reach, -27 - reach).WithMirror(), skin);
        var shirt = Form.Half("M0 22 C12 21 20 24 22 32 L26 70 L0 70 Z");
        Part(canvas, shirt, Tints.Cream);
        for (int stripe = 0; stripe < 3; stripe++) canvas.Fill((shirt & Form.Box(70, 6, 0).Move(0, 38 + stripe * 12)).Path, Tints.Blue);
        Part(canvas, Form.Disc(5).Move(21, 4).WithMirror() + Form.Oval(22, 21).Move(0, 3), skin);
        Part(canvas, Form.Half("M0 -22 C16 -23 25 -12 23 2 C20 -2 17 -5 15 -10 C11 -8 4 -8 0 -11 Z") + Form.Of("M-11 -18 L-7 -31 L0 -23 L5 -32 L12 -18 Z").Soft(2).Scale(number % 2 * 2 - 1, 1), hair);
        canvas.Fill(Form.Line("M5 2 C7 -4 11 -4 13 2", 3.2f).WithMirror().Path, Tints.Ink);
        var mouth = Form.Of("M-10 8 L10 8 C10 22 -10 22 -10 8 Z");
        canvas.Fill(mouth.Path, Tints.Ink);
        canvas.Fill((mouth & Form.Disc(7).Move(0, 21)).Path, Tints.Red);
        canvas.Restore();
    }) { Size = new(190, 264), Margin = 40 };

    static void Cap(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY + area.Height * 0.15f);
        canvas.Scale(area.Width / 100);
        Part(canvas, Form.Disc(11).Move(0, -25), Tints.Red);
        Part(canvas, Form.Half("M0 -24 C34 -25 50 -12 48 6 C30 14 14 17 0 17 Z"), Tints.Cream);
        Part(canvas, Form.Of("M-48 5 C-24 19 24 19 48 5 L47 17 C24 31 -24 31 -47 17 Z"), Tints.Blue);
        canvas.Restore();
    }

    static void Part(SKCanvas canvas, Form form, Color colour)
    {
        canvas.Fill(form.Path, Palette.DeepInk, grown: 5);
        canvas.Fade(form.Path, colour.Lighter(0.12f), colour.Darker(0.1f));
    }

    static void Sail(SKCanvas canvas, SKRect area)
    {
        var cloth = Contour.Built(b =>
        {
            b.MoveTo(area.Left + 24, area.Top + 12);
            b.LineTo(area.Right - 24, area.Top + 12);
            b.QuadTo(area.Right + 30, area.MidY, area.Right, area.Bottom - 6);
            b.QuadTo(area.MidX, area.Bottom - 54, area.Left, area.Bottom - 6);
            b.QuadTo(area.Left - 30, area.MidY, area.Left + 24, area.Top + 12);
            b.Close();
        });
        canvas.Shadow(cloth, 8, 10);
        canvas.Fill(cloth, Palette.DeepInk, grown: 9);
        canvas.Fade(cloth, Palette.OwnSail.Lighter(0.16f), Palette.OwnSail.Darker(0.1f));
        canvas.Within(cloth, () => canvas.Line(Contour.Built(b => { b.MoveTo(area.Left - 20, area.Bottom - 12); b.QuadTo(area.MidX, area.Bottom - 62, area.Right + 20, area.Bottom - 12); }), Palette.Parchment, 44, blunt: true));
        var yard = Contour.Round(Areas.At(area.Left - 18, area.Top, area.Width + 36, 22), 11);
        canvas.Fill(yard, Palette.DeepInk, grown: 8);
        canvas.Fade(yard, Palette.WoodLight, Palette.Wood);
    }

    static void Hull(SKCanvas canvas, SKRect area)
    {
        float deck = area.Top + 36;
        var hull = Contour.Built(b =>
        {
            b.MoveTo(area.Left + 6, area.Top - 30);
            b.LineTo(area.Left + 84, area.Top - 30);
            b.LineTo(area.Left + 96, deck);
            b.LineTo(area.Right - 168, deck);
            b.QuadTo(area.Right - 60, deck - 6, area.Right, area.Top - 48);
            b.CubicTo(area.Right - 12, area.MidY + 60, area.Right - 96, area.Bottom, area.Right - 240, area.Bottom);
            b.LineTo(area.Left + 150, area.Bottom);
            b.CubicTo(area.Left + 60, area.Bottom, area.Left + 18, area.MidY + 90, area.Left + 6, area.Top - 30);
            b.Close();
        });
        canvas.Shadow(hull, 12, 18);
        canvas.Fill(hull, Palette.DeepInk, grown: 14);
        canvas.Fade(hull, Palette.WoodLight, Palette.Wood);
        canvas.Within(hull, () =>
        {
            for (int plank = 0; plank < 9; plank++) canvas.Fill(Contour.Box(Areas.At(area.Left, area.Top - 48 + plank * 82, area.Width, 5)), Palette.WoodDark, 0.4f);
            canvas.Line(Contour.Polygon(new(area.Left, deck + 2), new SKPoint(area.Right - 160, deck + 2), new(area.Right + 20, area.Top - 44), new(area.Right - 160, deck + 2)), Palette.Brass, 16);
        });
    }

    /// <param name="row">1 the deck, 2 the guns, 3 the special weapon.</param>
    static FlatThing Place(int row, float filled, float lined) => new("where one of the crew may serve", (canvas, area) =>
    {
        canvas.Fill(Contour.Round(area, 12), CrewCards.ColourOf(row), filled);
        canvas.Line(Contour.Round(area.Inset(2), 11), CrewCards.ColourOf(row).Lighter(0.3f), 3, lined);
    }) { Size = new(90, 110) };

    static void ShipSide(SKCanvas canvas, SKRect side)
    {
        canvas.Within(Contour.Round(side, 10), () =>
        {
            foreach (var plank in side.Rows(5, 0))
            {
                canvas.Fade(Contour.Box(plank), Palette.WoodLight.Lighter(0.06f), Palette.Wood);
                canvas.Fill(Contour.Box(plank.FromBottom(6)), Palette.WoodDark, 0.7f);
            }
        });
        canvas.Line(Contour.Round(side, 10), Palette.DeepInk, 6);
    }

    static void PortOpen(SKCanvas canvas, SKRect port)
    {
        canvas.Fill(Contour.Round(port, 12), Palette.DeepInk, grown: 24);
        canvas.Fade(Contour.Round(port, 12), Palette.WoodDark.Mix(Palette.DeepInk, 0.6f), Palette.Action.Mix(Palette.WoodDark, 0.5f));
        var lid = Contour.Polygon(new(port.Left - 3, port.Top - 6), new(port.Right + 3, port.Top - 6), new(port.Right + 18, port.Top - 69), new(port.Left - 18, port.Top - 69));
        canvas.Shadow(lid, 30, 14, 0.5f);
        canvas.Fill(lid, Palette.DeepInk, grown: 12);
        canvas.Fade(lid, Palette.EnemySail.Lighter(0.15f), Palette.EnemySail.Darker(0.35f));
    }

    static void PortShut(SKCanvas canvas, SKRect port)
    {
        canvas.Fill(Contour.Round(port, 12), Palette.DeepInk, grown: 24);
        canvas.Fade(Contour.Round(port, 12), Palette.EnemySail.Lighter(0.15f), Palette.EnemySail.Darker(0.15f));
        foreach (float x in (float[])[port.Left + port.Width * 0.2f, port.Right - port.Width * 0.2f])
        {
            var band = Contour.Round(Areas.At(x - 12, port.Top - 18, 24, port.Height - 18), 8);
            canvas.Fill(band, Palette.DeepInk, grown: 6);
            canvas.Fade(band, Palette.Iron.Lighter(0.4f), Palette.Iron);
        }
    }

    static FlatThing Table(Color cloth) => new("a table's edge under a cloth; its scallops hang 36 lower", (canvas, top) =>
    {
        const int scallops = 12;
        float step = top.Width / scallops;
        for (int i = 0; i < scallops; i++)
        {
            var scallop = Contour.Slice(new(top.Left + (i + 0.5f) * step, top.Bottom - 3), step * 0.48f, 90, 180);
            canvas.Fill(scallop, Palette.DeepInk, grown: 8);
            canvas.Fill(scallop, i % 2 == 0 ? Palette.Parchment : cloth);
        }
        canvas.Shadow(Contour.Round(top, 10), 8, 10);
        canvas.Fill(Contour.Round(top, 10), Palette.DeepInk, grown: 10);
        canvas.Fade(Contour.Round(top, 10), cloth.Lighter(0.15f), cloth.Darker(0.1f));
    }) { Size = new(900, 54), Margin = 70 };

    static void SeaBag(SKCanvas canvas, SKRect area, bool isChosen)
    {
        Color cloth = isChosen ? Palette.Parchment : Palette.Quality[0].Mix(Palette.SeaMiddle, 0.35f), band = isChosen ? Palette.OwnSail : Palette.SeaDeep;
        canvas.Save();
        canvas.Translate(area.MidX, area.Bottom);
        canvas.Scale(area.Height / 288);
        var neck = Contour.Polygon(new(-30, -216), new(-57, -276), new(-21, -261), new(3, -282), new(27, -261), new(57, -273), new(30, -216));
        canvas.Fill(neck, Palette.DeepInk, grown: 10);
        canvas.Fade(neck, cloth.Darker(0.1f), cloth.Darker(0.25f));
        var bag = Contour.Built(b =>
        {
            b.MoveTo(-33, -219);
            b.CubicTo(-96, -195, -96, -150, -84, -12);
            b.QuadTo(-82, 0, -66, 0);
            b.LineTo(66, 0);
            b.QuadTo(82, 0, 84, -12);
            b.CubicTo(96, -150, 96, -195, 33, -219);
            b.Close();
        });
        canvas.Shadow(bag, 6, 8);
        canvas.Fill(bag, Palette.DeepInk, grown: 10);
        canvas.Fade(bag, cloth, cloth.Darker(0.16f));
        canvas.Within(bag, () =>
        {
            canvas.Fill(Contour.Box(new(-100, -39, 100, -18)), band);
            canvas.Fill(Contour.Box(new(52, -230, 100, 0)), Palette.SeaDeep, 0.14f);
        });
        var rope = Contour.Round(new(-42, -228, 42, -210), 9);
        canvas.Fill(rope, Palette.DeepInk, grown: 8);
        canvas.Fill(rope, isChosen ? Palette.Rope : Palette.Rope.Mix(Palette.SeaMiddle, 0.5f));
        canvas.Restore();
    }

    static void Farewell(SKCanvas canvas, SKRect area)
    {
        canvas.Within(Contour.Round(area, 10), () =>
        {
            canvas.Fade(Contour.Box(area), Palette.Sky, Palette.Horizon.Mix(Palette.Sky, 0.2f));
            var sun = new SKPoint(area.Right - 150, area.Top + 240);
            canvas.Glow(sun, 360, Palette.Parchment, 0.95f);
            canvas.Fill(Contour.Disc(sun, 84), Palette.Gold.Lighter(0.5f));
        });
    }
}
