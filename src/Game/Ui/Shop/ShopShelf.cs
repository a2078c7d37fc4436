using static Engine.Place;

namespace Korvane;

/// <summary>A board with goods of one kind and its name above. It takes as many as there are, in so many rows as they need.</summary>
sealed class ShopShelf : Component
{
    public const float Width = 1176, RowHeight = 258;
    const float Head = 54, Gap = 18, Board = 24;

    readonly List<ShelfCard> _cards = [];

    /// <summary>Cards and boards.</summary>
    readonly List<Node> _things = [];

    /// <summary>So many stand beside each other at most.</summary>
    public required int Lanes { get; init; }

    public ShelfCard this[int index] => _cards[index];

    /// <summary>Goods stay in their places while their number does.</summary>
    public void Fit(int count)
    {
        if (count == _cards.Count) return;
        foreach (var old in _things) old.Destroy();
        _things.Clear();
        _cards.Clear();
        int lanes = Math.Clamp(count, Lanes - 2, Lanes);
        float width = (Width + Gap) / lanes - Gap;
        for (int index = 0; index < count; index++)
        {
            int lane = index % lanes;
            float top = Head + index / lanes * (RowHeight + Gap);
            if (lane == 0)
            {
                var board = Widgets.Picture("Board", Spot(-24, top + RowHeight - 84, Width + 48, Board), "Skin/StallBoard");
                Put(board);
                board.ToBack();
            }
            var card = ShelfCard.Build(new(width, RowHeight));
            card.Anchored = new(lane * (width + Gap), -top);
            Put(card);
            _cards.Add(card.Get<ShelfCard>());
        }
        Node.Height = Head + (count + lanes - 1) / lanes * (RowHeight + Gap);
    }

    void Put(Node thing)
    {
        Node.Add(thing);
        _things.Add(thing);
    }

    /// <summary>With a heading, and behind it whatever manages the goods.</summary>
    /// <param name="about">At the right end of the heading.</param>
    public static Node Build(string name, string title, Component manager, ShopShelf shelf, Node? about = null)
    {
        var node = new Node(name, Box(Width, Head + RowHeight + Gap).On(Top))
        {
            shelf, manager,
            Widgets.Words("Title", Spot(0, 0, 700, 42), title, Lettering.Title.At(32), Align.Left),
        };
        if (about != null) node.Add(about);
        if (manager is IDraws drawing) node.Add(new Follows(drawing.Draw));
        return node;
    }

    /// <summary>How long the goods stay.</summary>
    public static Node Renewal()
    {
        var time = new Text(Lettering.Small) { Align = Align.Right };
        return new Node("Renewal", Spot(Width - 560, 0, 560, 42))
        {
            new RenewalTime { Line = time },
            new Node("Text", Fill) { time },
        };
    }
}
