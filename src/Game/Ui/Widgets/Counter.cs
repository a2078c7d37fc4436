using static Engine.Place;

namespace Korvane;

/// <summary>A log that counts: figures roll behind its windows.</summary>
public sealed class Counter : Component
{
    const int Most = 6;
    const float Width = 54, Height = 75, Step = 57, Edge = 9;

    readonly (Node Window, Text Now, Text Next)[] _drums = [.. Enumerable.Range(0, Most).Select(Drum)];

    public Color Color
    {
        set
        {
            foreach (var (_, now, next) in _drums) now.Color = next.Color = value;
        }
    }

    /// <summary>Between two numbers it is still rolling.</summary>
    public float Value
    {
        get;
        set
        {
            field = value;
            int digits = Math.Max(1, (int)MathF.Floor(MathF.Log10(Math.Max(1, MathF.Ceiling(value)))) + 1);
            Node.Width = digits * Step + 2 * Edge - 3;
            float turned = value % 1;
            for (int i = 0, unit = 1; i < Most; i++, unit *= 10)
            {
                // From the right; a drum takes the next one along as it passes from 9 to 0.
                var (window, now, next) = _drums[i];
                window.Active = i < digits;
                window.AnchoredX = -Edge - i * Step;
                int digit = (int)value / unit % 10;
                (now.Content, next.Content) = ($"{digit}", $"{(digit + 1) % 10}");
                now.Node.Y = turned * Height;
                next.Node.Y = (turned - 1) * Height;
                if (digit != 9) turned = 0;
            }
        }
    }

    protected override void OnCreated()
    {
        foreach (var (window, _, _) in _drums) Node.Add(window);
    }

    static (Node, Text, Text) Drum(int index)
    {
        Text now = new(Lettering.Number.At(60)), next = new(Lettering.Number.At(60));
        return (new Node($"Drum{index + 1}", Box(Width, Height).On(Right))
        {
            new Image("Skin/Drum"), new Clip(), new Node("Now", Fill) { now }, new Node("Next", Fill) { next },
        }, now, next);
    }

    /// <summary>Its left end stays where it is put, however many figures it shows.</summary>
    public static Node Build(string name, float x, float y, out Counter counter)
    {
        counter = new Counter();
        return new Node(name, Box(270, 93).On(TopLeft).At(x, -y)) { new Image("Skin/DrumFrame"), counter };
    }
}
