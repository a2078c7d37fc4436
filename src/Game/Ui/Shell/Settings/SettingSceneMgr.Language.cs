using static Engine.Place;

namespace Korvane;

/// <summary>The languages, each in its own writing.</summary>
public sealed partial class SettingSceneMgr
{
    const string Table = "languages_";

    /// <summary>Filled with a button for each language.</summary>
    public required Node Languages { get; init; }

    internal void ChangeLanguage()
    {
        SoundMgr.Play("ButtonOn");
        ShowPage(LanguagePanel);
    }

    /// <summary>One in each frame: every name stands in a table of its own, which takes a moment to read.</summary>
    async Routine ListLanguages()
    {
        foreach (string table in CfgMgr.TableNames.Where(name => name.StartsWith(Table)).ToList())
        {
            Languages.Add(Entry(table[Table.Length..]));
            await Wait.Frame;
        }
    }

    Node Entry(string language)
    {
        var name = (string)CfgMgr.GetConfigValue(Table + language, "language_name", language)!;
        bool isCurrent = language == GameData.Language;
        return Widgets.Pressed(language, Box(324, 111), isCurrent ? "Skin/ButtonConfirm" : "Skin/ButtonPlain", Widgets.On(() => SelectLanguage(language)),
            new Node("Text", Inset(18, 12, 18, 6)) { new Text(Lettering.Button.At(34)) { Content = name, Font = Korvane.Languages.FontOf(language) } });
    }

    /// <summary>Another language begins at the sign-in, so that the servers speak it too.</summary>
    void SelectLanguage(string language)
    {
        SoundMgr.Play("ButtonOn");
        if (language == GameData.Language)
        {
            ShowPage(MainPanel);
            return;
        }
        GameData.Language = language;
        LanguagesTool.ResetLanguage(language);
        Play(ILogout());
    }

    async Routine ILogout()
    {
        if (MainClient.Ins is { Connected: true } client) await MenuMgr.Ins!.Busy(client.ChannelBind("Logout", ""));
        World.Scenes.Load("login");
    }
}
