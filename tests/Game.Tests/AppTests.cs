using System.Globalization;
using Google.Protobuf;

namespace Korvane.Tests;

public sealed class AppTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("korvane").FullName;
    readonly World _world = new();

    public AppTests() => Settings.Run = new Settings { Data = _folder };

    public void Dispose()
    {
        CfgMgr.Close();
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
    public void A_pack_that_cannot_be_thrown_away_is_not_used_either()
    {
        Write("update/ver", "1.3.5:17");
        Write("update-old/ver", "1.3.4:16");      // in its way
        Startup.Begin(_world);
        Assert.Equal(0, App.Ins!.DataVersion);
        Assert.False(Directory.Exists(App.Ins.UpdatePath));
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
    public void A_device_keeps_its_id_even_without_the_file_but_has_another_in_each_folder()
    {
        Assert.Equal("5d41402a-bc4b-3a76-b971-9d911017c592", Device.NameUuid("hello"));
        PlayerPrefs.Clear();
        string id = Device.Id;
        PlayerPrefs.Clear();
        Assert.Equal(id, Device.Id);
        PlayerPrefs.Clear();
        Settings.Run.Data = Path.Combine(_folder, "other");
        string other = Device.Id;
        Assert.NotEqual(id, other);
        PlayerPrefs.Clear();
        Directory.Move(Settings.Run.Data, Settings.Run.Data += "2");
        Assert.Equal(other, Device.Id);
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
        Assert.Equal((0, true), (PlayerPrefs.GetInt("fps"), File.Exists(file + ".damaged")));      // there was none before it
    }

    [Fact]
    public void Preferences_that_cannot_be_written_stop_nothing_and_are_written_later()
    {
        string file = Path.Combine(_folder, "preferences.json");
        Startup.Begin(_world);
        Directory.CreateDirectory(file + ".new");       // in the way
        GameData.SaveLoginInfo(0, "me", "");
        _world.Run(1 / 30f);
        Assert.True(SafeFile.IsAnyUnwritten);
        Assert.Contains(_world.Root.All<Text>(), text => text.Content == LanguagesTool.GetString("unsaved_tip"));
        Directory.Delete(file + ".new");
        PlayerPrefs.Save();
        PlayerPrefs.Open(file);
        Assert.Equal((false, "me"), (SafeFile.IsAnyUnwritten, PlayerPrefs.GetString("login_id")));
        Startup.End(_world);
    }

    /// <summary>The player may open the file and change it.</summary>
    [Fact]
    public void Values_that_cannot_be_count_as_none()
    {
        Write("preferences.json", """{ "fps": "0", "QualityLevel": "77", "control": "-1", "view_rotate_scale": "NaN", "device_id": null, "language": "Klingon", "chat_ignore": "x;y" }""");
        Startup.Begin(_world);
        GameData.LoadChatIgnore();
        _world.Run(1 / 30f);
        Assert.Equal((1, 1, 1f, "English"), (GameData.FpsLevel, GameData.ControlMode, GameData.ViewRotateScale, GameData.Language));
        Assert.InRange(GameData.QualityLevel, Screen.WorstQuality, Screen.BestQuality);
        Assert.Equal(36, Device.Id.Length);
    }

    [Fact]
    public void What_is_wished_for_one_run_ends_with_it()
    {
        Write("preferences.json", """{ "language": "French", "QualityLevel": "4" }""");
        Startup.Begin(_world);
        GameData.BeginWith(3, "German");
        GameData.SaveData();
        Assert.Equal(("French", 4), (PlayerPrefs.GetString("language"), PlayerPrefs.GetInt("QualityLevel")));
        (GameData.Language, GameData.QualityLevel) = ("Italian", 2);
        GameData.SaveData();
        Assert.Equal(("Italian", 2), (PlayerPrefs.GetString("language"), PlayerPrefs.GetInt("QualityLevel")));
    }

    [Fact]
    public void Tables_of_a_host_rule_only_there()
    {
        byte[] strange = new Config.TableCipher(CfgMgr.Key).Encipher(new Config.player_init { Version = 1L << 40, Records = { new Config.player_init.Types.Record { Id = 1, Name = "Strange" } } }.ToByteArray());
        string NameAt(string host)
        {
            Settings.Run.Server = host;
            CfgMgr.Close();
            var world = new World();
            Startup.Begin(world);
            string name = Config.player_init.Row.Name;
            if (host == "far.example") CfgMgr.SaveTable("player_init", strange);
            Startup.End(world);
            return name;
        }
        Assert.Equal("Captain", NameAt("far.example"));
        Assert.Equal("Strange", NameAt("far.example"));
        Assert.Equal("Captain", NameAt("near.example"));
        Assert.Equal("Captain", NameAt(""));
    }

    void Write(string name, string text)
    {
        string file = Path.Combine(_folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
