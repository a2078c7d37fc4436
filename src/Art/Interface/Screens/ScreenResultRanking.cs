using SkiaSharp;

namespace Art;

/// <summary>First page after a battle of everyone against everyone: no teams, only places.</summary>
public sealed class ScreenResultRanking : IPicture
{
    static readonly BattleRecord[] _places =
    [
        BattleRecord.Foes[0] with { Sunk = 5, Dealt = 12345 }, BattleRecord.Team[0] with { Sunk = 4, Dealt = 10836 },
        BattleRecord.Foes[1] with { Sunk = 3, Dealt = 9390 }, BattleRecord.Team[3] with { Sunk = 3, Dealt = 7244 },
        BattleRecord.Foes[3] with { Sunk = 2, Dealt = 6936 }, BattleRecord.Team[2] with { Sunk = 1, Dealt = 6105 },
        BattleRecord.Foes[4] with { Sunk = 1, Dealt = 3204 }, BattleRecord.Team[4] with { Sunk = 0, Dealt = 2870 },
    ];

    public Scene Compose() => Backdrops.Sea(3, canvas =>
    {
        ScreenHead.Rays(canvas, new(120, 120), 900);
        ResultFoot.Draw(canvas, report: true);
        for (int i = 0; i < _places.Length; i++)
        {
            int line = i % 4;
            bool right = i >= 4;
            DrawRow(canvas, new(Areas.At(right ? 996 - 5 * line : 36 + 5 * line, 48 + 210 * line, 888, 186), _places[i], right), i + 1);
        }
    }, 0.3f, 0.75f);

    static void DrawRow(SKCanvas canvas, ResultRow row, int place)
    {
        bool own = row.Record.Mate == Mate.Own;
        var colour = own ? Palette.OwnSail : Palette.SeaMiddle;
        row.DrawPlate(canvas, colour, own);
        var medal = place switch { 1 => Palette.Gold, 2 => Palette.Quality[0].Lighter(0.55f), 3 => Palette.WoodLight.Lighter(0.1f), _ => Palette.Parchment.Mix(Palette.SeaMiddle, 0.35f) };
        canvas.Write($"{place}", row.Place(18, 96), Lettering.Heading.At(place <= 3 ? 108 : 80).In(medal), 0.5f);
        row.DrawShip(canvas, 114, own ? Team.Own : Team.Enemy);
        row.DrawCaptain(canvas, 336, colour);
        row.DrawMate(canvas, 440, flag: false, reporting: false);
        Figure(canvas, row.Place(656, 208).Move(0, -30), "Sunk", $"{row.Record.Sunk}");
        Figure(canvas, row.Place(656, 208).Move(0, 30), "Damage", BattleRecord.Thousands(row.Record.Dealt));
    }

    static void Figure(SKCanvas canvas, SKRect area, string label, string figure)
    {
        canvas.Write(label, area.FromLeft(104), Lettering.Body.In(Palette.ParchmentShade), 1);
        canvas.Write(figure, new(area.Left + 119, area.Top, area.Right, area.Bottom), Lettering.Heading.At(44));
    }
}
