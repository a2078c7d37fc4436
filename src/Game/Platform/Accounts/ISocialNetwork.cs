namespace Korvane;

/// <summary>A social network: what <see cref="FaceBookPlugin"/> needs of it.</summary>
public interface ISocialNetwork
{
    /// <summary>The account's mail or number there; empty if that fails.</summary>
    Routine<string> SignIn();

    /// <summary>The player has come into the game. He has agreed to its terms by then, so he may be counted.</summary>
    void Activated();

    void Bought(string productId, string currency, decimal price);
}
