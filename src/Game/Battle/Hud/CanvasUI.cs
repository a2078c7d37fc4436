namespace Korvane;

/// <summary>Turns lengths and points of the battle's screen from pixels into canvas units and back.</summary>
public sealed class CanvasUI : Component, ISingle<CanvasUI>
{
    public static CanvasUI? Ins => ISingle<CanvasUI>.Ins;

    public float UIWidth => Canvas.Reference.X;

    public Vector2 Screen2UIPoint(Vector2 point) => point / Canvas.Factor;
    public float UI2ScreenWidth(float width) => width * Canvas.Factor;

    Canvas Canvas => Get<Canvas>();
}
