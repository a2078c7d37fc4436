namespace Art;

/// <summary>The colours in which most flags are dyed. A flag with a shade of its own names it itself.</summary>
static class FlagDyes
{
    public static readonly Color
        White = Color.Parse("#FFFFFF"), Silver = Color.Parse("#B9C3CB"), Black = Color.Parse("#000000"), Brown = Color.Parse("#8A5526"),
        Red = Color.Parse("#D52B1E"), Crimson = Color.Parse("#C00D31"), Maroon = Color.Parse("#8A1538"),
        Orange = Color.Parse("#FF7F1E"), Yellow = Color.Parse("#FFCD00"), Gold = Color.Parse("#E0A526"),
        Green = Color.Parse("#00843D"), Forest = Color.Parse("#005C3C"), Lime = Color.Parse("#2FAE3C"),
        Navy = Color.Parse("#012169"), Blue = Color.Parse("#0039A6"), Azure = Color.Parse("#0072CE"), Sky = Color.Parse("#6FB4E6"), Turquoise = Color.Parse("#00A3C7");
}
