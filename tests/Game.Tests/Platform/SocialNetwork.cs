namespace Korvane.Tests;

/// <summary>A social network that answers as a test wants.</summary>
sealed class SocialNetwork(Func<Routine<string>> answer) : ISocialNetwork
{
    public Routine<string> SignIn() => answer();

    public void Activated() { }

    public void Bought(string productId, string currency, decimal price) { }
}
