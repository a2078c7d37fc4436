namespace Korvane;

/// <summary>Sends something over the water the way that he aims. The player sees that way while he does.</summary>
public abstract class PathCaptain : Captain
{
    Node? _path;

    public override bool ShowCircle => true;

    /// <summary>Of what he sends, in metres.</summary>
    protected abstract float Width { get; }

    public override void Lock(Vector3 position)
    {
        base.Lock(position);
        if (!SC.IsMine || SC.Die || App.IsBatchMode) return;
        float length = SC.CapRd!.Range;
        if (!_path.Exists())
        {
            var arrows = new Node("Arrows") { new SeaMark(Pattern.Arrows) { Size = new(Width, length), Color = Palette.Gold } };
            arrows.Z = length / 2;
            _path = new Node("SkillPath") { arrows };
            PVPMgr.Ins.Node.Parent!.Add(_path);
        }
        _path.Active = true;
        Follow();
    }

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        Cancel();
        Launch();
    }

    public override void Cancel()
    {
        if (_path.Exists()) _path.Active = false;
    }

    protected abstract void Launch();

    protected override void OnLateFrame()
    {
        if (!_path.Exists() || !_path.Active) return;
        if (SC.Die || BattleInfo.Ins.GameOver) Cancel();
        else Follow();
    }

    protected override void OnHidden() => Cancel();

    void Follow()
    {
        _path!.Position = SC.Node.Position with { Y = 0 };
        _path.LookAt(TargetPos);
    }
}
