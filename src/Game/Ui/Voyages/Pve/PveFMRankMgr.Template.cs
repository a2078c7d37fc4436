using static Engine.Place;

namespace Korvane;

public sealed partial class PveFMRankMgr
{
    [Template("Scenes/PveFMRankPanel")]
    static Node Build()
    {
        PveFMRankMgr ranks = null!;
        var own = PveFmRankItemUI.Build(Area(600, 954, 924, 90, BottomRight), null);
        ranks = new PveFMRankMgr
        {
            ListView = new ListView { Cell = () => PveFmRankItemUI.Build(Row(84).On(Top), i => ranks[i]), Spacing = 12 },
            ListView2 = new ListView { Cell = () => PveFmRankRewardItemUI.Build(() => ranks.OwnBand), Spacing = 12 },
            ListView3 = new ListView { Cell = () => PveFmRankBtnItemUI.Build(() => ranks.ShipId, id => ranks.ChangeShip(id)), Spacing = 9, Sideways = true },
            Own = own.Get<PveFmRankItemUI>(), ShipName = new LanguageLabel(),
        };
        own.Add(Widgets.Pressed("Find", Fill, null, Widgets.On(() => ranks.SelfItemOnclick())));
        return Widgets.Screen(ranks, "[[pve_name]]", () => ranks.CloseAnim("ButtonOff"), new ScreenFrame { HasVeil = false },
            new Node("Ships", Area(36, 140, 1848, 116, Top)) { ranks.ListView3 },
            Widgets.Label("ShipName", Area(36, 936, 528, 96, BottomLeft), ranks.ShipName, Lettering.Heading.At(84)),
            new Node("Players", Area(600, 276, 924, 666, TopRight)) { ranks.ListView },
            own,
            new Node("Rewards", Area(1548, 276, 336, 768, TopRight)) { new Image("Skin/Plate"), new Node("List", Inset(24, 24, 24, 24)) { ranks.ListView2 } });
    }

    static Node Sea(int shipId)
    {
        var ship = ShipSkin.OwnShip(shipId);
        (ship.Position, ship.Heading) = (new(-60, 0, 4), 148);
        var monster = new Node("Monster") { new Body("Scenery/SeaMonster") };
        (monster.Position, monster.Heading) = (new(-126, 0, 262), 164);
        var night = Weather.Of("HarbourNight") with { Swell = 0.5f, SunLight = new(0.62f, 0.72f, 1.1f), SkyLight = new(0.24f, 0.32f, 0.62f) };
        return new Node("Sea") { new Surroundings { Weather = night }, Vista.Eye(new(new(0, 22, -116), new(0, 24, 40), Angle: 42)), ship, monster };
    }
}
