using System.Numerics;

namespace Art;

/// <summary>Lamps on the water: for each a column of short strokes that runs towards the eye. The waves break it by themselves.</summary>
public static class Glimmer
{
    public static Model Of(IEnumerable<Vector3> lamps, Vector3 eye) => Of(lamps, _ => eye);

    /// <param name="watcher">From where a lamp is looked at.</param>
    /// <param name="reach">The light lies no farther from its lamp: near it, it also looks right to an eye that has moved on.</param>
    public static Model Of(IEnumerable<Vector3> lamps, Func<Vector3, Vector3> watcher, float reach = 1000) => new("glimmer", Shape.Join(lamps.SelectMany((lamp, i) =>
    {
        var eye = watcher(lamp);
        // Where a mirror would show the lamp.
        var way = (eye - lamp) with { Y = 0 };
        var towards = Vector3.Normalize(way);
        var middle = lamp with { Y = 0 } + towards * Math.Min(reach, way.Length() * lamp.Y / (lamp.Y + eye.Y));
        float across = float.RadiansToDegrees(MathF.Atan2(-towards.X, -towards.Z));
        return Enumerable.Range(0, 9).Select(stroke =>
        {
            float along = (stroke - 4) * 3.4f + Noise.At(i, stroke, 1) * 2, fade = 1 - MathF.Abs(stroke - 4) / 5.5f;
            float wide = (1 + 2.4f * Noise.At(i, stroke, 2)) * (0.5f + 0.7f * fade);
            return Stroke(wide, 0.62f).Turn(y: across).Move(middle + towards * along + new Vector3(1.6f * Noise.At(i, stroke, 3) - 0.8f, 0.3f, 0))
                .Paint(Palette.Warn.Mix(Palette.Gold, fade)).Finish(new Finish(Glow: 0.3f + 0.55f * fade));
        });
    })));

    static Shape Stroke(float wide, float deep) => Shape.Grid(2, 1, (column, row) => new((column - 1) * wide, 0, column == 1 ? (row - 0.5f) * deep : 0));
}
