namespace Art;

/// <summary>The few colours of icons, mixed from the palette: each icon takes one main, one second and at most one accent.</summary>
static class Tints
{
    public static readonly Color
        Steel = Palette.Iron.Mix(Palette.Sky, 0.45f), Silver = Palette.Quality[0].Mix(Palette.Foam, 0.45f), Dark = Palette.Iron.Mix(Palette.OwnSail, 0.2f),
        Cream = Palette.Parchment, Sand = Palette.ParchmentShade,
        Brass = Palette.Brass, Bronze = Palette.WoodLight.Mix(Palette.ActionLip, 0.4f), Wood = Palette.Wood.Mix(Palette.WoodLight, 0.45f),
        Red = Palette.EnemySail, Blue = Palette.OwnSail, Sky = Palette.Sky, Ice = Palette.Own.Mix(Palette.Foam, 0.35f), Sea = Palette.SeaBright,
        Green = Palette.Confirm, Leaf = Palette.Confirm.Mix(Palette.Gold, 0.25f), Violet = Palette.Quality[2].Mix(Palette.OwnSail, 0.4f),
        Orange = Palette.Action, Yellow = Palette.Gold, Skin = Palette.Horizon.Mix(Palette.Action, 0.36f).Mix(Palette.Warn, 0.1f), Ink = Palette.DeepInk;
}
