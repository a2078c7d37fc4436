using System.Numerics;

namespace Art;

/// <summary>A round fish that leaps out of the water, larger than life so that it is seen from the masthead. Looks to +z.</summary>
public sealed class Minnow : Toy
{
    public override Model Make()
    {
        Color back = Palette.Action.Mix(Palette.Warn, 0.35f);
        var body = Shape.Ball(1, 12).Scale(1.5f, 2.3f, 4.4f).Paint(Palette.Foam, back).Finish(Finish.Lacquer);
        Vector2[] fork = [new(0, -0.8f), new(3.2f, -3), new(2.3f, 0), new(3.2f, 3), new(0, 0.8f)];
        var tail = Shape.Plate(fork, 0.5f).Turn(y: 90).Move(0, 0, -3.7f).Paint(back.Darker(0.15f));
        var eye = Shape.Ball(0.6f, 8).Move(1, 0.7f, 2.9f).Paint(Palette.DeepInk);
        return new("minnow", Shape.Join(body, tail, eye.WithMirror()));
    }
}
