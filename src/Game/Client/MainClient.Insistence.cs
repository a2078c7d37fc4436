namespace Korvane;

/// <summary>Questions that must be answered, such as how a battle ended.</summary>
public sealed partial class MainClient
{
    /// <summary>
    /// Asks until there is an answer, also where the line is away already, or comes back to servers that were started anew. These may hear
    /// the question twice, and have to answer as the first time.
    /// </summary>
    internal async Routine<T> Insist<T>(Func<MainClient, Routine<T>> question)
    {
        while (true)
        {
            await Wait.Until(() => Connected && GameData.HasChannelLogin);
            var (hasAnswer, answer) = (false, default(T)!);
            var attempt = Play(Ask());
            try
            {
                await Wait.Until(() => !attempt.IsRunning);
            }
            finally
            {
                attempt.Stop();
            }
            if (hasAnswer) return answer;

            async Routine Ask() => (answer, hasAnswer) = (await question(this), true);
        }
    }
}
