using static Engine.Place;

namespace Korvane;

/// <summary>How quickly the battle server answers. A press shows the milliseconds, another one hides them.</summary>
public sealed class WifiUI : Component, IClick
{
    const int Good = 80, SoSo = 120, Bad = 160;    // ms

    int _shown = -1;

    public required Image Icon { get; init; }
    public required Text DelayText { get; init; }

    public static Node Make(Place place)
    {
        var delay = new Text(Lettering.Small) { Align = Align.Left };
        var wifi = new WifiUI { Icon = new Image("Icon/signal-3"), DelayText = delay };
        var text = new Node("DelayText", Box(90, 36).On(Right).Around(Left).At(8, 0)) { delay };
        text.Active = false;
        return new Node("Wifi", place) { wifi, wifi.Icon, text };
    }

    public void OnClick(Pointer pointer) => DelayText.Node.Active = !DelayText.Node.Active;

    protected override void OnFrame()
    {
        int ping = NetState.Delay;
        if (ping == _shown) return;
        _shown = ping;
        Icon.Sprite = ping switch { > Bad => "Icon/signal-0", > SoSo => "Icon/signal-1", > Good => "Icon/signal-2", _ => "Icon/signal-3" };
        DelayText.Content = $"{ping}";
    }
}
