namespace Korvane;

/// <summary>Strikes all around his ship. The player sees how far while he holds the button.</summary>
public abstract class RingCaptain : Captain
{
    Node? _sign;

    protected abstract float Radius { get; }

    public override void ButtonDown()
    {
        if (!SC.IsMine || SC.Die || _sign.Exists()) return;
        _sign = new Node("AOESign") { new SeaMark(Pattern.Ring) { Size = new(2 * Radius, 2 * Radius), Color = Palette.Gold } };
        SC.Node.Add(_sign);
    }

    public override void ButtonUp()
    {
        if (_sign.Exists()) _sign.Destroy();
        _sign = null;
    }

    protected override void OnLateFrame()
    {
        if (_sign.Exists() && (SC.Die || BattleInfo.Ins.GameOver)) ButtonUp();
    }
}
