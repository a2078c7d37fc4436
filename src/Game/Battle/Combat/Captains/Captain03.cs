namespace Korvane;

/// <summary>Builds a wall towards the point that he aims at.</summary>
public sealed class Captain03 : Captain
{
    ShipShieldFace? _ss;

    public override bool ShowCircle => true;

    /// <summary>The player sees where his own wall would stand.</summary>
    public override void Lock(Vector3 position)
    {
        base.Lock(position);
        if (SC.IsMine && !SC.Die) Face().PrePut(SC, TargetPos);
    }

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        if (SC.Die || delay >= Sp1)
        {
            Cancel();
            return;
        }
        var wall = Face();
        wall.PrePut(SC, TargetPos);
        wall.Init(SC, Sp1 - delay, Sp2);
    }

    public override void Cancel()
    {
        if (_ss.Exists() && !_ss.IsUp) _ss.Node.Destroy();
    }

    /// <summary>The wall that he aims. One that stands already stays until then.</summary>
    ShipShieldFace Face()
    {
        if (!_ss.Exists() || _ss.IsUp)
        {
            _ss = new ShipShieldFace();
            SkillModels.Place(_ss.Build(SC.Body.Team), SC.Node.Position);
        }
        return _ss;
    }
}
