using static Engine.Place;

namespace Korvane;

/// <summary>Darkens the screen's edges for a moment when the player's ship is hit. Whom he fights stays in the light.</summary>
public sealed class BeHitUI : Component
{
    const float Deep = 300, Tallest = 1500;

    public static Node Build() => new("BeHitUI", Fill)
    {
        new Group { TakesTouches = false }, new BeHitUI(),
        Edge(Row(Deep).At(0, -Deep / 2)),
        Edge(Row(Deep).On(Bottom).At(0, Deep / 2), turned: 180),
        Edge(Box(Tallest, Deep).On(Left).At(Deep / 2, 0), turned: 90),
        Edge(Box(Tallest, Deep).On(Right).At(-Deep / 2, 0), turned: -90),
    };

    protected override void OnShown()
    {
        var dark = Get<Group>();
        dark.Alpha = 0.9f;
        _ = dark.FadeTo(0, 0.5f);
        Run(HideSoon());
    }

    async Routine HideSoon()
    {
        await Wait.Seconds(2);
        Node.Active = false;
    }

    /// <param name="turned">Degrees from the upper edge, counter-clockwise.</param>
    static Node Edge(Place place, float turned = 0)
    {
        var edge = new Node("Edge", place.Around(Middle)) { new Image("Skin/DepthTop") };
        edge.Roll = turned;
        return edge;
    }
}
