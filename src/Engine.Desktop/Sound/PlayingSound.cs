using Raylib_cs;

namespace Desktop;

/// <summary>One sound in the loudspeaker. Loops are read as they play, all else is short enough for memory.</summary>
abstract class PlayingSound : IDisposable
{
    public static PlayingSound Open(string file, Playing playing) =>
        !File.Exists(file) ? new Silence() : playing.Sound.Loops ? new Stream(file) : new Shot(file, playing.Pitch);

    public abstract void Follow(Playing playing);
    public abstract void Dispose();

    /// <summary>The library counts from 1 at the left to 0 at the right.</summary>
    static float Side(Playing playing) => 0.5f - playing.Pan * 0.4f;

    sealed class Silence : PlayingSound
    {
        public override void Follow(Playing playing) { }
        public override void Dispose() { }
    }

    sealed class Shot : PlayingSound
    {
        readonly Raylib_cs.Sound _sound;
        bool _hasBegun;

        public Shot(string file, float pitch)
        {
            _sound = Raylib.LoadSound(file);
            Raylib.SetSoundPitch(_sound, pitch);
        }

        public override void Follow(Playing playing)
        {
            Raylib.SetSoundVolume(_sound, playing.Volume);
            Raylib.SetSoundPan(_sound, Side(playing));
            if (!_hasBegun) Raylib.PlaySound(_sound);
            _hasBegun = true;
        }

        public override void Dispose() => Raylib.UnloadSound(_sound);
    }

    sealed class Stream : PlayingSound
    {
        Music _music;

        public Stream(string file)
        {
            _music = Raylib.LoadMusicStream(file);
            _music.Looping = true;
            Raylib.PlayMusicStream(_music);
        }

        public override void Follow(Playing playing)
        {
            Raylib.SetMusicVolume(_music, playing.Volume);
            Raylib.SetMusicPan(_music, Side(playing));
            if (playing.IsHeld) Raylib.PauseMusicStream(_music);
            else Raylib.ResumeMusicStream(_music);
            Raylib.UpdateMusicStream(_music);
        }

        public override void Dispose() => Raylib.UnloadMusicStream(_music);
    }
}
