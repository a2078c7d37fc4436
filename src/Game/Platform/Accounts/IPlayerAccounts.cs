namespace Korvane;

/// <summary>A platform's game service: what <see cref="GooglePlugin"/> needs of it.</summary>
public interface IPlayerAccounts
{
    /// <summary>The account there; null if that fails.</summary>
    Routine<(string Id, string Name)?> SignIn();

    void SignOut();
}
