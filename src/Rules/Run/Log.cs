namespace Korvane;

/// <summary>
/// What the program tells its makers. Any thread may write; receivers are called on that thread.
/// Never write what signs a player in.
/// </summary>
public static class Log
{
    /// <summary>The text, where it comes from (empty for plain messages) and its kind.</summary>
    public static event Action<string, string, LogKind>? Received;

    public static void Info(string text) => Received?.Invoke(text, "", LogKind.Info);
    public static void Warn(string text) => Received?.Invoke(text, "", LogKind.Warning);

    public static void Error(Exception error) =>
        Received?.Invoke($"{error.GetType().Name}: {error.Message}", error.StackTrace ?? "", LogKind.Exception);
}
