using System.Numerics;

namespace Art;

/// <summary>Round crowns: big for a leafy tree, low for undergrowth.</summary>
public static class Bush
{
    public static Shape Tree(int seed) => Shape.Lathe(6, new(1.1f, -1), new(0.7f, 5)).Paint(Palette.WoodDark) + Crown(seed).Move(0, 6.2f, 0);

    public static Shape Low(int seed) => Crown(seed).Scale(0.62f, 0.5f, 0.62f).Move(0, 0.8f, 0);

    static Shape Crown(int seed)
    {
        var green = Palette.Confirm.Mix(Palette.SeaMiddle, 0.2f + 0.3f * Noise.At(seed, 9));
        (Vector3 At, float Size)[] balls = [(new(0, 0.6f, 0), 3.3f), (new(2.3f, -0.5f, 0.6f), 2.2f), (new(-1.7f, -0.3f, 1.7f), 2.3f), (new(-1, -0.2f, -2.1f), 2)];
        return Shape.Join(balls.Select(b => Shape.Ball(b.Size, 8).Scale(1, 0.86f, 1).Move(b.At))).Turn(y: seed * 47).Paint(green.Darker(0.3f), green.Lighter(0.2f));
    }
}
