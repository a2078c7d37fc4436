namespace Korvane;

/// <summary>The tiller: its foot lies on the screen's lower edge, and an arrow tells which way she turns.</summary>
public sealed class HelmUI : Helm
{
    public required Node Lever { get; init; }
    public required Image Left { get; init; }
    public required Image Right { get; init; }

    protected override float MaxAngle => 50;
    protected override Vector2 Pivot => new(Lever.Position.X, 0);

    protected override void ShowTurn(float angle)
    {
        Lever.StopTweens();     // it may still swing back from the last turn
        Lever.Roll = -angle;
        if (ShipDirectLine.Ins is { } line) line.Direct = angle < 0 ? -1 : 1;
        var (shown, hidden) = angle < 0 ? (Left, Right) : (Right, Left);
        hidden.Node.Active = false;
        if (shown.Node.Active) return;
        shown.Node.Active = true;
        shown.Alpha = 0;
        _ = shown.FadeTo(1, 0.3f);
    }

    protected override void OnLetGo()
    {
        Left.Node.Active = Right.Node.Active = false;
        if (ShipDirectLine.Ins is { } line) line.Direct = 0;
        _ = Lever.RollBy(-Lever.Roll, 0.2f);
    }
}
