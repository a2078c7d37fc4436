namespace Korvane;

/// <summary>
/// The session: what the main server told last, and what the player chose. Its sections are one file each.
/// Only the frame loop touches it. Maps keep the order in which things came.
/// </summary>
public static partial class GameData
{
    static Clock _clock = new();

    /// <summary>Grows whenever something here has changed, so that what shows it can follow.</summary>
    public static int Revision { get; private set; }

    /// <summary>Who changes something without a word from the server says so.</summary>
    public static void HasChanged() => Revision++;

    /// <summary>The local date and time; a test or a fast run sets the clock of its world.</summary>
    public static DateTimeOffset Now => _clock.Wall.GetLocalNow();

    /// <summary>Servers send how long something still takes, or how long ago it was. Between then and now the clocks may change.</summary>
    public static DateTimeOffset TimeIn(long seconds) => TimeZoneInfo.ConvertTime(Now.AddSeconds(seconds), _clock.Wall.LocalTimeZone);
    public static DateTimeOffset TimeAgo(long seconds) => TimeIn(-seconds);

    /// <summary>Once, after the preferences and the tables and before anything else here is used.</summary>
    public static void Start(Clock clock)
    {
        _clock = clock;
        HasChannelLogin = false;
        ReadSettings();
        InitMain();
    }

    /// <summary>Forgets the last player, before each login. The settings stay.</summary>
    public static void InitMain()
    {
        ResetSignIn();
        ResetFleet();
        ResetChests();
        ResetClan();
        ResetSocial();
        ResetTasks();
        ResetShop();
        ResetEvents();
        ResetPve();
        ResetBattle();
    }

    static void Keep(string key, int value)
    {
        PlayerPrefs.SetInt(key, value);
        PlayerPrefs.Save();
        HasChanged();
    }

    static void Keep(string key, string value)
    {
        PlayerPrefs.SetString(key, value);
        PlayerPrefs.Save();
        HasChanged();
    }
}
