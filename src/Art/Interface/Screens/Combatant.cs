using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>A player in the fight, with what everybody may know of him.</summary>
/// <param name="Shield">How much is left of what protects her; 0 without one.</param>
/// <param name="Stars">How many she carries, where stars are collected.</param>
sealed record Combatant(Mate Mate, Actor Ship, Team Team, float Health, float Shield = 0, int? Stars = null)
{
    readonly float _masts = Ship.Model.Whole().Bounds().High.Y;

    public static Combatant Of(Mate mate, float x, float z, float heading, float health, float shield = 0, int? stars = null, float turning = 3)
    {
        var ship = mate.Ship();
        return new(mate, Cast.Ship(ship, x, z, heading, turning: turning), ship.Team, health, shield, stars);
    }

    public SKPoint Top(View view) => view.OnScreen(Ship.At + new Vector3(0, _masts + 5, 0));

    /// <summary>Over the masts: whose ship, and how much of her is left.</summary>
    public void DrawLabel(SKCanvas canvas, View view)
    {
        var at = Top(view);
        var colour = Team == Team.Own ? Palette.Own : Palette.Enemy;
        var bar = Areas.At(at.X - 72, at.Y - 10, 144, 18);
        var flag = Areas.At(bar.Left, bar.Top - 35, 39, 26);
        canvas.Fill(Contour.Round(flag, 3), Palette.DeepInk, grown: 5);
        NationalFlags.Draw(canvas, Mate.Country, flag);
        canvas.Write(Mate.Name, Areas.At(flag.Right + 9, flag.Top - 3, 160, 32), (Lettering.Title with { Outline = 0.12f }).At(23).In(colour.Lighter(0.55f)));
        canvas.Bar(bar, Health, colour, 5);
        if (Shield > 0) canvas.Fill(Contour.Round(Areas.At(bar.Left, bar.Top, bar.Width * Shield, 8), 4), Palette.Foam, 0.95f);
        if (Stars is not { } stars) return;
        Icons.Draw(canvas, "star", Areas.At(bar.Left - 50, bar.Top - 26, 48, 48));
        canvas.Write($"{stars}", Areas.At(bar.Left - 50, bar.Top - 24, 48, 48), Lettering.Number.At(26), 0.5f);
    }
}
