namespace Korvane;

/// <summary>From where one looks at the chart or at one of its islands, and in which light.</summary>
/// <param name="Aside">From the island to the middle of the picture: its quests stand to the right of it.</param>
sealed record ChartView(Vector3 Aside, float Heading, float Pitch, float Distance, float Angle, Weather Weather)
{
    const int WishingRock = 6;

    static readonly Weather _day = Weather.Fair with
    {
        Sun = Vector3.Normalize(new(-0.8f, 0.5f, -0.35f)), SunLight = new(1.8f, 1.36f, 0.84f), Mood = new(1.15f, 1.1f, 1.04f), Sight = 3400, Swell = 0.5f,
    };

    static readonly ChartView _island = new(new(90, 14, 50), 0, 37, 400, 38, _day);

    /// <summary>Lanterns rise there in the evening.</summary>
    static readonly ChartView _evening = new(new(24, 40, 0), 8, 4, 176, 40, Weather.Of("WishingRock"));

    public static readonly ChartView Whole = new(default, 14, 45, 620, 40, _day);

    /// <summary>Where the ship lies, seen from the island, and her heading.</summary>
    public (Vector3 At, float Heading) Berth { get; } = Pitch < 10 ? (new(-78, 0, 70), 74) : (new(-104, 0, 6), 104);

    public static ChartView Of(int island) => island == WishingRock ? _evening : _island;

    /// <param name="share">0 for this view, 1 for the other.</param>
    public ChartView Towards(ChartView other, float share) => new(Vector3.Lerp(Aside, other.Aside, share), float.Lerp(Heading, other.Heading, share),
        float.Lerp(Pitch, other.Pitch, share), float.Lerp(Distance, other.Distance, share), float.Lerp(Angle, other.Angle, share), share < 0.5f ? Weather : other.Weather);
}
