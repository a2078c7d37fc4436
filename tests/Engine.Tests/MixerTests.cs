namespace Engine.Tests;

public class MixerTests
{
    readonly World _world = new();
    readonly Node _ear = new("Ear");

    Mixer Sounds => _world.Sounds;

    public MixerTests()
    {
        _world.Root.Add(_ear);
        Sounds.Ear = _ear;
        Sounds.Bank = new SoundBank("",
        [
            new("Gun", SoundKind.Shot, false, 1, "GunLow", [1, 1, 1]),
            new("GunLow", SoundKind.Plain, false, 1, null, [1]),
            new("Sea", SoundKind.Ambience, true, 1, null, [30]),
            new("Kill", SoundKind.Call, false, 1, null, [1]),
            new("Win", SoundKind.Sting, false, 1, null, [1]),
            new("Home", SoundKind.Music, true, 1, null, [60]),
            new("Battle", SoundKind.Music, true, 1, null, [60]),
            new("Harbour", SoundKind.Music, true, 1, null, [60]),
        ]);
    }

    [Fact]
    public void A_sound_ends_by_itself_and_a_loop_when_it_is_stopped()
    {
        var gun = Sounds.Play("Gun");
        Sounds.Play("Sea");
        Pass(1.2f);
        Assert.Equal((false, false, true), (gun.IsPlaying, Sounds.IsPlaying("Gun"), Sounds.IsPlaying("Sea")));
        Sounds.Stop("Sea");
        Assert.False(Sounds.IsPlaying("Sea"));
        Pass(0.5f);
        Assert.Empty(Sounds.Voices);
    }

    /// <summary>Metres to the right, what is heard, how loud and from where.</summary>
    [Theory]
    [InlineData(20, "Gun", 1, 0.67f)]
    [InlineData(60, "Gun", 0.5f, 1)]
    [InlineData(-120, "Gun", 0.25f, -1)]
    [InlineData(400, "GunLow", 0.25f, 1)]
    public void Distance_makes_a_sound_fainter_and_then_another_one(float distance, string heard, float volume, float pan)
    {
        var gun = Sounds.Play("Gun", new Vector3(distance, 0, 0));
        Assert.Equal(("Gun", heard), (gun.Id, gun.Sound.Id));
        Assert.Equal(volume, gun.Volume, 2);
        Assert.Equal(pan, gun.Pan, 2);
    }

    [Fact]
    public void Of_many_guns_the_nearest_are_heard_and_never_the_same_twice_in_a_moment()
    {
        for (int i = 0; i < 15; i++)
        {
            Sounds.Play("Gun", new Vector3(190 - i * 10, 0, 0));
            Assert.Same(Sounds.Voices[^1], Sounds.Play("Gun"));
            Pass(0.05f);
        }
        Assert.Equal(12, Sounds.Voices.Count(voice => voice.IsPlaying));
        Assert.Equal(160, Sounds.Voices.Where(voice => voice.IsPlaying).Max(voice => voice.At!.Value.X));
        Assert.Equal([0, 1, 2], Sounds.Voices.Select(voice => voice.Variant).Distinct().Order());
    }

    [Fact]
    public void The_sea_steps_back_for_a_call()
    {
        var sea = Sounds.Play("Sea");
        Pass(1);
        Assert.Equal(1, sea.Volume);
        Sounds.Play("Kill");
        Pass(0.1f);
        Assert.Equal(0.63f, sea.Volume, 2);
        Pass(1.5f);
        Assert.Equal(1, sea.Volume);
    }

    [Fact]
    public void Music_fades_over_and_waits_for_stings_guests_and_pauses()
    {
        Sounds.PlayMusic("Home");
        Pass(1);
        var home = Sounds.Voices[0];
        foreach (var (begin, end) in new (Action, Action)[]
        {
            (() => Sounds.Play("Win"), () => Pass(1)),
            (() => Sounds.Play("Harbour"), () => Sounds.Stop("Harbour")),
            (() => Sounds.IsMusicPaused = true, () => Sounds.IsMusicPaused = false),
        })
        {
            begin();
            Pass(0.9f);
            Assert.Equal((0, true, "Home"), (home.Volume, home.IsHeld, Sounds.Music));
            end();
            Pass(0.9f);
            Assert.Equal((1, false), (home.Volume, home.IsHeld));
        }

        Sounds.PlayMusic("Battle");
        Pass(0.4f);
        Assert.Equal([0.5f, 0.5f], Sounds.Voices.Select(voice => voice.Volume), (a, b) => MathF.Abs(a - b) < 0.05f);
        Pass(0.5f);
        Assert.Equal("Battle", Assert.Single(Sounds.Voices).Id);

        Sounds[SoundCategory.Music] = 0;
        Pass(0.1f);
        Assert.Equal(0, Sounds.Voices[0].Volume);
    }

    void Pass(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds / 0.01f); i++) _world.Run(0.01f);
    }
}
