using SkiaSharp;

namespace Art;

/// <summary>The clan among itself: its talk over the long table, and between the lines what has happened.</summary>
public sealed class ScreenClanTalk : IPicture
{
    static readonly ChatLine[] _lines =
    [
        new("Mira", "19:38", "Who left a torpedo in the umbrella stand?"), new("Old Tom", "19:39", "It was raining."),
        new("Wren", "19:46", "Elder! I would like to thank my cat."), new("Juniper", "19:47", "The cat was our first choice."),
    ];

    public Scene Compose() => ScreenClan.Hall(Draw, lift: 2.4f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.25f, 0.1f);
        canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        ScreenHead.Title(canvas, "Clan");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Chat", "Our clan", "Search", "Battles"], 0);
        ScreenHead.Purses(canvas);
        for (int i = 0; i < _lines.Length; i++) _lines[i].Draw(canvas, Areas.At(60, 138 + i * 117 + (i > 1 ? 78 : 0), 1320, 117));
        ChatLine.News(canvas, Areas.At(60, 378, 1320, 69), "Wren has a new role: Elder", "19:45");
        canvas.TextField(Areas.At(60, 945, 1008, 78), "", "Say something to the clan");
        canvas.Button(Areas.At(1098, 930, 306, 114), ButtonLook.Action, "Send", size: 50);
        ClanPages.Draw(canvas, Areas.At(1440, 144, 444, 900), open: 0);
    }
}
