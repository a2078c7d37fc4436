namespace Korvane.Tests;

public class LanguageChoiceTests : MenuFixture
{
    [Fact]
    public void A_chosen_language_is_spoken_at_once()
    {
        var choice = World.Templates.Make("Scenes/LanguageSetting")!;
        Menu.DialogPanel.Add(choice);
        var dropdown = choice.Get<Dropdown>();
        Assert.Equal("English", dropdown.Chosen.Content);

        Tap(dropdown.Chosen);
        Wait(FrameTime);
        Tap(choice.All<Text>().Single(text => text.Content == "Deutsch"));
        Assert.Equal(("Deutsch", "German", "Sprache"), (dropdown.Chosen.Content, GameData.Language, LanguagesTool.GetString("language")));
        Assert.Equal(["ButtonOn"], Sounds);
        Assert.False(dropdown.Drop.Active);

        LanguagesTool.ResetLanguage(GameData.Language = "English");
    }
}
