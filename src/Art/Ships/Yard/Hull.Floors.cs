namespace Art;

partial class Hull
{
    /// <summary>All decks from the stern to the bow, with a wall wherever the next one lies higher or lower.</summary>
    public Shape Floors(Color boards, Color walls, params (float To, float Height)[] decks)
    {
        var made = new List<Shape>();
        var (from, before) = (0f, decks[0].Height);
        foreach (var (to, height) in decks)
        {
            made.Add(Deck(from, to, height, boards));
            if (height != before) made.Add(Bulkhead(from, Math.Min(height, before) - 0.2f, Math.Max(height, before), walls, facesBow: before > height));
            (from, before) = (to, height);
        }
        return Shape.Join(made);
    }
}
