using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The other way to steer, on a ship with a crossbow: she fights for a stronghold while a jailer has sealed her captain's skill.</summary>
public sealed class ScreenBattleWheel : IPicture
{
    static readonly Vector3 _stronghold = new(-70, 0, 190);

    readonly View _view = new(new(14, 62, -150), new(14, 0, 122), Angle: 40);

    readonly Combatant[] _ships =
    [
        new(Mate.Own, Cast.Ship(new Rampart(), 0, 2, -8, turning: -4), Team.Own, 0.86f),
        Combatant.Of(Mate.Team[2], -118, 146, 60, 0.62f), Combatant.Of(Mate.Team[3], 168, 170, -50, 0.4f),
        Combatant.Of(Mate.Foes[4], 74, 120, 250, 0.58f), Combatant.Of(Mate.Foes[1], -30, 226, 160, 0.9f),
    ];

    readonly KettleBay _map = new();

    public Scene Compose()
    {
        var land = _map.Land.Where(island => island.At is { Y: 0, Z: > -60 }).ToArray();      // the fight is in open water before it
        foreach (var island in land) island.At += new Vector3(40, 0, 470);
        return new()
        {
            View = _view,
            Weather = _map.Weather with { Sight = 1700 },
            Actors =
            [
                .. _ships.Select(s => s.Ship), .. land,
                new(new StrongholdRing().Make()) { At = _stronghold, Floats = false },
                Cast.At(new SeaMarks(SeaMarks.Turn(-30, 26, 3), 9, 3, Palette.Foam), 0, 0, 2, -8),
            ],
            Overlay = Draw,
        };
    }

    void Draw(SKCanvas canvas)
    {
        foreach (var ship in _ships.Skip(1)) ship.DrawLabel(canvas, _view);
        var target = _ships[3].Ship.At;
        TargetMark.Draw(canvas, _view.OnScreen(target + new Vector3(0, 10, 0)), 0.2f, 140, reload: 0.6f, bolts: 0);
        TargetMark.Hit(canvas, _view.OnScreen(target + new Vector3(19, 31, 0)), 41, critical: false);
        var ko = _ships[4].Top(_view);
        canvas.Speech(Areas.At(ko.X + 66, ko.Y + 18, 102, 78), new(ko.X + 48, ko.Y + 132), icon: "face-5");
        ScorePlates.Pointer(canvas, _view.OnScreen(_stronghold), 1, Team.Own);

        ScorePlates.Stronghold(canvas, own: 64, foes: 38, 1, Team.Own, Team.Own);
        ScorePlates.Advice(canvas, "Your team holds it");
        BattleNews.Corner(canvas);
        BattleNews.Said(canvas, "Captain Ko", face: "face-5", foe: true);
        BattleNews.Sunk(canvas, 3, 2);
        BattleNews.Feed(canvas, 114, ("Mira", "torpedo", "Brine", Team.Own), ("Captain Ko", "flame", "Wren", Team.Enemy));
        BattleNews.Damage(canvas, ("crossbow", 738), ("main-gun", 402));

        Helms.Wheel(canvas, new(204, 876), 138, -32, -38);
        BattleButtons.Draw(canvas, new(432, 990), 54, "anchor");
        OwnBar.Draw(canvas, 0.86f, 0.86f);
        OwnBar.Helps(canvas, ("ship-skill-14", ""), ("bond-skill-10", "1"));
        BattleButtons.Draw(canvas, BattleButtons.Fire, 120, "main-gun", 0.6f, "4", main: true);
        BattleButtons.Hot(canvas, BattleButtons.AroundFire(266), 66, "crossbow", 0.7f);
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(312), 66, "boost");
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(358), 72, "captain-skill-1", cover: Cover.Sealed);
    }
}
