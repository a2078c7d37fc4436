using static Engine.Place;

namespace Korvane;

/// <summary>Shows where the screen was touched.</summary>
public sealed class TouchEffectMgr : MakesWay
{
    const float Dur = 2;

    Node? _effect;
    float _count;

    protected override void OnFrame()
    {
        if (Input.Touched is { } point) Show(point);
        if (_effect is not { Active: true }) return;
        _count += Time.Delta;
        if (_count >= Dur) _effect.Active = false;
    }

    protected override void MakeWay() => Node.Active = false;

    protected override void Return()
    {
        if (_effect != null) _effect.Active = false;
        Node.Active = true;
    }

    void Show(Vector2 point)
    {
        _count = 0;
        if (_effect == null)
        {
            _effect = ShipResources.TouchEffectIns()!;
            _effect.Active = false;
            Node.Add(_effect);
        }
        _effect.Active = false;
        _effect.ToFront();
        _effect.Position = Node.FindAbove<Canvas>()!.ToWorld(point);
        _effect.Active = true;
    }

    [Template("Scenes/TouchEffect")]
    static Node Effect()
    {
        var rings = Enumerable.Range(0, 3).Select(_ => new Image("Skin/Ripple")).ToArray();
        return new Node("TouchEffect", Box(120, 120))
        {
            new TouchEffect { Images = rings },
            rings.Select(ring => new Node("Ring", Fill) { ring }),
        };
    }
}
