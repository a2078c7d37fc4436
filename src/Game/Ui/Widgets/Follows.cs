namespace Korvane;

/// <summary>A screen or dialog that shows the player's data: <see cref="Widgets"/> gives it a <see cref="Follows"/>.</summary>
public interface IDraws
{
    void Draw();
}

/// <summary>
/// Draws something of the player's data when it appears and whenever an answer or a push has changed the data, before the picture is
/// drawn. So the drawing may come often, and gives the same picture each time.
/// </summary>
public sealed class Follows(Action draw) : Component
{
    int _drawn = -1;
    double _drawnAt;

    /// <summary>Draws again after so many seconds, for what changes with the time alone. Without it only when the data does.</summary>
    public float Interval { get; init; } = float.PositiveInfinity;

    protected override void OnShown() => _drawn = -1;

    protected override void OnLateFrame()
    {
        if (_drawn == GameData.Revision && Time.Now - _drawnAt < Interval) return;
        (_drawn, _drawnAt) = (GameData.Revision, Time.Now);
        draw();
    }
}
