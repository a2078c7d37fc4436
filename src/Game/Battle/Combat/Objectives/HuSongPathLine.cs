namespace Korvane;

/// <summary>The escort's way on the water: arrows that run along it, in the colour of whoever wants her home.</summary>
public sealed class HuSongPathLine : Component
{
    const int Pieces = 90;
    const float Above = 0.6f, ScrollSpeed = 9;      // metres, metres a second

    readonly Line _line = new() { Pattern = Pattern.Arrows, Width = 7 };

    public required HuSongPath Path { get; init; }

    protected override void OnStarted()
    {
        Enabled = !App.IsBatchMode;
        _line.Color = (HuSongPath.Side == Team.Own ? Palette.Own : Palette.Enemy) with { A = 0.75f };
        for (int i = 0; i <= Pieces; i++) _line.Points.Add(Path.GetPosition((float)i / Pieces));
        Node.Add(_line);
    }

    protected override void OnLateFrame()
    {
        _line.Offset += ScrollSpeed * Time.Delta;
        for (int i = 0; i <= Pieces; i++) _line.Points[i] = _line.Points[i] with { Y = World.Sea.Height(_line.Points[i]) + Above };
    }
}
