namespace Engine;

/// <summary>The game's colours. New ones are mixed from these, so that all pictures belong together.</summary>
public static class Palette
{
    public static readonly Color
        SeaShallow = Color.Parse("#3FD0C9"), SeaBright = Color.Parse("#18A6B5"),
        SeaMiddle = Color.Parse("#0E6E8C"), SeaDeep = Color.Parse("#0B4766"),
        Foam = Color.Parse("#F2FFFB"), Sky = Color.Parse("#4FB4E8"), Horizon = Color.Parse("#FFE6BF"),

        WoodLight = Color.Parse("#D79A5B"), Wood = Color.Parse("#A5673A"), WoodDark = Color.Parse("#5A3523"),
        Brass = Color.Parse("#F0B94A"), Iron = Color.Parse("#3C4656"), Rope = Color.Parse("#D9C08F"),

        Ink = Color.Parse("#17294A"), DeepInk = Color.Parse("#0D1830"),
        Parchment = Color.Parse("#FFF3DA"), ParchmentShade = Color.Parse("#E9D3A6"),

        Action = Color.Parse("#FFA51F"), ActionLip = Color.Parse("#C76A0C"),
        Confirm = Color.Parse("#6BAC05"), Warn = Color.Parse("#FF5A3C"),

        Own = Color.Parse("#46D1FF"), Enemy = Color.Parse("#FF2C2C"),
        OwnSail = Color.Parse("#2C7FE0"), EnemySail = Color.Parse("#E2443B"),

        Gold = Color.Parse("#FFC93C"), Gem = Color.Parse("#39D7F2");

    /// <summary>Quality 1 to 4 stands at 0 to 3.</summary>
    public static readonly IReadOnlyList<Color> Quality =
        [Color.Parse("#81A9BA"), Color.Parse("#007EFF"), Color.Parse("#E363FF"), Color.Parse("#F59F2C")];

    public static Color Sail(Team team) => team == Team.Own ? OwnSail : EnemySail;
}
