using SkiaSharp;

namespace Art;

/// <summary>What may come over any screen: a question, a message, a short word, and the helm that turns while one waits.</summary>
public sealed class ScreenPrompt : IPicture
{
    public Scene Compose() => Backdrops.Home(canvas =>
    {
        canvas.Notice(Areas.At(636, 96, 648, 78), "Friend request sent.", "friends");
        canvas.Prompt(Areas.At(108, 348, 828, 360), "gems", "Not enough gems. Battles and tasks bring some, and the shop has more.",
            (ButtonLook.Plain, "Later"), (ButtonLook.Action, "To the shop"));
        canvas.Prompt(Areas.At(984, 348, 828, 360), "helm", "The harbour closes for repairs soon. Battles start again when it opens.", (ButtonLook.Confirm, "All right"));
        canvas.Spinner(new(960, 888), 84, 24);
    });
}
