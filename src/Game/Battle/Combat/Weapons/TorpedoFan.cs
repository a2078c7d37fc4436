namespace Korvane;

/// <summary>How the torpedoes of a volley spread: the middle one first, then pairs to starboard and port.</summary>
public static class TorpedoFan
{
    /// <summary>Places in the fan, counted from its middle: 0, 1, -1, 2… or, for an even number, 0.5, -0.5, 1.5…</summary>
    public static IEnumerable<float> Places(float count)
    {
        float place = count % 2 == 0 ? 0.5f : 0;
        for (int i = 0; i < count; i++)
        {
            yield return place;
            place = place > 0 ? -place : 1 - place;
        }
    }
}
