namespace Art;

/// <summary>A mason's wall that rises from the sea row by row, bent around whom it saves, and falls apart at its end. Its outside looks to +z.</summary>
public sealed class WallShield : Effect
{
    const int Rows = 5, Bricks = 8;

    public override Model Make()
    {
        var bricks = Enumerable.Range(0, Rows * Bricks).Select(i =>
        {
            int row = i / Bricks, column = i % Bricks;
            if (row == Rows - 1 && column % 2 == 1) return Shape.Empty;      // battlements
            float built = Over(0.05f * row, 0.1f + 0.05f * row), fallen = Over(0.82f + 0.02f * (Rows - row), 0.96f + 0.008f * (Rows - row));
            float angle = (column + 0.5f + (row % 2 == 0 ? 0 : 0.5f) - Bricks / 2f) * 9.4f, loose = 1 - built;
            var stone = Palette.ParchmentShade.Mix(row == 2 ? Palette.Sail(Team) : i * 7 % 5 < 2 ? Palette.WoodLight : Palette.Quality[0], row == 2 ? 0.85f : 0.35f);
            return Shape.Box(5.7f, 3.8f, 4, 0.4f).Turn(x: 60 * fallen, z: 12 * (Noise.At(i, 1) - 0.5f) * (0.3f + 4 * fallen))
                .Move(0, row * 4 + 1 - 24 * loose * loose - 26 * fallen * fallen, 36 + 5 * fallen)
                    .Turn(y: angle).Move(0, 0, -36).Paint(stone.Darker(0.12f), stone.Lighter(0.15f));
        });
        float boil = Shown(0.1f, 0.3f) * (1 - Over(0.3f, 0.6f)) + Over(0.84f, 0.92f) * (1 - Over(0.94f, 1));
        var foam = Enumerable.Range(0, 15).Select(i => Shape.Ball(2.6f * (0.35f + boil) * (0.6f + 0.6f * Noise.At(i, 4)), 8)
            .Scale(1, 0.6f, 1).Move(0, 0, 39).Turn(y: (i - 7) * 5.4f).Move(0, 0, -36).Paint(Palette.SeaShallow, Palette.Foam));
        return new Model("wall-shield", Shape.Join([.. bricks, .. foam]));
    }
}
