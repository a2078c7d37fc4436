namespace Art;

/// <summary>The crew comes from all coasts.</summary>
static class Complexions
{
    public static readonly Color
        Rose = Palette.Horizon.Mix(Palette.Warn, 0.16f),
        Sand = Palette.Horizon.Mix(Palette.ActionLip, 0.2f).Mix(Palette.Warn, 0.08f),
        Honey = Palette.WoodLight.Mix(Palette.Horizon, 0.38f).Mix(Palette.Warn, 0.06f),
        Copper = Palette.WoodLight.Mix(Palette.Wood, 0.45f).Mix(Palette.Warn, 0.06f),
        Umber = Palette.Wood.Mix(Palette.WoodDark, 0.45f).Mix(Palette.ActionLip, 0.1f),
        Ebony = Palette.WoodDark.Mix(Palette.Wood, 0.22f);
}
