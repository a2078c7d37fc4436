using static Engine.Place;

namespace Korvane;

/// <summary>One ship sunk: the killer, his weapon and the victim, each in the colour of his side.</summary>
static class KillUI
{
    public static Node Build(PVPPlayer killer, string icon, PVPPlayer sunk, bool isOwn)
    {
        var (by, whom) = isOwn ? (GameConfig.BlueColor, GameConfig.RedColor) : (GameConfig.RedColor, GameConfig.BlueColor);
        return new Node("Kill", Box(348, 48).On(Top))
        {
            new Node("Bg", Inset(0, 3, 0, 3)) { new Image("Skin/Quiet") },
            new Node("Player", Box(132, 40).On(Left).At(14, 0)) { Name(killer, by, Align.Right) },
            new Node("Img", Box(36, 36)) { new Image(icon) },
            new Node("Target", Box(132, 40).On(Right).At(-14, 0)) { Name(sunk, whom, Align.Left) },
        };
    }

    static Text Name(PVPPlayer player, Color colour, Align align) =>
        new(Lettering.Title.At(23)) { Content = player.Name.Plain(), Color = colour.Lighter(0.55f), Align = align };
}
