namespace Korvane;

/// <summary>Services outside the game may fail, and may never answer. Whoever asks them this way always hears something.</summary>
static class Outside
{
    /// <summary>Seconds. Signing in, paying and watching a video all fit into them.</summary>
    const float Patience = 300;

    /// <param name="otherwise">The answer if none comes.</param>
    public static async Routine<T> Ask<T>(Routine<T> question, T otherwise)
    {
        var patience = Pause();
        try
        {
            patience.GetAwaiter();      // starts it
            question.GetAwaiter();
            await Wait.Until(() => !question.IsRunning || !patience.IsRunning);
            if (!question.IsRunning) return await question;
            Log.Warn("A service outside the game does not answer.");
        }
        catch (Exception e) when (e is not RoutineStopped)
        {
            Log.Warn($"A service outside the game has failed: {e.GetType().Name}");     // its words may hold what signs the player in
        }
        finally
        {
            question.Stop();
            patience.Stop();
        }
        return otherwise;
    }

    /// <summary>Nobody waits for what it does.</summary>
    public static void Tell(Action tell)
    {
        try
        {
            tell();
        }
        catch (Exception e)
        {
            Log.Warn($"A service outside the game has failed: {e.GetType().Name}");
        }
    }

    static async Routine Pause() => await Wait.RealSeconds(Patience);
}
