using System.Globalization;

namespace Korvane;

/// <summary>What keeps the program from starting, thrown wherever that turns out and told to whoever has started it.</summary>
/// <param name="text">The key of what a player reads; null where only a wrong word on the command line can be the reason.</param>
/// <param name="value">What is filled in there.</param>
/// <param name="detail">The same for the console.</param>
sealed class StartFault(string? text, string value, string detail) : Exception(detail)
{
    public int Tell(CommandLine line)
    {
        Console.Error.WriteLine(Message);
        if (line.IsPlayed && text != null) Show(line, text);
        return 1;
    }

    /// <summary>Who has started the game by a double click sees no console.</summary>
    void Show(CommandLine line, string text)
    {
        Settings.Run.Data = "";
        try
        {
            using var client = new Client(line);
            client.World.Root.Add(StartPrompt.Make(text, value));
            client.Play();
        }
        catch (StartFault)
        {
            LanguagesTool.ResetLanguage(line.Language is { } language ? Languages.Named(language) : GameData.LanguageOf(CultureInfo.CurrentUICulture));
            SystemDialog.Show("Korvane", LanguagesTool.ConvertKey(text, value));
        }
    }
}
