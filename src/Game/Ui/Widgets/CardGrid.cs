namespace Korvane;

/// <summary>Cards in the rows of a scrolling list: they come in one after the other. While a guide points at one of them, the list stands still.</summary>
public sealed class CardGrid : Component
{
    const float Between = 0.08f, Coming = 0.3f, Small = 0.6f;

    Node? _guided;

    ScrollView Scroll => Node.FindAbove<ScrollView>()!;

    /// <param name="guided">The card that a guide leads to, or -1.</param>
    public void Come(int guided)
    {
        Get<Stack>().Arrange();
        for (int i = 0; i < Node.Children.Length; i++)
        {
            var card = Node.Children[i];
            card.Get<Group>().Alpha = 0;
            _ = card.Get<Group>().FadeTo(1, Coming).After(i * Between);
            if (guided >= 0 && i >= guided) continue;       // what the guide points at keeps its place
            card.Scale = Small;
            _ = card.ScaleTo(1, Coming).After(i * Between);
        }
        if (guided >= 0) Run(PointAt(Node.Children[guided]));
    }

    protected override void OnFrame()
    {
        if (_guided == null) return;
        Scroll.CanDrag = Guide4MainMgr.Ins?.Target != _guided;
        if (Scroll.CanDrag) _guided = null;
    }

    async Routine PointAt(Node card)
    {
        Scroll.Offset = card.Height / 2 - card.AnchoredY - Scroll.Node.Height / 2;
        await Wait.Frame;
        Guide4MainMgr.Ins?.NextStep(card, 1);
        _guided = card;
    }
}
