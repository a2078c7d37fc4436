namespace Desktop;

/// <summary>An upright box, by two of its corners.</summary>
readonly record struct Box(Vector3 Low, Vector3 High)
{
    public static Box Around(Mesh[] pieces)
    {
        Vector3 low = new(float.PositiveInfinity), high = new(float.NegativeInfinity);
        foreach (var piece in pieces)
            foreach (var corner in piece.Corners) (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        return new(low, high);
    }

    /// <summary>How far a point is outside of it.</summary>
    public float Away(Vector3 point) => Vector3.Distance(point, Vector3.Min(Vector3.Max(point, Low), High));
}
