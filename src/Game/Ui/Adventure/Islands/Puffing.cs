namespace Korvane;

/// <summary>Lets the effect below it happen again and again.</summary>
sealed class Puffing : Component
{
    /// <summary>Seconds from one to the next.</summary>
    public required float Every { get; init; }

    protected override void OnShown() => Run(Puff());

    async Routine Puff()
    {
        var effect = Node.Get("Puff").Get<Effect>();
        while (true)
        {
            await Wait.Seconds(Every);
            effect.Play();
        }
    }
}
