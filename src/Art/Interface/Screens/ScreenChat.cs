using SkiaSharp;

namespace Art;

/// <summary>In the evening everybody sits in the tavern, and what is said there drifts over the water.</summary>
public sealed class ScreenChat : IPicture
{
    static readonly ChatLine[] _lines =
    [
        new("Saltbeard", "20:51", "Who keeps painting smiles on my torpedoes?"), new("Marisol", "20:52", "Two places left for an Escort. Bring patience."),
        new("Old Tom", "20:52", "And a sandwich.", "Marisol"), new("Juniper", "20:54", "Falcon is ready. I only need to put out the stern.", "Marisol"),
        new("Taro", "20:55", "Does anybody here have a spare mast?"), new("Pearl", "20:56", "Next table. It is holding up the roof.", "Taro"),
    ];

    public Scene Compose()
    {
        var view = new View(new(-24, 13, -46), new(-13, 19, 46), Angle: 34);
        var town = Lamplight.Lit(new Harbour().Make());
        return new()
        {
            View = view, Weather = HarbourLight.Night, ShadowReach = 110,
            Actors =
            [
                new Actor(town) { Floats = false }, new Actor(Guests()) { Floats = false }, Cast.At(new NightSky(), 0, 0, 420, 0),
                new Actor(Glimmer.Of(Lamplight.Lamps(town).Where(lamp => lamp is { Y: < 24, Z: < 50 }), view.Eye)) { Floats = false },
            ],
            Overlay = Draw,
        };
    }

    /// <summary>On the terrace, as large as the houses want them, in the warm light of its lamps.</summary>
    static Model Guests()
    {
        Shape Guest(Figurine captain, float x, float z, float heading) => captain.Make().Whole().Scale(3).Turn(y: heading).Move(x, 0.2f, z);
        return new("guests", Shape.Join(Guest(new PowderMonkey(), -4.6f, -14.6f, 150), Guest(new Stoker(), 1.2f, -15.4f, 200), Guest(new Knight(), 8.4f, -14.4f, 196))
            .Paint(v => v.Color.Mix(Palette.Action, 0.12f)).Finish(new Finish(Glow: 0.42f)).Scale(1.15f).Turn(y: 10).Move(-42, 6, 46));
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Glow(new(1500, 520), 1150, Palette.DeepInk, 0.85f);
        canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.8f);
        ScreenHead.Title(canvas, "Chat");
        canvas.Choice(Areas.At(744, 42, 1140, 66), ["World", "Clan", "Requests", "Battles"], 0, 1, 2);
        var rows = Areas.At(744, 144, 1140, 768).Rows(_lines.Length);
        for (int i = 0; i < rows.Length; i++) _lines[i].Draw(canvas, rows[i]);

        canvas.RoundButton(new(786, 984), 42, ButtonLook.Plain, "filter");
        canvas.TextField(Areas.At(852, 945, 744, 78), "Coming. Save me the stool by the window.", typing: true);
        canvas.Glow(new(1752, 984), 240, Palette.Action, 0.4f);
        canvas.Button(Areas.At(1620, 930, 264, 114), ButtonLook.Action, "Send", size: 50);
    }
}
