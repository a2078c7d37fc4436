namespace Desktop;

/// <summary>Finds what stands between a camera and what nothing may hide from it. The shader thins it out there.</summary>
sealed class Clearing
{
    /// <summary>Nothing thins out beyond so many times the width that is kept clear.</summary>
    const float Edge = 1.1f;

    /// <summary>What is nearer than this share of the way to the first thing is too near wherever it stands.</summary>
    const float Near = 0.4f;

    /// <summary>What covers more of the picture fades as a whole, down to so little: its size by its distance.</summary>
    const float Bulky = 0.3f, Least = 0.25f;

    readonly Vector4[] _kept = new Vector4[Camera.MostKept];

    /// <summary>Whether a thing stands in the way. It then goes to the shader with <see cref="Set"/>.</summary>
    /// <param name="box">Around it, in its own space.</param>
    /// <param name="isSolid">It gives way to the first sight alone: a ship before another one stays what she is.</param>
    public bool Hides(in Lens lens, Node thing, in Box box, in Matrix4x4 place, bool isSolid)
    {
        bool hides = false;
        for (int i = 0; i < _kept.Length; i++)
        {
            var kept = lens.Kept[i];
            bool isBefore = kept.Whole != null && (i == 0 || !isSolid) && IsBefore(lens.Eye, kept, box, place, near: i == 0 ? Near : 0) && !kept.Whole.Holds(thing);
            _kept[i] = isBefore ? new(kept.Middle, kept.Half) : default;
            hides |= isBefore;
        }
        return hides;
    }

    public void Set(GpuProgram program) => program.Set("kept", _kept);

    /// <summary>How much is left of an effect that covers so much.</summary>
    /// <param name="bulk">As <see cref="Figure.Bulk"/>, in metres.</param>
    public static float Thinned(in Lens lens, Vector3 origin, Vector2 bulk) =>
        lens.Kept[0].Whole == null ? 1 : Math.Clamp(Bulky * Vector3.Distance(origin, lens.Eye) / bulk.Length(), Least, 1);

    /// <param name="box">Around a thing, in its own space.</param>
    public static bool IsWithin(in Box box, in Matrix4x4 place, Vector3 eye) => Matrix4x4.Invert(place, out var inside) && box.Away(Vector3.Transform(eye, inside)) == 0;

    /// <summary>Whether a box reaches into what is to be clear: all that is near, and a cone that widens towards what is to be seen.</summary>
    static bool IsBefore(Vector3 eye, in Sight kept, in Box box, in Matrix4x4 place, float near)
    {
        const int steps = 12;
        if (!Matrix4x4.Invert(place, out var inside)) return false;
        Vector3 from = Vector3.Transform(eye, inside), way = Vector3.Transform(kept.Middle, inside) - from;
        float far = way.Length(), width = kept.Half * Edge * far / Vector3.Distance(kept.Middle, eye);
        if (box.Away(from) < far * near) return true;
        for (int i = 1; i <= steps; i++)
            if (box.Away(from + way * i / steps) < (width * i + far / 2) / steps) return true;
        return false;
    }
}
