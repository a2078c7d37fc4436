namespace Art;

/// <summary>Before the battle: another captain for the chosen ship.</summary>
public sealed class ScreenBattleReadyCaptains : IPicture
{
    public Scene Compose() => ScreenBattleReady.WithCaptains();
}
