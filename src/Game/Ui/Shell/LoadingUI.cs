namespace Korvane;

/// <summary>
/// Keeps all touches away while the player waits for the server. Only if that takes long does a helm turn.
/// </summary>
public sealed class LoadingUI : Component
{
    const float Patience = 1, DegreesPerSecond = 180;

    double _since;

    public required Node Bg { get; init; }
    public required Node Img { get; init; }

    protected override void OnShown()
    {
        _since = Time.Real;
        Img.Roll = 0;
        Bg.Active = false;
    }

    protected override void OnFrame()
    {
        Bg.Active = Time.Real - _since >= Patience;
        if (Bg.Active) Img.Roll -= DegreesPerSecond * Time.RealDelta;
    }
}
