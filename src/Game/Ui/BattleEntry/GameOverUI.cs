namespace Korvane;

/// <summary>Shows how a battle ended, and leads home.</summary>
public sealed class GameOverUI : Component
{
    public void GameOver(Msg.GameOver mgo) => World.Scenes.Load("to_menu");
}
