namespace Korvane;

/// <summary>Grips chords one after the other and moves each finger as little as possible: that is what makes harmony flow.</summary>
internal sealed class ChordHand(int middle)
{
    int[]? _last;

    public Chord Grip(string name)
    {
        var parts = name.Split('/');
        var (root, kind) = Pitch.ReadTone(parts[0]);
        var steps = kind switch
        {
            "" => new[] { 0, 4, 7 },
            "m" => [0, 3, 7],
            "7" => [0, 4, 10],          // the fifth may go, the seventh may not
            "m7" => [0, 3, 10],
            "maj7" => [0, 4, 11],
            "sus4" => [0, 5, 7],
            "sus2" => [0, 2, 7],
            _ => throw new FormatException($"Unknown chord: {name}"),
        };
        var bass = parts.Length > 1 ? Pitch.ReadTone(parts[1]).Tone : root;
        _last = Positions([.. steps.Select(step => (root + step) % 12)]).MinBy(Way)!;
        return new(Near(bass, 31), _last);
    }

    /// <summary>Each tone of the chord may lie at the bottom.</summary>
    IEnumerable<int[]> Positions(int[] tones)
    {
        foreach (var lowest in tones)
            for (var start = Near(lowest, middle - 12); start < middle + 5; start += 12)
                yield return [.. tones.Select(tone => start + ((tone - lowest) % 12 + 12) % 12).Order()];
    }

    int Way(int[] grip) => _last is null
        ? Math.Abs(grip[1] - middle)
        : grip.Zip(_last, (now, before) => Math.Abs(now - before)).Sum() * 2 + Math.Abs(grip[1] - middle);

    /// <summary>The first of these tones at or above a pitch.</summary>
    static int Near(int tone, int from) => from + ((tone - from) % 12 + 12) % 12;
}
