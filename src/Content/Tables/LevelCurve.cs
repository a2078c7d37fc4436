using System.Globalization;
using System.Text.Json;

namespace Content;

/// <summary>
/// The points that matter of a value that changes with level, grade or number: <c>{ "1": 4000, "200": 11960 }</c>.
/// Figures run in straight lines between them and stay level outside; a text holds until the next point.
/// </summary>
sealed class LevelCurve(JsonElement points)
{
    readonly (double At, JsonElement Value)[] _points =
        [.. points.EnumerateObject().Select(point => (double.Parse(point.Name, CultureInfo.InvariantCulture), point.Value)).OrderBy(point => point.Item1)];

    public int Last => (int)_points[^1].At;

    public string TextAt(double at) => _points[Math.Max(0, Array.FindLastIndex(_points, point => point.At <= at))].Value.GetString()!;

    public double NumberAt(double at)
    {
        int next = Array.FindIndex(_points, point => at <= point.At);
        if (next == 0) return _points[0].Value.GetDouble();
        if (next < 0) return _points[^1].Value.GetDouble();
        var (x0, y0) = (_points[next - 1].At, _points[next - 1].Value.GetDouble());
        var (x1, y1) = (_points[next].At, _points[next].Value.GetDouble());
        return y0 + (y1 - y0) * (at - x0) / (x1 - x0);
    }
}
