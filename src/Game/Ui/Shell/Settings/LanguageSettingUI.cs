namespace Korvane;

/// <summary>Changes the language where the player is, without signing him out.</summary>
public sealed class LanguageSettingUI : Component
{
    public required Dropdown Dd { get; init; }

    protected override void OnCreated()
    {
        var languages = LanguagesTool.All;
        Dd.Options = [.. languages.Select(language => language.OwnName)];
        Dd.Value = languages.FindIndex(language => language.Name == GameData.Language);
        Dd.Changed += option => SelectLanguage(languages[option].Name);
    }

    static void SelectLanguage(string language)
    {
        SoundMgr.Play("ButtonOn");
        LanguagesTool.ResetLanguage(language);
        GameData.Language = language;
    }
}
