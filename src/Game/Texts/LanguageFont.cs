namespace Korvane;

/// <summary>Gives a text without a LanguageLabel the language's font.</summary>
public sealed class LanguageFont : Component
{
    public void ResetLabel()
    {
        if (Node.Find<LanguageLabel>() is not { Enabled: true }) LanguagesTool.Dress(Get<Text>());
    }

    protected override void OnShown()
    {
        ResetLabel();
        LanguagesTool.OnLanguageChange += ResetLabel;
    }

    protected override void OnHidden() => LanguagesTool.OnLanguageChange -= ResetLabel;
}
