using System.Text.RegularExpressions;
using Korvane;
using Raylib_cs;
using Recording = Korvane.Recording;
using Sound = Engine.Sound;

namespace Packer;

/// <summary>Turns the sounds into small files, and notes what the mix must know of them.</summary>
static partial class SoundPacker
{
    const int ShotVariants = 3;
    const float MenuMusic = 0.63f, BattleMusic = 0.5f;

    public static void Save()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        string folder = Path.Combine(Pack.Folder, SoundBank.Folder);
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);        // with sounds that are no more
        Directory.CreateDirectory(folder);
        var sounds = Sounds.Ids.AsParallel().Select(id => Save(folder, id)).OrderBy(sound => sound.Id, StringComparer.Ordinal);
        new SoundBank(folder, sounds).Write();
    }

    static Sound Save(string folder, string id)
    {
        var family = Sounds.FamilyOf(id);
        var kind = KindOf(family);
        var variants = Enumerable.Range(0, kind == SoundKind.Shot ? ShotVariants : 1).Select(variant => Sounds.Make(id, variant)).ToArray();
        for (int i = 0; i < variants.Length; i++) Save(variants[i], SoundBank.FileOf(folder, id, i));

        string far = Number().Replace(id, "Low$1");
        float gain = family != Family.Music ? 1 : id.StartsWith("Battle") ? BattleMusic : MenuMusic;
        return new Sound(id, kind, variants[0].Loops, gain, Sounds.Ids.Contains(far) ? far : null, [.. variants.Select(sound => sound.Seconds)]);
    }

    static SoundKind KindOf(Family family) => family switch
    {
        Family.Music => SoundKind.Music,
        Family.Ambience => SoundKind.Ambience,
        Family.Gun or Family.Blast or Family.Hit or Family.Water => SoundKind.Shot,
        Family.Voice or Family.Signal => SoundKind.Call,
        Family.Sting => SoundKind.Sting,
        _ => SoundKind.Plain,
    };

    static unsafe void Save(Recording sound, string file)
    {
        var samples = new short[sound.Left.Length * 2];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (short)MathF.Round(Math.Clamp((i % 2 == 0 ? sound.Left : sound.Right)[i / 2], -1, 1) * short.MaxValue);
        fixed (short* data = samples)
        {
            var wave = new Raylib_cs.Wave { SampleCount = (uint)sound.Left.Length, SampleRate = Recording.Rate, SampleSize = 16, Channels = 2, Data = data };
            if (!Raylib.ExportWave(wave, file)) throw new IOException($"{file} cannot be written.");
        }
    }

    [GeneratedRegex("(\\d*)$")]
    private static partial Regex Number();
}
