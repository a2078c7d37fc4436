using SkiaSharp;

namespace Art;

/// <summary>Second page after a battle: the winners' ships on their stand, and the name that goes with the highest place.</summary>
public sealed class ScreenResultPodium : IPicture
{
    static readonly BattleRecord _best = BattleRecord.Team[0];

    public Scene Compose()
    {
        var view = new View(new(-10, 36, -162), new(0, 41, 30), Angle: 44);
        return new()
        {
            View = view, ShadowReach = 130,
            Weather = Weather.Behind(view) with { Clouds = 3 },
            Actors = [Cast.At(new WinnersStand(), 0, 0, 0, 0), .. BattleRecord.Team.Select(Ship)],
            Overlay = Draw,
        };
    }

    static Actor Ship(BattleRecord record, int place)
    {
        var at = WinnersStand.Berths[place];
        return Cast.At(record.Mate.Ship(), at.X, at.Y, at.Z, 180 - (place == 0 ? 36 : 0.2f * at.X));
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 660, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        var figures = Areas.At(624, 882, 672, 162);
        canvas.Plate(figures);
        canvas.Ribbon(Areas.At(564, 774, 792, 150), _best.Mate.Name, Palette.OwnSail, 82);
        Icons.Draw(canvas, "crown", Areas.At(903, 708, 114, 84));
        var places = figures.Inset(42, 12).FromBottom(96).Columns(3, 12);
        Figure(canvas, places[0], "sunk", "Sunk", $"{_best.Sunk}");
        Figure(canvas, places[1], "main-gun", "Damage", BattleRecord.Thousands(_best.Dealt));
        Figure(canvas, places[2], "star", "Score", $"{_best.Score:0.0}");
        ResultFoot.Draw(canvas);
    }

    static void Figure(SKCanvas canvas, SKRect area, string icon, string label, string figure)
    {
        Icons.Draw(canvas, icon, area.FromLeft(72).Inset(0, 6));
        canvas.Write(label, Areas.At(area.Left + 86, area.Top, area.Width - 86, 36), Lettering.Small.In(Palette.Parchment));
        canvas.Write(figure, Areas.At(area.Left + 84, area.Top + 30, area.Width - 84, 62), Lettering.Heading.At(54));
    }
}
