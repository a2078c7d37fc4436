using System.Globalization;

namespace Korvane.Tests;

public sealed class AppTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("korvane").FullName;
    readonly World _world = new();

    public AppTests() => Settings.Run = new Settings { Data = _folder };

    public void Dispose()
    {
        Settings.Run = new Settings();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>What lies in the folder of data packs, the version it stands for, and whether the folder is kept.</summary>
    [Theory]
    [InlineData("1.3.6:17", 17, true)]
    [InlineData("1.3.5:17", 0, false)]
    [InlineData("1.3.6", 0, true)]
    [InlineData("", 0, true)]
    public void Packs_of_another_program_are_thrown_away(string ver, int version, bool isKept)
    {
        Write("update/ver", ver);
        Write("update/lua/login.lua", "");
        Startup.Begin(_world);
        Assert.Equal((version, isKept), (App.Ins!.DataVersion, File.Exists(App.Ins.UpdatePath + "lua/login.lua")));
    }

    [Fact]
    public void Assets_are_as_old_as_their_version_file()
    {
        Startup.Begin(_world);
        Assert.Equal("2018", App.Ins!.AssetVersion);
        Write("asset/ver", App.Version);
        File.SetLastWriteTimeUtc(App.Ins.AssetVerPath, new DateTime(2024, 3, 5, 6, 7, 8, DateTimeKind.Utc));
        Assert.Equal("20240305060708", App.Ins.AssetVersion);
    }

    [Theory]
    [InlineData("https://example.org/game?id=5", true)]
    [InlineData("file:///usr/bin/xcalc", false)]
    [InlineData("/usr/bin/xcalc", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Only_web_addresses_are_opened(string? url, bool isOpened) => Assert.Equal(isOpened, App.WebAddress(url) != null);

    [Fact]
    public void A_device_keeps_its_id_even_without_the_file()
    {
        Assert.Equal("5d41402a-bc4b-3a76-b971-9d911017c592", Device.NameUuid("hello"));
        PlayerPrefs.Clear();
        string id = Device.Id;
        PlayerPrefs.Clear();
        Assert.Equal(id, Device.Id);
    }

    [Fact]
    public void Preferences_come_back_with_the_next_start_and_survive_a_broken_file()
    {
        string file = Path.Combine(_folder, "preferences.json");
        Startup.Begin(_world);
        PlayerPrefs.SetInt("fps", 2);
        PlayerPrefs.SetFloat("view_rotate_scale", 0.5f);
        PlayerPrefs.SetString("notice", "Ünï, \"code\"");
        PlayerPrefs.Save();
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));

        CultureInfo.CurrentCulture = new CultureInfo("de");
        PlayerPrefs.Open(file);
        Assert.Equal((2, 0.5f, "Ünï, \"code\""), (PlayerPrefs.GetInt("fps"), PlayerPrefs.GetFloat("view_rotate_scale"), PlayerPrefs.GetString("notice")));
        Assert.Equal((7, false), (PlayerPrefs.GetInt("notice", 7), PlayerPrefs.HasKey("Music")));

        File.WriteAllText(file, "{ \"fps\": ");
        PlayerPrefs.Open(file);
        Assert.Equal(1, PlayerPrefs.GetInt("fps", 1));
        Assert.True(File.Exists(file + ".broken"));
    }

    void Write(string name, string text)
    {
        string file = Path.Combine(_folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
