namespace Korvane;

/// <summary>
/// Lets a ship of the player's own look alive outside battle: she flies his flag, and where no waves carry her, she can be given a
/// gentle motion of her own.
/// </summary>
public sealed class ShipIdleAnimation(Body body) : Component
{
    /// <summary>Phase of a step, height of the bob, and degrees of rocking in a step at full swing.</summary>
    const float Pace = 0.03f, Height = 0.3f, Rocking = 0.03f;

    Ensign? _flag;
    string _region = "";
    float _phase, _scale;

    /// <summary>Sets her in motion where she stands.</summary>
    /// <param name="scale">How large she is shown; 0 lets her stand still.</param>
    public void SetAnimationScale(float scale) => _scale = scale;

    protected override void OnCreated() => Fly();

    protected override void OnFrame()
    {
        if (GameData.MyPlayerInfo is { } me && me.Region != _region) Fly();
    }

    protected override void OnStep()
    {
        if (_scale == 0) return;
        _phase += Pace;
        var bodys = body.Part("Bodys")!;
        bodys.Y = MathF.Cos(_phase) * Height * _scale;
        bodys.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(MathF.Cos(_phase) * Rocking));
    }

    void Fly()
    {
        _region = GameData.MyPlayerInfo?.Region ?? "";
        string picture = ShipResources.FlagSpr(GameData.GetFalgName(_region));
        if (_flag != null) _flag.Picture = picture;
        else body.Part("Flag")?.Add(_flag = new Ensign(picture));
    }
}
