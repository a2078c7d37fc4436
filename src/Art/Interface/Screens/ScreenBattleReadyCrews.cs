namespace Art;

/// <summary>Before the battle: another crew for the chosen ship.</summary>
public sealed class ScreenBattleReadyCrews : IPicture
{
    public Scene Compose() => ScreenBattleReady.Whole(crews: true);
}
