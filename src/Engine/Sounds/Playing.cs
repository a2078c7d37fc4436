using System.Numerics;

namespace Engine;

/// <summary>A sound that was started. The mix tells the loudspeaker through it how to sound.</summary>
public sealed class Playing
{
    internal Playing(string id, Sound sound, Vector3? at, float pitch)
    {
        (Id, Sound, At, Pitch) = (id, sound, at, pitch);
        Variant = sound.NextVariant();
    }

    /// <summary>As it was asked for; from afar another sound may stand in.</summary>
    public string Id { get; }

    /// <summary>Where it is heard from; null is everywhere.</summary>
    public Vector3? At { get; set; }

    /// <summary>Whether it was neither stopped nor has come to its end.</summary>
    public bool IsPlaying { get; private set; } = true;

    public Sound Sound { get; }
    public int Variant { get; }
    public float Pitch { get; }

    /// <summary>0 to 1, with all that the mix takes off.</summary>
    public float Volume { get; internal set; }

    /// <summary>From -1, left, to 1.</summary>
    public float Pan { get; internal set; }

    /// <summary>Silent for now, and to go on where it stands.</summary>
    public bool IsHeld { get; internal set; }

    internal float Age { get; set; }

    /// <summary>How far it has come in, or gone out: 0 to 1.</summary>
    internal float Fade { get; set; } = 1;

    internal SoundCategory Category =>
        Sound.Kind == SoundKind.Music ? SoundCategory.Music : At == null ? SoundCategory.Sound2D : SoundCategory.Sound3D;

    public void Stop() => IsPlaying = false;
}
