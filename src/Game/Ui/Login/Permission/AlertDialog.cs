using static Engine.Place;

namespace Korvane;

/// <summary>A message that must be answered, in a language that the game itself need not speak.</summary>
sealed class AlertDialog : BaseDialog
{
    /// <summary>Whether it was confirmed; nothing until then.</summary>
    public bool? Answer { get; private set; }

    public static AlertDialog Make(string language, string title, string message, string confirm, string? cancel)
    {
        var alert = new AlertDialog { CanClose = false };
        float aside = cancel == null ? 0 : 234;
        var dialog = Widgets.Dialog(alert, Box(960, 480),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            new Node("Title", Inset(60, 372, 60, 48)) { Words(title, Lettering.Heading.At(44)) },
            new Node("Message", Inset(60, 168, 60, 120)) { Words(message, Lettering.Body.At(32)) },
            Button("Confirm", aside, "Action", confirm, true));
        if (cancel != null) dialog.Get("Bg").Add(Button("Cancel", -aside, "Plain", cancel, false));
        return alert;

        Node Button(string name, float x, string look, string text, bool answer) => Widgets.Pressed(name, Box(444, 96).On(Bottom).At(x, 24), "Skin/Button" + look,
            Widgets.On(() => alert.Answer ??= answer), new Node("Text", Inset(24, 12, 24, 6)) { Words(text, Lettering.Button.At(34)) });

        Text Words(string text, Lettering style) => new(style) { Content = text, Font = Languages.FontOf(language), RightToLeft = language == "Arabic" };
    }
}
