namespace Korvane;

/// <summary>
/// Keys are fingers of their own on the controls, so that one can steer, aim with the mouse and fire at once,
/// and a control needs to know of no keyboard.
/// </summary>
public sealed class KeyControls : Component
{
    const int FirstPointer = 100, HelmPointer = 99;
    const float Rudder = 140;

    /// <summary>Keys that press a control where it lies, by its path in the control layer.</summary>
    static readonly (Key Key, string Control)[] Presses =
    [
        (Key.Space, "RightBottom/cannon"), (Key.F, "RightBottom/sub"), (Key.LeftShift, "RightBottom/speedUp"), (Key.E, "RightBottom/skill"),
    ];

    readonly Dictionary<int, Vector2> _held = [];

    public required ControlUI Controls { get; init; }

    protected override void OnFrame()
    {
        var keys = Input.Keys;
        Steer((keys.IsDown(Key.D) || keys.IsDown(Key.Right) ? 1 : 0) - (keys.IsDown(Key.A) || keys.IsDown(Key.Left) ? 1 : 0));
        for (int i = 0; i < Presses.Length; i++)
            Hold(FirstPointer + i, keys.IsDown(Presses[i].Key) ? Find(Presses[i].Control) : null);
        if (PVPMgr.Ins.MyShipControl is not { IsFreezing: false, ToPause: false } ship) return;

        if (keys.WentDown(Key.W) || keys.WentDown(Key.Up)) ship.Moving = true;
        if ((keys.WentDown(Key.S) || keys.WentDown(Key.Down)) && ship.Moving) Controls.LeftBottom.All<AnchorBtn>().First().OnClick(null!);
        if (keys.WentDown(Key.Tab)) Controls.Node.Parent!.Parent!.All<ViewRotateUI>().First().LookAtNext();
        for (var phrase = Key.D1; phrase <= Key.D8; phrase++)
            if (keys.WentDown(phrase)) Controls.Node.All<ChatUI>().FirstOrDefault()?.ChooseMessage(phrase - Key.D0);
    }

    /// <summary>A finger beside the helm, as far as the full rudder asks.</summary>
    void Steer(int side)
    {
        var helm = side == 0 || !Controls.LeftBottom.IsShown ? null : Controls.LeftBottom.All<Helm>().First().Node;
        float factor = helm?.FindAbove<Canvas>()!.Factor ?? 0;
        Hold(HelmPointer, helm == null ? null : Middle(helm) + new Vector2(side * Rudder * factor, 0));
    }

    void Hold(int pointer, Vector2? at)
    {
        bool isHeld = _held.TryGetValue(pointer, out var last);
        if (at is { } place)
        {
            if (!isHeld) Input.Press(pointer, place);
            else if (place != last) Input.Move(pointer, place);
            _held[pointer] = place;
        }
        else if (isHeld)
        {
            Input.Release(pointer, last);
            _held.Remove(pointer);
        }
    }

    Vector2? Find(string control) => Controls.Node.Find(control) is { IsShown: true } node ? Middle(node) : null;

    static Vector2 Middle(Node node)
    {
        var middle = node.ToWorld(new Vector3((new Vector2(0.5f) - node.Place.Pivot) * node.Size, 0));
        return new Vector2(middle.X, middle.Y);
    }
}
