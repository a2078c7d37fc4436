namespace Desktop;

/// <summary>Finds what stands between a camera and what nothing may hide from it. The shader thins it out there.</summary>
sealed class Clearing
{
    /// <summary>Nothing thins out beyond so many times the width that is kept clear.</summary>
    const float Edge = 1.1f;

    /// <summary>What is nearer than this share of the way to the first thing is too near wherever it stands.</summary>
    const float Near = 0.6f;

    /// <summary>What covers more of the picture fades as a whole, down to so little: its size by its distance.</summary>
    const float Bulky = 0.3f, Least = 0.25f;

    readonly Vector4[] _kept = new Vector4[Camera.MostKept];

    /// <summary>Whether a thing stands in the way. It then goes to the shader with <see cref="Set"/>.</summary>
    /// <param name="bulk">As <see cref="Figure.Bulk"/>, in metres.</param>
    /// <param name="isSolid">It gives way to the first sight alone: a ship before another one stays what she is.</param>
    public bool Hides(in Lens lens, Node thing, Vector2 bulk, bool isSolid)
    {
        bool hides = false;
        for (int i = 0; i < _kept.Length; i++)
        {
            var kept = lens.Kept[i];
            bool isBefore = kept.Whole != null && (i == 0 || !isSolid) && IsBefore(lens.Eye, kept, thing.Position, bulk, near: i == 0 ? Near : 0) && !kept.Whole.Holds(thing);
            _kept[i] = isBefore ? new(kept.Middle, kept.Half) : default;
            hides |= isBefore;
        }
        return hides;
    }

    public void Set(GpuProgram program) => program.Set("kept", _kept);

    /// <summary>How much is left of an effect that covers so much.</summary>
    public static float Thinned(in Lens lens, Vector3 origin, Vector2 bulk) =>
        lens.Kept[0].Whole == null ? 1 : Math.Clamp(Bulky * Vector3.Distance(origin, lens.Eye) / bulk.Length(), Least, 1);

    static bool IsBefore(Vector3 eye, in Sight kept, Vector3 origin, Vector2 bulk, float near)
    {
        if (Vector3.Distance(origin, eye) < bulk.X + Vector3.Distance(kept.Middle, eye) * near) return true;
        Vector2 from = new(eye.X, eye.Z), at = new(origin.X, origin.Z), way = new Vector2(kept.Middle.X, kept.Middle.Z) - from;
        float share = Math.Clamp(Vector2.Dot(at - from, way) / way.LengthSquared(), 0, 1), width = kept.Half * Edge * share;
        return Vector2.Distance(at, from + way * share) < bulk.X + width && float.Lerp(eye.Y, kept.Middle.Y, share) - width < origin.Y + bulk.Y;
    }
}
