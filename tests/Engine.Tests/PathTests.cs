namespace Engine.Tests;

public class PathTests
{
    /// <summary>400 m of sea about the origin with a bar of land across, open for 60 m at its eastern end.</summary>
    readonly Waters _sea = new(default, 400, [[new(-200, -20), new(140, -20), new(140, 20), new(-200, 20)]]);

    [Theory]
    [InlineData(0, 60, 40)]
    [InlineData(0, 0, -20)]
    [InlineData(190, 100, 10)]
    [InlineData(170, 0, 30)]
    public void The_chart_knows_how_far_the_shore_is(float x, float z, float room) => Assert.Equal(room, _sea.Room(new(x, z)), 0.5f);

    [Theory]
    [InlineData(0, -100, 0, -50, 15, "0 -50")]                  // straight
    [InlineData(0, -100, 0, 100, 15, "around")]
    [InlineData(0, -100, 0, -10, 15, "0 -30")]                  // into the land: to the shore before it
    [InlineData(0, -100, 0, 100, 40, "around")]                 // wider than the passage: it squeezes through
    public void A_way_leads_around_land(float x, float z, float toX, float toZ, float radius, string expected)
    {
        var way = new List<Vector2>();
        _sea.FindWay(new(x, z), new(toX, toZ), radius, way);

        if (expected != "around")
        {
            Assert.Equal(expected, $"{way[^1].X:0} {way[^1].Y:0}");
            return;
        }
        Assert.Equal(new Vector2(toX, toZ), way[^1]);
        var here = new Vector2(x, z);
        float length = 0;
        foreach (var corner in way)
        {
            Assert.True(_sea.IsClear(here, corner, 1), $"{here} to {corner} crosses land");
            length += Vector2.Distance(here, corner);
            here = corner;
        }
        Assert.InRange(length, 380, 430);       // hardly longer than the taut one
    }

    [Fact]
    public void An_agent_walks_its_way()
    {
        var world = new World();
        var agent = new PathAgent { Waters = _sea, Speed = 50, Radius = 15 };
        var node = new Node("Agent") { agent };
        node.Position = new(100, 3, -100);
        world.Root.Add(node);
        agent.GoTo(new(100, 0, 100));

        for (int i = 0; i < 60; i++) world.Run(0.1f);
        Assert.Equal(new Vector3(100, 3, 100), node.Position);
    }

    /// <summary>Behind the corner nobody would see it any more, and who steers straight after it would run into the land.</summary>
    [Fact]
    public void An_agent_waits_at_a_corner_for_who_follows_it()
    {
        var world = new World();
        var follower = new Node("Ship") { Position = new(100, 0, -100) };
        var agent = new PathAgent { Waters = _sea, Speed = 50, Radius = 15, Follower = follower };
        var node = new Node("Agent") { agent };
        node.Position = follower.Position;
        world.Root.Add([follower, node]);
        agent.GoTo(new(100, 0, 100));

        for (int i = 0; i < 60; i++) world.Run(0.1f);
        Assert.InRange(node.Position.Z, -60, 20);
        follower.Position = node.Position;
        for (int i = 0; i < 60; i++) world.Run(0.1f);
        Assert.True(node.Position.Z > 60);
    }

    [Theory]
    [InlineData(0, -25, 0, -1)]
    [InlineData(0, 25, 0, 1)]
    public void Off_shore_is_where_the_sea_is_widest(float x, float z, float toX, float toZ) =>
        Assert.Equal(1, Vector2.Dot(new(toX, toZ), _sea.OffShore(new(x, z), 60)), 0.1f);
}
