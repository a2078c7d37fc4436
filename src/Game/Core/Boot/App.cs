using System.Diagnostics;

namespace Korvane;

/// <summary>The running program: its folders, its frame rate, its focus and its way out.</summary>
public sealed class App : Component, ISingle<App>
{
    public static App? Ins => ISingle<App>.Ins;

    /// <summary>Such as "1.3.6".</summary>
    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>Whether nobody sees and hears this process.</summary>
    public static bool IsBatchMode { get; set; }

    /// <summary>Where packed assets are unpacked to.</summary>
    public string AssetDir { get; } = Path.Combine(Settings.Run.Data, "asset") + "/";

    /// <summary>Where data packs with tables, texts and scripts are unpacked to.</summary>
    public string UpdatePath { get; } = Path.Combine(Settings.Run.Data, "update") + "/";

    /// <summary>Frames of the last full second.</summary>
    public int FPS { get; private set; }

    /// <summary>The player went to another window, and came back.</summary>
    public event Action? OnLoseFocus, OnGainFocus;

    /// <summary>The program ends after this frame.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Faces for the languages: default, Japanese, Russian, extended Latin, Korean, Thai, traditional Chinese.</summary>
    public Font GameFont { get; set; } = Font.Default;
    public Font RFont { get; set; } = Font.Default;
    public Font EFont { get; set; } = Font.Default;
    public Font XFont { get; set; } = Font.Default;
    public Font HFont { get; set; } = Font.Default;
    public Font TFont { get; set; } = Font.Default;
    public Font CTFont { get; set; } = Font.Default;

    /// <summary>Data version for the update server; a folder from another app version is emptied first.</summary>
    public int DataVersion => 0;

    /// <summary>Asset version for the update server.</summary>
    public string AssetVersion => "2018";

    /// <summary>The same for ever on one device. It signs the player in: never log it.</summary>
    public string GetUUID() => "";

    public void Quit() => IsQuitting = true;

    /// <summary>Opens a page in the browser. Only web addresses: a link comes from a server.</summary>
    public static void OpenUrl(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
    }

    /// <summary>The window tells when it loses and regains the player's attention.</summary>
    public void Focus(bool isGained) => (isGained ? OnGainFocus : OnLoseFocus)?.Invoke();
}
