using static Engine.Place;

namespace Korvane;

public sealed partial class PveChooseBuffMgr
{
    [Template("Scenes/PveChooseBuffPanel")]
    static Node Build()
    {
        PveChooseBuffMgr choice = null!;
        choice = new PveChooseBuffMgr
        {
            Panel = new Node("Panel", Area(288, 216, 1344, 630, Top)),
            TakeBtn = Widgets.TextButton("Take", Box(300, 108).On(Bottom).At(0, 18), "[[receive]]", Widgets.On(() => choice.Take()), "Action", size: 52),
        };
        return new Node("PveChooseBuffPanel", Fill)
        {
            choice, new Image { Color = Palette.DeepInk with { A = 0.55f }, TakesTouches = true },
            Widgets.Picture("Glow", Box(1240, 1240), "Skin/Glow"),
            Widgets.Words("Title", Area(480, 24, 960, 96, Top), "[[perks_title]]", Lettering.Heading.At(76)),
            Widgets.Picture("Yard", Area(228, 150, 1464, 42, Top), "Skin/Yard"),
            choice.Panel, choice.TakeBtn,
        };
    }
}
