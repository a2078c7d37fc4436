namespace Korvane;

/// <summary>A column of news: what is new comes below, and when something goes, the rest slides up.</summary>
public sealed class RollViewUI : Component
{
    public float UpSpeed { get; init; } = 100;

    /// <summary>Entries hang from the top. Shown or not, the column takes them.</summary>
    public void AddContent(Node entry)
    {
        float top = 0;
        foreach (var other in Node.Children) top = Math.Min(top, other.AnchoredY - other.Height);
        entry.Anchored = new Vector2(0, top);
        Node.Add(entry);
    }

    protected override void OnShown()
    {
        foreach (var old in Node.Children) old.Destroy();
    }

    protected override void OnFrame()
    {
        float top = 0;
        foreach (var entry in Node.Children)
        {
            if (entry.AnchoredY < top) entry.AnchoredY = Math.Min(top, entry.AnchoredY + UpSpeed * Time.Delta);
            top = entry.AnchoredY - entry.Height;
        }
    }
}
