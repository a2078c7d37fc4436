namespace Korvane;

/// <summary>A round piece of sea that is fought for: a line of light on the water and waves that rise from it, in the colour of whoever has it.</summary>
public sealed class GoalRing : Component
{
    const float WavesBuiltFor = 50;

    readonly SeaMark _line;
    readonly Effect _waves = new("Particles/AuraWave");

    public GoalRing(float radius)
    {
        R = radius;
        _line = new SeaMark(Pattern.Ring) { Size = new(2 * radius, 2 * radius) };
    }

    /// <summary>In metres.</summary>
    public float R { get; }

    public Color Color
    {
        set
        {
            _line.Color = value;
            _waves.Color = value;
        }
    }

    public static Color Idle => Palette.Foam;

    protected override void OnCreated()
    {
        if (App.IsBatchMode) return;
        float scale = R / WavesBuiltFor;
        Node.Add([new Node("Line") { _line }, new Node("Waves") { _waves }]);
        _waves.Node.LocalScale = new(scale, 1, scale);
    }
}
