namespace Korvane;

/// <summary>The place where a sound happens. Eight echoes that feed each other become a dense, even reverberation.</summary>
/// <param name="Size">1 is a hall: the distance between the first echoes.</param>
/// <param name="Seconds">Until silence.</param>
/// <param name="Bright">Walls swallow what is higher, more with each echo.</param>
/// <param name="Deep">What is lower does not come back: reverberating bass is mud.</param>
internal sealed record Reverb(float Size, float Seconds, float Bright, float Deep = 170)
{
    /// <summary>Open water: few walls, but islands and clouds that roll the thunder back.</summary>
    public static readonly Reverb Sea = new(1.7f, 1.9f, 900, 30);
    public static readonly Reverb Deck = new(0.7f, 0.5f, 3500);
    public static readonly Reverb Hall = new(1.2f, 2.1f, 4200);
    public static readonly Reverb Tavern = new(0.6f, 0.8f, 2600);

    static readonly float[] _echoes = [0.0297f, 0.0371f, 0.0411f, 0.0467f, 0.0533f, 0.0619f, 0.0713f, 0.0797f];

    /// <summary>What comes back from the walls. In a loop the room still rings from the end when the beginning sounds.</summary>
    public (float[] Left, float[] Right) Answer(float[] left, float[] right, bool loops)
    {
        var lines = Array.ConvertAll(_echoes, echo => new float[(int)(echo * Size * Recording.Rate)]);
        var losses = Array.ConvertAll(lines, line => MathF.Pow(10, -3f * line.Length / (Seconds * Recording.Rate)));
        var (places, dull) = (new int[lines.Length], new float[lines.Length]);
        var openness = 1 - MathF.Exp(-MathF.Tau * Bright / Recording.Rate);
        var answer = (Left: new float[left.Length], Right: new float[left.Length]);
        var (cleanLeft, cleanRight) = (new Filter(Deep), new Filter(Deep));
        var (softLeft, softRight) = (new Scatter(211, 337), new Scatter(229, 353));

        for (var i = loops ? -Math.Min(left.Length, (int)(Seconds * Recording.Rate)) : 0; i < left.Length; i++)
        {
            var from = i < 0 ? i + left.Length : i;
            var (inLeft, inRight) = (softLeft.Pass(left[from]), softRight.Pass(right[from]));
            var (sum, outLeft, outRight) = (0f, 0f, 0f);
            for (var n = 0; n < lines.Length; n++)
            {
                var echo = lines[n][places[n]] * losses[n];
                dull[n] += (echo - dull[n]) * openness + 1e-18f;
                sum += dull[n];
                var sign = (n & 2) == 0 ? 1 : -1;
                if ((n & 1) == 0) outLeft += sign * dull[n]; else outRight += sign * dull[n];
            }
            for (var n = 0; n < lines.Length; n++)
            {
                lines[n][places[n]] = dull[n] - sum / 4 + ((n & 1) == 0 ? inLeft : inRight);
                if (++places[n] == lines[n].Length) places[n] = 0;
            }
            var (backLeft, backRight) = (cleanLeft.High(outLeft * 0.5f), cleanRight.High(outRight * 0.5f));
            if (i >= 0) (answer.Left[i], answer.Right[i]) = (backLeft, backRight);
        }
        return answer;
    }
}
