namespace Packer;

/// <summary>Things before a camera, as the eye and as the sun see them.</summary>
sealed class Exposure
{
    readonly Vertex[] _corners;
    readonly int[] _triangles;
    readonly Vector3[] _seen, _lit;
    readonly DepthFilm _film, _shadow;

    /// <param name="seen">Where each corner lies on the film.</param>
    /// <param name="lit">The same on the shadow's.</param>
    public Exposure(Vertex[] corners, int[] triangles, Vector3[] seen, DepthFilm film, Vector3[] lit, DepthFilm shadow)
    {
        (_corners, _triangles, _seen, _film, _lit, _shadow) = (corners, triangles, seen, film, lit, shadow);
        film.Expose(seen, triangles, onlyFronts: true);
        shadow.Expose(lit, triangles, onlyFronts: false);
    }

    /// <summary>What a point of the film shows; null for nothing.</summary>
    public Spot? At(int x, int y)
    {
        if (_film[x, y] is not (>= 0 and var first)) return null;
        int a = _triangles[first], b = _triangles[first + 1], c = _triangles[first + 2];
        var shares = DepthFilm.Shares(_seen[a], _seen[b], _seen[c], x + 0.5f, y + 0.5f);
        ref readonly Vertex va = ref _corners[a], vb = ref _corners[b], vc = ref _corners[c];
        return new(
            va.Position * shares.X + vb.Position * shares.Y + vc.Position * shares.Z,
            Vector3.Normalize(va.Normal * shares.X + vb.Normal * shares.Y + vc.Normal * shares.Z),
            Paint(va) * shares.X + Paint(vb) * shares.Y + Paint(vc) * shares.Z,
            Finish(va) * shares.X + Finish(vb) * shares.Y + Finish(vc) * shares.Z,
            InSun(_lit[a] * shares.X + _lit[b] * shares.Y + _lit[c] * shares.Z));
    }

    /// <summary>How much of the sun reaches a point of the shadow's film: the mean of its surroundings makes a soft edge.</summary>
    public float InSun(Vector3 at)
    {
        const float lift = 9;
        float sum = 0;
        for (int y = -1; y <= 1; y++)
            for (int x = -1; x <= 1; x++)
                if (_shadow.Depth((int)at.X + x * 2, (int)at.Y + y * 2) > at.Z - lift) sum++;
        return sum / 9;
    }

    static Vector4 Paint(in Vertex corner) => new(corner.Color.R, corner.Color.G, corner.Color.B, corner.Open);

    static Vector4 Finish(in Vertex corner) => new(corner.Finish.Gloss, corner.Finish.Glow, corner.Finish.Flutter, corner.Finish.Sheer);
}

/// <param name="Paint">As it was mixed, and how much of the sky it sees.</param>
/// <param name="Finish">Gloss, glow, flutter, sheer.</param>
/// <param name="Sunny">0 in the shadow of something, 1 in the sun.</param>
readonly record struct Spot(Vector3 Place, Vector3 Normal, Vector4 Paint, Vector4 Finish, float Sunny);
