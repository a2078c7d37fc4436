namespace Art;

/// <summary>A card in the colours of a quality from 1 to 4. Its face looks to -z and is left to the game; the back shows a compass star.</summary>
public sealed class RewardCard : Toy
{
    public const float Wide = 3.2f, Tall = 4.6f;

    public int Quality { get; init; } = 1;

    public override Model Make()
    {
        var colour = Palette.Quality[Quality - 1];
        var board = Shape.Box(Wide, Tall, 0.14f, 0.05f).Paint(colour.Darker(0.25f), colour);
        var rim = Shape.Box(Wide + 0.16f, Tall + 0.16f, 0.08f, 0.03f).Paint(Palette.Gold).Finish(Finish.Metal);
        var face = Shape.Box(Wide - 0.4f, Tall - 0.4f, 0.05f, 0.02f).Move(0, 0, -0.07f).Paint(Palette.ParchmentShade, Palette.Parchment);
        var back = Shape.Plate(Star.Figure(1.1f), 0.08f, 0.02f).Move(0, 0, 0.08f).Paint(Palette.Gold.Lighter(0.2f)).Finish(Finish.Metal);
        return new Model("card", Shape.Join(board, rim, face, back)).Shaded();
    }
}
