namespace Korvane;

/// <summary>Tells a player who has turned to something else what waits for him in the game.</summary>
public static class LocalNotification
{
    /// <summary>Shows a title and a message outside the game. A platform that has a place for them sets it.</summary>
    public static Action<string, string>? Service { get; set; }

    public static void Show(string title, string message)
    {
        SoundMgr.Play("NewsSound");
        Service?.Invoke(title, message);
    }
}
