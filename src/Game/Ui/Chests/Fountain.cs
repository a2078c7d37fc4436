namespace Korvane;

/// <summary>Coins and gems that fly out of a chest and fall back.</summary>
public sealed class Fountain : Component
{
    const float Gravity = 2300, Life = 1.5f;

    readonly List<(Node Node, Vector2 Speed, float Spin)> _flying = [];
    double _since;

    /// <summary>A burst of so many.</summary>
    public void Burst(int count)
    {
        Clear();
        _since = Time.Now;
        for (int i = 0; i < count; i++)
        {
            float size = GameRandom.Range(36f, 76f);
            var piece = new Node("Piece", Place.Box(size, size)) { new Image(i % 4 == 1 ? "Icon/gems" : "Icon/gold") };
            Node.Add(piece);
            _flying.Add((piece, new(GameRandom.Range(-900f, 900f), GameRandom.Range(900f, 1750f)), GameRandom.Range(-400f, 400f)));
        }
    }

    protected override void OnFrame()
    {
        if (_flying.Count == 0) return;
        float time = (float)(Time.Now - _since);
        if (time > Life)
        {
            Clear();
            return;
        }
        foreach (var (piece, speed, spin) in _flying)
        {
            piece.Anchored = speed * time - new Vector2(0, Gravity / 2 * time * time);
            piece.Roll = spin * time;
        }
    }

    protected override void OnHidden() => Clear();

    void Clear()
    {
        foreach (var (piece, _, _) in _flying) piece.Destroy();
        _flying.Clear();
    }
}
