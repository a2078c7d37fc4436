using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Caught by a whaler's shell: the ship lies in ice, and so does all that steers and fires. The number melts away.</summary>
public sealed class ScreenBattleFrozen : IPicture
{
    readonly View _view = new(new(14, 62, -150), new(14, 0, 122), Angle: 40);

    readonly Combatant[] _ships =
    [
        new(Mate.Own, new Actor(new Falcon().Make()) { At = new(0, 0, 2), Heading = 24 }, Team.Own, 0.48f),
        Combatant.Of(Mate.Foes[0], 108, 150, 232, 0.7f), Combatant.Of(Mate.Team[1], -112, 130, 40, 0.55f), Combatant.Of(Mate.Foes[3], 30, 290, 150, 0.6f),
    ];

    readonly WhiteMarket _map = new();

    public Scene Compose()
    {
        var land = _map.Land.Where(island => island.At.Z > -60).ToArray();       // the fight is in open water before it
        foreach (var island in land) island.At += new Vector3(20, 0, 460);
        return new()
        {
            View = _view,
            Weather = _map.Weather with { Sight = 1700 },
            Actors = [.. _ships.Select(s => s.Ship), .. land, new(new IceBlock().Make()) { At = new(0, 0, 2), Heading = 24 }],
            Overlay = Draw,
        };
    }

    void Draw(SKCanvas canvas)
    {
        foreach (var ship in _ships.Skip(1)) ship.DrawLabel(canvas, _view);
        ScorePlates.Kills(canvas);
        BattleNews.Corner(canvas);
        BattleNews.Feed(canvas, 48, ("Mira", "torpedo", "Brine", Team.Own));

        Helms.Tiller(canvas, 228, 0, frozen: true);
        BattleButtons.Draw(canvas, new(492, 990), 54, "anchor", cover: Cover.Frozen);
        OwnBar.Draw(canvas, 0.48f, 0.6f);
        OwnBar.Helps(canvas, ("ship-skill-5", ""), ("bond-skill-1", "2"));
        BattleButtons.Draw(canvas, BattleButtons.Fire, 120, "main-gun", cover: Cover.Frozen);
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(266), 66, "torpedo", cover: Cover.Frozen);
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(312), 66, "boost", cover: Cover.Frozen);
        BattleButtons.Draw(canvas, BattleButtons.AroundFire(358), 72, "captain-skill-1", cover: Cover.Frozen);

        SKPoint middle = new(1212, 624);
        canvas.Fill(Contour.Disc(middle, 108), Palette.DeepInk, grown: 12);
        canvas.Fade(Contour.Disc(middle, 108), Palette.SeaMiddle, Palette.SeaDeep);
        BattleButtons.Frost(canvas, middle, 108, 0.28f);
        canvas.Write("3", Areas.Around(middle, 80).Move(0, -4), Lettering.Heading.At(128), 0.5f);
    }
}
