using static Engine.Place;

namespace Korvane;

public sealed partial class OnHookRewardSceneMgr
{
    const float Room = 1092, Gap = 18, Widest = 204, High = 330;

    [Template("Scenes/OnHookRewardPanel")]
    static Node Build()
    {
        OnHookRewardSceneMgr cargo = null!;
        cargo = new OnHookRewardSceneMgr
        {
            PlayAnimation = false, CanClose = false, Des = new Text(Lettering.Number), IslandName = new LanguageLabel(),
            Cells = new Node("Cells", Area(792, 426, Room, High, BottomRight)),
        };
        var (gold, gems) = (Widgets.Purse("Gold", Area(36, 42, 276, 60, TopLeft), "gold", () => MenuMgr.Ins!.TopMgr.Gold.Value),
            Widgets.Purse("Gems", Area(336, 42, 264, 60, TopLeft), "gems", () => MenuMgr.Ins!.TopMgr.Gem.Value));
        return new Node("OnHookRewardPanel", Fill)
        {
            cargo, new ScreenFrame { Scenery = _ => Pier(), HasPurses = false }, new Purses { Gold = gold, Gems = gems }, new Group(), new Image { Alpha = 0, TakesTouches = true },
            new Node("Bg", Fill)
            {
                gold, gems,
                Widgets.Ribbon("Title", Area(960, 60, 888, 132, TopRight), new LanguageLabel { Value = "[[sea_cargo]]" }, "RibbonBlue"),
                Widgets.Timer("Time", Area(1224, 216, 360, 72, TopRight), cargo.Des),
                new Node("Posts", Area(714, 786, 1206, 400, BottomRight))
                {
                    Enumerable.Range(0, 6).Select(i => Widgets.Picture("Post", Spot(36 + i * 234, 0, 48, 400), "Skin/PierPost")).ToArray(),
                },
                Widgets.Picture("Pier", Area(714, 756, 1260, 66, BottomRight), "Skin/Pier"),
                cargo.Cells,
                Widgets.TextButton("Go", Area(972, 924, 408, 120, BottomRight), cargo.IslandName, Widgets.On(cargo.Go), icon: "range", size: 42),
                Widgets.TextButton("Receive", Area(1404, 900, 480, 144, BottomRight), "[[receive]]", Widgets.On(cargo.Receive), "Action", size: 72),
            },
        };
    }

    /// <summary>Side by side in the middle; the more there are, the narrower.</summary>
    static Place PlaceOf(int cell, int count)
    {
        float width = Math.Min(Widest, (Room + Gap) / count - Gap);
        return Box(width, High).At((cell - (count - 1) / 2f) * (width + Gap), 0);
    }

    static Node Pier()
    {
        var ship = new Body("Scenery/SupplyShip");
        Menu1AI.BraceYards(ship);
        var town = HarbourView.Town(HomeIsland.IsNight);
        town.Position = new(30, 0, 60);
        return new("Pier") { town, new Node("SupplyShip") { ship }.Moored(new(-34, 0, -40), 118), Vista.Eye(new(new(6, 20, -132), new(0, 21, 0), Angle: 38)) };
    }
}
