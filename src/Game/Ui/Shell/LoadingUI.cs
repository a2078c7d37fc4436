using static Engine.Place;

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

    /// <summary>Over everything; hidden as yet.</summary>
    public static LoadingUI Build()
    {
        var wheel = new Node("Img", Box(124, 124)) { new Image("Icon/helm"), Widgets.Picture("Arc", Box(168, 168), "Skin/Waiting") };
        var loading = new LoadingUI { Img = wheel, Bg = new Node("Bg", Box(168, 168)) { new Image("Skin/Shade"), wheel } };
        var cover = new Node("Loading", Fill) { new Image { Alpha = 0, TakesTouches = true }, loading, loading.Bg };
        cover.Active = false;
        return loading;
    }

    protected override void OnShown()
    {
        _since = Time.Real;
        Img.Roll = 0;
        Bg.Active = false;
        Input.BeginWait();
    }

    protected override void OnHidden() => Input.EndWait();

    protected override void OnFrame()
    {
        Bg.Active = Time.Real - _since >= Patience;
        if (Bg.Active) Img.Roll -= DegreesPerSecond * Time.RealDelta;
    }
}
