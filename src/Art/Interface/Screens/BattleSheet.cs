using SkiaSharp;

namespace Art;

/// <summary>What the pictures of the fight cannot all show at once: the plate of every mode, what may cover a button, and what can be said.</summary>
public sealed class BattleSheet : IPicture
{
    public Scene Compose() => Scene.Flat(canvas =>
    {
        canvas.Fade(Contour.Box(Areas.Screen), Palette.SeaBright, Palette.SeaDeep);
        At(canvas, 468, 24, () => ScorePlates.Kills(canvas));
        At(canvas, 468, 204, () => ScorePlates.Stronghold(canvas, 64, 38, 0.45f, Team.Enemy, Team.Own));
        At(canvas, 468, 324, () => ScorePlates.Advice(canvas, "The enemy is taking it", 24));
        At(canvas, 468, 444, () => ScorePlates.Escort(canvas, 0.3f, 2));
        At(canvas, 468, 588, () => ScorePlates.Advice(canvas, "Stay near: she moves on", 0));
        At(canvas, 468, 672, () => ScorePlates.Stars(canvas, 17, 12, 3));
        At(canvas, 468, 864, () => ScorePlates.Alone(canvas, 2, 4));

        string[] icons = ["main-gun", "torpedo", "twin-torpedo", "crossbow", "flame", "boost", "captain-skill-1"];
        for (int i = 0; i < icons.Length; i++)
        {
            float x = 1020 + i * 132;
            bool skill = i == icons.Length - 1;
            BattleButtons.Draw(canvas, new(x, 96), 54, icons[i]);
            BattleButtons.Draw(canvas, new(x, 222), 54, icons[i], 0.35f, "3");
            BattleButtons.Draw(canvas, new(x, 348), 54, icons[i], cover: Cover.Frozen);
            if (i is > 0 and not 5) BattleButtons.Draw(canvas, new(x, 474), 54, icons[i], cover: skill ? Cover.Sealed : Cover.Locked);
        }
        QuickChat.Phrases(canvas, Areas.At(960, 588, 528, 456));
        QuickChat.Faces(canvas, Areas.At(1512, 588, 372, 456));
    });

    static void At(SKCanvas canvas, float middle, float top, Action draw)
    {
        canvas.Save();
        canvas.Translate(middle - 960, top);
        draw();
        canvas.Restore();
    }
}
