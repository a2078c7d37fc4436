using System.Globalization;

namespace Engine;

/// <summary>All sounds by id. The list lies beside their files: one line a sound, its columns those of <see cref="Sound"/>.</summary>
public sealed class SoundBank
{
    /// <summary>Where the sounds lie in the packed art.</summary>
    public const string Folder = "Sounds";

    const string List = "sounds.tsv";

    readonly Dictionary<string, Sound> _sounds = [];
    readonly string _folder;

    public SoundBank(string folder, IEnumerable<Sound> sounds)
    {
        _folder = folder;
        foreach (var sound in sounds) _sounds.Add(sound.Id, sound);
    }

    /// <summary>Reads the list in a folder; empty when there is none.</summary>
    public static SoundBank Read(string folder)
    {
        string list = Path.Combine(folder, List);
        return new SoundBank(folder, File.Exists(list) ? File.ReadLines(list).Select(Parse) : []);
    }

    /// <summary>An unknown one is a second of silence.</summary>
    public Sound this[string id]
    {
        get
        {
            if (_sounds.TryGetValue(id, out var sound)) return sound;
            return _sounds[id] = new Sound(id, SoundKind.Plain, false, 0, null, [1]);
        }
    }

    public void Write()
    {
        Directory.CreateDirectory(_folder);
        File.WriteAllLines(Path.Combine(_folder, List), _sounds.Values.Select(Format));
    }

    public string FileOf(Playing sound) => FileOf(_folder, sound.Sound.Id, sound.Variant);

    public static string FileOf(string folder, string id, int variant) => Path.Combine(folder, $"{id}.{variant}.qoa");

    static string Format(Sound sound) => string.Join('\t',
    [
        sound.Id, $"{sound.Kind}", $"{sound.Loops}", Text(sound.Gain), sound.Far ?? "", .. sound.Seconds.Select(Text),
    ]);

    static Sound Parse(string line)
    {
        var parts = line.Split('\t');
        return new Sound(parts[0], Enum.Parse<SoundKind>(parts[1]), bool.Parse(parts[2]), Number(parts[3]),
            parts[4] == "" ? null : parts[4], [.. parts[5..].Select(Number)]);
    }

    static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
