namespace Korvane;

/// <summary>How somebody plays.</summary>
/// <param name="Hours">Of the day, when he comes.</param>
/// <param name="Battles">Each time.</param>
/// <param name="Luck">0 loses every battle, 1 wins as many as the servers mean him to.</param>
sealed record Habit(string Name, int[] Hours, int Battles, double Luck = 1)
{
    public static readonly Habit Casual = new("casual", [8, 20], 3), Luckless = new("luckless", [8, 20], 3, Luck: 0), Keen = new("keen", [8, 13, 18, 22], 5);
}
