namespace Korvane;

/// <summary>Hands a picture of the game on to others. Screens that have buttons hide them while it is taken.</summary>
public static class ShareMediator
{
    /// <summary>Takes the picture and offers it, with a few words, to the player's other programs. A client with a window sets it.</summary>
    public static Action<string>? Service { get; set; }

    public static event Action? OnShareBegin, OnShareEnd;

    public static async Routine ShareWithNative(string text)
    {
        OnShareBegin?.Invoke();
        try
        {
            await Wait.Frame;    // with it the buttons are gone
            Service?.Invoke(text);
            await Wait.Frame;
        }
        finally
        {
            OnShareEnd?.Invoke();
        }
    }
}
