namespace Korvane;

/// <summary>The seconds until the player's ship is back.</summary>
public sealed class RebirthUI : Component
{
    DateTimeOffset _rebirthTime;
    Number _shown;

    public required Text NumText { get; init; }

    public int Num
    {
        set => _rebirthTime = GameData.TimeIn(value);
    }

    protected override void OnLateFrame() => _shown.Write(NumText, GameData.GetNowTimeSpanSec(_rebirthTime));
}
