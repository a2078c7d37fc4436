using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>In the fight, while a torpedo is being aimed. The middle belongs to the sea; hands rest at the lower corners; the rest is read in passing.</summary>
public sealed class ScreenBattleHud : IPicture
{
    readonly View _view = new(new(14, 62, -150), new(14, 0, 122), Angle: 40);

    readonly Combatant[] _ships =
    [
        Combatant.Of(Mate.Own, 0, 2, 12, 0.7f, turning: 5),
        Combatant.Of(Mate.Team[1], -84, 96, 38, 0.55f, stars: 5), Combatant.Of(Mate.Team[2], 134, 112, -30, 0.9f, shield: 0.7f, stars: 4),
        Combatant.Of(Mate.Foes[0], 62, 178, 226, 0.34f, stars: 6), Combatant.Of(Mate.Foes[2], -62, 250, 140, 0.82f, stars: 2),
    ];

    readonly LanternReach _map = new();

    public Scene Compose()
    {
        foreach (var island in _map.Land) island.At += new Vector3(0, 0, 560);       // the fight is in open water before them
        var target = _ships[3].Ship.At;
        return new()
        {
            View = _view,
            Weather = _map.Weather with { Sight = 1700 },
            Actors =
            [
                .. _ships.Select(s => s.Ship), .. _map.Land,
                Cast.At(new SeaMarks(SeaMarks.Turn(30, 26, 3), 9, 3, Palette.Foam), 0, 0, 2, 12),
                .. new[] { -9f, 0, 9 }.Select(aside => Cast.At(new SeaMarks([new(aside, 112)], 92, 3.2f, Palette.Own), 0, 0, 2, float.RadiansToDegrees(MathF.Atan2(target.X, target.Z)))),
                Star(-30, 150), Star(-150, 190), Star(92, 66), Star(180, 230),
                Cast.At(new Splash(), 34, 0, 156, 0), Cast.At(new Splash(), 92, 0, 168, 90),
            ],
            Overlay = Draw,
        };
    }

    static Actor Star(float x, float z) => new(new Model("star", new Star().Make().Shape.Scale(5.5f))) { At = new(x, 9, z), Heading = 16, Floats = false };

    void Draw(SKCanvas canvas)
    {
        foreach (var ship in _ships.Skip(1)) ship.DrawLabel(canvas, _view);
        var target = _ships[3].Ship.At;
        TargetMark.Draw(canvas, _view.OnScreen(target + new Vector3(0, 12, 0)), 0.35f, 189);
        TargetMark.Hit(canvas, _view.OnScreen(target + new Vector3(44, 29, 0)), 428, critical: true);
        TargetMark.Hit(canvas, _view.OnScreen(target + new Vector3(34, 8, 0)), 96, critical: false);
        var mira = _ships[1].Top(_view);
        canvas.Speech(Areas.At(mira.X + 42, mira.Y + 30, 186, 60), new(mira.X + 62, mira.Y + 150), "Follow me");

        ScorePlates.Stars(canvas, own: 17, foes: 12, mine: 3);
        ScorePlates.Advice(canvas, "You carry many stars: stay safe");
        BattleNews.Corner(canvas, weakSignal: true);
        BattleNews.Said(canvas, "Mira", "Follow me");
        BattleNews.Sunk(canvas, 3, 2);
        BattleNews.Damage(canvas, ("main-gun", 1240), ("torpedo", 810), ("captain-skill-1", 350));

        Helms.Tiller(canvas, 228, 26);
        BattleButtons.Draw(canvas, new(492, 990), 54, "anchor");
        OwnBar.Draw(canvas, 0.7f, 0.79f);
        OwnBar.Helps(canvas, ("ship-skill-5", ""), ("bond-skill-1", "2"), ("speed", "7"));
        Weapons(canvas);
    }

    static void Weapons(SKCanvas canvas)
    {
        var torpedo = BattleButtons.AroundFire(266);
        BattleButtons.Draw(canvas, BattleButtons.Fire, 120, "main-gun", main: true);
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(312), 66, "boost", 0.4f, "8");
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(358), 72, "captain-skill-1");
        BattleButtons.Direction(canvas, torpedo, 97, 18);
        BattleButtons.Draw(canvas, torpedo, 62, "torpedo", held: true);
        BattleButtons.Cancel(canvas, new(1818, 528));
    }
}
