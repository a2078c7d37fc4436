namespace Korvane;

/// <summary>How the figures of a battle are written.</summary>
static class BattleFigures
{
    public static string Thousands(int amount) => $"{amount / 1000}k";
    public static string Change(int amount) => amount > 0 ? $"+{amount}" : $"{amount}";
    public static string Score(float score) => score.ToString("f1", LanguagesTool.Culture);
}
