namespace Korvane.Tests;

public class GameObjectPoolTests : MenuFixture
{
    public GameObjectPoolTests() => World.Templates.Add("Cannons/Test", () => new Node("Ball"));

    [Fact]
    public void Things_are_used_again_and_wait_hidden_until_they_are_placed()
    {
        Assert.False(GameObjectPool.HasKey("Cannons/Test"));
        var ball = GameObjectPool.GetObj("Cannons/Test", needWaitInit: true);
        Assert.False(ball.Active);
        ball.Active = true;
        GameObjectPool.RecycleObj(ball);
        GameObjectPool.RecycleObj(ball);
        Assert.False(ball.IsShown);

        Assert.Same(ball, GameObjectPool.GetObj("Cannons/Test"));
        Assert.True(ball.IsShown);
        Assert.NotSame(ball, GameObjectPool.GetObj("Cannons/Test"));
    }

    [Fact]
    public void It_keeps_51_of_a_kind_and_none_in_the_next_scene()
    {
        var balls = Enumerable.Range(0, 52).Select(_ => GameObjectPool.GetObj("Cannons/Test")).ToList();
        balls.ForEach(GameObjectPool.RecycleObj);
        World.Run(FrameTime);
        Assert.Equal(51, balls.Count(ball => ball.Exists()));

        World.Scenes.Load("menu1");
        World.Run(FrameTime);
        Assert.False(GameObjectPool.HasKey("Cannons/Test"));
    }
}
