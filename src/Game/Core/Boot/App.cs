using System.Diagnostics;

namespace Korvane;

/// <summary>The running program: its folders, its frame rate, its focus and its way out.</summary>
public sealed partial class App : Component, ISingle<App>
{
    const int BestFrameRate = 60;
    const string FullScreen = "FullScreen", Mail = "mailto:";

    Scripts _scripts = null!;
    int _frames, _quality = -1;
    float _second;

    public static App? Ins => ISingle<App>.Ins;

    /// <summary>Such as "1.3.6".</summary>
    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>Whether nobody sees or hears this process.</summary>
    public static bool IsBatchMode { get; set; }

    /// <summary>Frames of the last full second.</summary>
    public int FPS { get; private set; }

    /// <summary>The program ends after this frame.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Whether the player is here, not at another window.</summary>
    public bool HasFocus { get; private set; } = true;

    /// <summary>The player has turned to another window, or come back from it.</summary>
    public event Action? OnLoseFocus, OnGainFocus;

    /// <summary>Faces for the languages: default, Japanese, Russian, extended Latin, Korean, Thai, traditional Chinese.</summary>
    public Font GameFont { get; set; } = Font.Default;
    public Font RFont { get; set; } = Font.Japanese;
    public Font EFont { get; set; } = Font.Russian;
    public Font XFont { get; set; } = Font.Latin;
    public Font HFont { get; set; } = Font.Korean;
    public Font TFont { get; set; } = Font.Thai;
    public Font CTFont { get; set; } = Font.Chinese;

    public void Quit() => IsQuitting = true;

    /// <summary>The window tells it when the player turns to it or away.</summary>
    public void Focus(bool isGained)
    {
        HasFocus = isGained;
        if (isGained)
        {
            OnGainFocus?.Invoke();
            DropNotifications();
            GameData.Reconnect = false;
        }
        else
        {
            OnLoseFocus?.Invoke();
            CheckNotify();
            GameData.SaveData();
        }
    }

    /// <summary>Whether the update server names a store.</summary>
    public static bool HasStore => WebAddress(GameData.StoreURL) != null;

    /// <summary>Opens the game's page there.</summary>
    public static void GoToOther() => OpenUrl(GameData.StoreURL);

    /// <summary>Opens a page in the browser. The link comes from a server, so nothing but a web address is followed.</summary>
    public static void OpenUrl(string? url)
    {
        if (WebAddress(url) is { } address) Open(address);
    }

    /// <summary>Opens a mail to write.</summary>
    public static void OpenMail(string to, string subject, string body) =>
        Open($"{Mail}{Uri.EscapeDataString(to)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");

    /// <summary>Opens an address or file outside the game: with whatever program the player has for it, unless a run sets another way.</summary>
    internal static Action<string> Open { get; set; } = OpenWithProgram;

    static void OpenWithProgram(string address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
        }
        catch (System.ComponentModel.Win32Exception e)
        {
            Log.Warn($"No program opens {address}: {e.Message}");
            MachineWatch.Ins?.Tell("[[unopened_tip]]", Readable(address).Plain());
        }
    }

    /// <summary>Of a mail only to whom it goes.</summary>
    static string Readable(string address) =>
        address.StartsWith(Mail, StringComparison.Ordinal) ? Uri.UnescapeDataString(address[Mail.Length..address.IndexOf('?')]) : address;

    internal static string? WebAddress(string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address.AbsoluteUri : null;

    /// <summary>Runs the hot-fix script of a scene or path, if there is one.</summary>
    public void CheckLua(string fn) => _scripts.Check(fn);

    /// <summary>Runs the patch that data packs bring for the program as a whole, if there is one.</summary>
    public void LoadPatch() => _scripts.Patch();

    /// <summary>What the script of a path offers in place of the template there.</summary>
    internal Node? SupplyByLua(string path) => _scripts.Supply(path);

    protected override void OnCreated()
    {
        DropOutdated();
        _scripts = new Scripts(World, UpdatePath + "lua");
        World.Screen.IsFull = PlayerPrefs.GetInt(FullScreen) == 1;
        World.Scenes.Changed += CheckScene;
    }

    protected override void OnFrame()
    {
        // Only a new choice counts: a battle that runs badly is drawn with less than was chosen.
        if (_quality != GameData.QualityLevel) World.Screen.Quality = _quality = GameData.QualityLevel;
        World.Screen.FrameRate = BestFrameRate / GameData.FpsLevel;
        if (Input.Keys.WentDown(Key.F11)) PlayerPrefs.SetInt(FullScreen, (World.Screen.IsFull ^= true) ? 1 : 0);

        _frames++;
        _second += Time.RealDelta;
        if (_second < 1) return;
        (FPS, _frames, _second) = (_frames, 0, 0);
    }

    protected override void OnDestroyed()
    {
        World.Scenes.Changed -= CheckScene;
        _scripts.Dispose();
        GameData.SaveExit(1);
        GameData.SaveData();
    }

    void CheckScene(string old, string name) => CheckLua(name);
}
