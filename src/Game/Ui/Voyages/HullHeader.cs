using static Engine.Place;

namespace Korvane;

/// <summary>Over a fight against the game itself: what is left of all enemies, in pieces that one can shoot off.</summary>
static class HullHeader
{
    /// <param name="badge">Lies on the disc before it.</param>
    public static Node Build(Image left, Image lost, Text figure, Node badge)
    {
        var bar = Widgets.Bar("HP", Area(594, 42, 732, 54, Top), left, "Enemy", 10);
        bar.Add(new Node("Lost", Fill) { lost });
        bar.Get("Lost").ToBack();
        bar.Get("Track").ToBack();
        bar.Add([new Node("Text", Inset(72, 0, 72, 0)) { figure }, new Node("Badge", Box(102, 102).On(Left).Around(Middle).At(-6, 0)) { new Image("Skin/EnemyDisc"), badge }]);
        return bar;
    }
}
