using System.Globalization;

namespace Korvane;

/// <summary>What the player set. It outlives the login and the program.</summary>
public static partial class GameData
{
    static bool _receiveEmoji;
    static int? _givenQuality;
    static string? _givenLanguage;

    /// <summary>A language's name as its table has it: "English", "ChineseTraditional".</summary>
    public static string Language { get; set; } = "English";

    public static bool IsRTLLanguage { get; set; }
    public static int QualityLevel { get; set; }

    /// <summary>Screen refreshes to a frame. A desktop begins with 1, which is 60 frames a second; 2 spares the battery.</summary>
    public static int FpsLevel { get; set; } = 1;

    /// <summary>How the controls are laid out in battle.</summary>
    public static int ControlMode { get; set; } = 1;

    public static float ViewRotateScale { get; set; } = 1;
    public static bool BadNetTips { get; set; } = true;

    /// <summary>Whether other players' quick phrases show in battle.</summary>
    public static bool ReceiveEmoji
    {
        get => _receiveEmoji;
        set
        {
            _receiveEmoji = value;
            Keep("receive_emoji", value ? 1 : 0);
        }
    }

    /// <summary>Sets what this run begins with. Only what the player then changes himself outlives it.</summary>
    public static void BeginWith(int? quality, string? language)
    {
        if (quality != null) QualityLevel = quality.Value;
        if (language != null) LanguagesTool.ResetLanguage(Language = language);
        (_givenQuality, _givenLanguage) = (quality, language);
    }

    public static void ReadLoginInfo()
    {
        LoginType = PlayerPrefs.GetInt("login_type", LoginTypes.None);
        LoginId = PlayerPrefs.GetString("login_id");
        LoginName = PlayerPrefs.GetString("login_name");
        _receiveEmoji = PlayerPrefs.GetInt("receive_emoji", 1) == 1;
    }

    public static void SaveLoginInfo(int type, string id, string name)
    {
        (LoginType, LoginId, LoginName) = (type, id, name);
        PlayerPrefs.SetInt("login_type", type);
        PlayerPrefs.SetString("login_id", id);
        PlayerPrefs.SetString("login_name", name);
        PlayerPrefs.Save();
    }

    /// <summary>Keeps the settings: when their screen closes, the window loses the focus, or the program ends.</summary>
    public static void SaveData()
    {
        if (QualityLevel != _givenQuality)
        {
            _givenQuality = null;
            PlayerPrefs.SetInt("QualityLevel", QualityLevel);
        }
        if (Language != _givenLanguage)
        {
            _givenLanguage = null;
            PlayerPrefs.SetString("language", Language);
        }
        PlayerPrefs.SetInt("fps", FpsLevel);
        PlayerPrefs.SetInt("control", ControlMode);
        PlayerPrefs.SetFloat("view_rotate_scale", ViewRotateScale);
        PlayerPrefs.SetInt("bad_net_tips", BadNetTips ? 1 : 0);
        PlayerPrefs.Save();
        SoundMgr.Ins?.SaveData();
    }

    static void ReadSettings()
    {
        (_givenQuality, _givenLanguage) = (null, null);
        QualityLevel = Read("QualityLevel", Screen.WorstQuality, Screen.BestQuality, GetTotalMemory() < 3072 ? 3 : 4);
        FpsLevel = Read("fps", 1, 2, 1);
        ControlMode = Read("control", 1, 2, 1);
        ViewRotateScale = PlayerPrefs.GetFloat("view_rotate_scale", 1) is > 0 and <= 2 and var scale ? scale : 1;
        BadNetTips = PlayerPrefs.GetInt("bad_net_tips", 1) == 1;

        Language = PlayerPrefs.GetString("language", LanguageOf(CultureInfo.CurrentUICulture));
        if (!CfgMgr.ContainsTable("languages_" + Language)) Language = "English";
        LanguagesTool.ResetLanguage(Language);
    }

    /// <summary>A value that cannot be counts as none.</summary>
    static int Read(string key, int least, int most, int usual) => PlayerPrefs.GetInt(key, usual) is var value && value >= least && value <= most ? value : usual;

    /// <summary>In megabytes.</summary>
    static long GetTotalMemory() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20;

    /// <summary>The language that a system in this culture would want: "German" for Austria's.</summary>
    internal static string LanguageOf(CultureInfo culture)
    {
        var languages = CfgMgr.TableNames.Where(table => table.StartsWith("languages_")).Select(table => table["languages_".Length..]).ToList();
        for (; culture.Name != ""; culture = culture.Parent)
            if (languages.Find(language => Languages.CultureOf(language).Name == culture.Name) is { } found) return found;
        return "English";
    }
}
