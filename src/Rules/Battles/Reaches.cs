using System.Reflection;
using System.Text.Json;

namespace Korvane;

/// <summary>How far things reach at sea, in metres: what is drawn is what counts.</summary>
/// <param name="MineBlast">A radius, as is the ring's.</param>
/// <param name="ShockWave">From side to side.</param>
/// <param name="EscortRing">Who is within it sails with her, or stops her.</param>
/// <param name="Note">For who reads the file.</param>
public sealed record Reaches(float MineBlast, float ShockWave, float EscortRing, string Note)
{
    public static Reaches Of { get; } = Load();

    static Reaches Load()
    {
        using var file = Assembly.GetExecutingAssembly().GetManifestResourceStream("reaches.json")!;
        return JsonSerializer.Deserialize<Reaches>(file, Handwriting.Form)!;
    }
}
