namespace Korvane;

/// <summary>What a chest's row says in numbers.</summary>
public static class ChestRows
{
    const int Captains = 2;

    extension(Config.chest.Types.Record chest)
    {
        /// <summary>Pieces of captains lie in it, not of ships.</summary>
        public bool IsForCaptains => chest.Type == Captains;
    }
}
