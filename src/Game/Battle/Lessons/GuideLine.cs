namespace Korvane;

/// <summary>Arrows on the water that run from the player's ship to a place.</summary>
public sealed class GuideLine : Component
{
    const float Speed = 12, Width = 16, BeforeBow = 32;

    readonly SeaMark _arrows = new(Pattern.Arrows) { Color = Palette.Confirm.Lighter(0.4f) };

    public Vector3 To { get; set; }

    public static GuideLine Build()
    {
        var line = new GuideLine();
        var node = new Node("MoveLine") { line, line._arrows };
        node.Active = false;
        return line;
    }

    protected override void OnLateFrame()
    {
        var from = PVPMgr.Ins.MyShipControl.Node.Position;
        float length = Vector3.Distance(from, To) - BeforeBow;
        _arrows.Enabled = length > Width;
        if (!_arrows.Enabled) return;
        Node.Position = Vector3.Lerp(from, To, (BeforeBow + length / 2) / (BeforeBow + length));
        Node.Heading = Angles.Heading(To - from);
        _arrows.Size = new(Width, length);
        _arrows.Offset += Speed * Time.Delta;
    }
}
