namespace Art;

/// <summary>How a model is taken for a picture, before nothing.</summary>
/// <param name="Name">Of the picture: "ship-5".</param>
/// <param name="Heading">0 looks at its stern, 180 at its bow.</param>
/// <param name="Side">The longer side of the picture, in pixels.</param>
public sealed record PhotoPose(string Name, float Heading, float Pitch = 8, int Side = 512)
{
    /// <summary>Shows so much around a part, in metres: equally large whatever somebody wears on his head.</summary>
    public (string Part, float Width, float Above, float Below)? Close { get; init; }

    /// <summary>A part that is not seen.</summary>
    public string? Without { get; init; }

    /// <summary>A part that is painted anew, and the path of the paint.</summary>
    public (Zone Part, string Material)? Dress { get; init; }
}
