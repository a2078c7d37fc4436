namespace Korvane;

/// <summary>The player's account at the social network. Where there is no way to it, the sign-in fails.</summary>
public static class FaceBookPlugin
{
    /// <summary>Signs in there, and gives the account's mail or number. A platform that has the service sets it.</summary>
    public static Func<Routine<string>>? Service { get; set; }

    /// <summary>Empty if nobody signed in.</summary>
    public static async Routine<string> Login() => Service == null ? "" : await Outside.Ask(Service(), "");
}
