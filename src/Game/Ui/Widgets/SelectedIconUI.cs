namespace Korvane;

/// <summary>Marks what is chosen: two icons beside it swing apart and back.</summary>
public sealed class SelectedIconUI : Component
{
    const float Swing = 15, SwingTime = 0.5f;

    float _icon1PosX, _icon2PosX;

    /// <summary>On the left and on the right.</summary>
    public required Node Icon1 { get; init; }
    public required Node Icon2 { get; init; }

    protected override void OnCreated() => (_icon1PosX, _icon2PosX) = (Icon1.AnchoredX, Icon2.AnchoredX);

    protected override void OnShown()
    {
        Start(Icon1, _icon1PosX, -Swing);
        Start(Icon2, _icon2PosX, Swing);
    }

    protected override void OnHidden()
    {
        Icon1.StopTweens();
        Icon2.StopTweens();
    }

    static void Start(Node icon, float rest, float way)
    {
        icon.AnchoredX = rest;
        icon.SlideXTo(rest + way, SwingTime).Eased(Ease.Linear).Looping(Loop.PingPong);
    }
}
