using System.Numerics;

namespace Art;

/// <summary>All that a ship can carry, side by side.</summary>
public sealed class Weapons : IPicture
{
    public Scene Compose() => new()
    {
        View = View.Around(new(0, 2.6f, 0), heading: 180, pitch: 20, distance: 58, angle: 22),
        Studio = Palette.Sky.Mix(Palette.Foam, 0.4f),
        Actors =
        [
            Stand(Torpedo.Launcher("torpedo", Vector3.Zero, 0, 2), -14), Stand(Mortar.Mount("mortar", Vector3.Zero, Palette.Warn), -5.5f),
            Stand(Crossbow.Mount("crossbow", Vector3.Zero, Palette.Wood), 5), Stand(Gun.Turret("gun", Vector3.Zero, Palette.Ink), 15),
        ],
    };

    static Actor Stand(Model weapon, float x) => new(new Model("stand") { weapon }.Shaded()) { At = new(x, 0, 0), Heading = 32, Floats = false };
}
