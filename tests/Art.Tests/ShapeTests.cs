using System.Numerics;

namespace Art.Tests;

public class ShapeTests
{
    /// <summary>Above the seabed, where the land ends, each edge belongs to a face on either side.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.5f)]
    [InlineData(3)]
    public void A_rock_seen_from_afar_has_no_holes(float detail)
    {
        var rock = new Island(Soil.Crag).Fang(38).Make().Shape.Simpler(detail);
        var at = Array.ConvertAll(rock.Triangles, corner => rock.Vertices[corner].Position);
        var edges = Enumerable.Range(0, at.Length).Select(i => (From: at[i], To: at[i % 3 == 2 ? i - 2 : i + 1])).ToHashSet();
        Assert.True(edges.Count > 300);
        Assert.Empty(edges.Where(edge => Math.Max(edge.From.Y, edge.To.Y) > 0 && !edges.Contains((edge.To, edge.From))));
    }
}
