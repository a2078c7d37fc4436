namespace Korvane;

/// <summary>The octopus in the middle of a star battle, from whom all the stars come.</summary>
public sealed class StarZhangYu : Component
{
    const float Surfacing = 4, Dying = 5, Leaving = 1.5f, Depth = 40;
    const float Reach = 0.16f, Pace = 1.1f;

    readonly Quaternion[] _rest;
    float _life = 1;

    public StarZhangYu(Body body)
    {
        Body = body;
        _rest = [.. body.Skeleton.Bones.Select(bone => bone.Turn)];
    }

    /// <summary>Where it sits on this map.</summary>
    public static Vector3 Place
    {
        get
        {
            var places = Config.mode5_config.Row;
            return new(places.StarBirthPosX[GameData.MapID], 0, places.StarBirthPosZ[GameData.MapID]);
        }
    }

    public Body Body { get; }

    /// <summary>Bubbles, once it has been up for a while.</summary>
    public required Node PaoFx { get; init; }

    /// <summary>The waves that it makes.</summary>
    public required Node LangFx { get; init; }

    /// <summary>It sinks, and the sea closes over it.</summary>
    public void Die() => Run(IDie());

    protected override void OnStarted() => Run(ISurface());

    /// <summary>Every arm has a mind of its own.</summary>
    protected override void OnFrame()
    {
        for (int i = 0; i < _rest.Length; i++)
        {
            float phase = (float)Time.Now * Pace + i * 1.7f;
            Body.Parts[i].LocalRotation = _rest[i] * Quaternion.CreateFromYawPitchRoll(0, Reach * _life * MathF.Sin(phase), Reach * _life * MathF.Cos(phase * 0.7f));
        }
    }

    async Routine ISurface()
    {
        PaoFx.Active = false;
        await Wait.Seconds(Surfacing);
        PaoFx.Active = true;
    }

    async Routine IDie()
    {
        for (float t = 0; t < Dying; t += Time.Delta)
        {
            _life = 1 - t / Dying;
            Body.Node.Y = -Depth * (1 - _life) * (1 - _life);
            await Wait.Frame;
        }
        LangFx.Active = PaoFx.Active = false;
        await Wait.Seconds(Leaving);
        Node.Destroy();
    }
}
