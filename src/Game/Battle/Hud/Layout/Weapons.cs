using static Engine.Place;

namespace Korvane;

/// <summary>The guns under the right thumb, and around them what the ship has besides.</summary>
static class Weapons
{
    const float Sub = 62;

    /// <param name="ice">For the guns, the boost, the captain and the second weapon.</param>
    public static Node[] Build(ShipControl ship, CancelBtn cancel, ReadOnlySpan<Image> ice) =>
        [Cannon(cancel, ice[0]), SpeedUp(cancel, ice[1]), Skill(ship, cancel, ice[2]), SubWeapon(ship, cancel, ice[3])];

    static Node Cannon(CancelBtn cancel, Image ice)
    {
        var parts = RoundControl.Parts.For("Icon/main-gun", 120);
        return RoundControl.Build("cannon", RoundControl.Fire, 120, new CannonBtn { Parts = parts, Cancel = cancel }, ice);
    }

    static Node SpeedUp(CancelBtn cancel, Image ice)
    {
        var parts = RoundControl.Parts.For("Icon/boost", 66);
        return RoundControl.Build("speedUp", RoundControl.AroundFire(312), 66, new SpeedUpBtn { Parts = parts, Cancel = cancel }, ice);
    }

    static Node Skill(ShipControl ship, CancelBtn cancel, Image ice)
    {
        var parts = RoundControl.Parts.For(ShipResources.GetCaptainSkillSprById(ship.Info.CaptainCfgId), 72);
        var charges = new Text(Lettering.Number.At(26));
        var (circle, circleNode) = Circle(isSkill: true);
        var badge = new Node("NumBg", Box(40, 48).On(BottomRight)) { new Group { TakesTouches = false }, new Image("Skin/LevelShield"), new Node("Num", Fill) { charges } };
        var left = new Image("Skin/MarkRingFull") { FillKind = FillKind.Radial, Color = Palette.Quality[2].Lighter(0.4f) };
        var seal = new Node("Sealed", Box(138, 138).At(0, 3))
        {
            new Image("Skin/Seal"), new Node("Left", Inset(4, 4, 4, 4)) { left }, new Node("Icon", Box(84, 84)) { new Image("Icon/captain-skill-14") },
        };
        seal.Active = false;
        return RoundControl.Build("skill", RoundControl.AroundFire(358), 72, new SkillBtn
        {
            Parts = parts, Cancel = cancel, Ico = parts.Icon,
            SCUI = circle, NumBg = badge, NumText = charges, Sealed = seal, SealLeft = left,
        }, ice, circleNode, seal, badge);
    }

    /// <summary>By the ship's type: torpedoes, a crossbow or a flame gun.</summary>
    static Node SubWeapon(ShipControl ship, CancelBtn cancel, Image ice)
    {
        var parts = RoundControl.Parts.For(WeaponIcons.Of(ship.Rd.SubWeapon), Sub);
        var (name, control, more) = ship.Rd.SubWeapon switch
        {
            Weapon.Crossbow => Crossbow(parts, cancel),
            Weapon.Flame => ("shotgun", new ShotGunBtn { Parts = parts, Cancel = cancel }, []),
            _ => Torpedo(parts, cancel, ship),
        };
        return RoundControl.Build(name, RoundControl.AroundFire(266), Sub, control, ice, more);
    }

    static (string, ShipButton, Node[]) Crossbow(RoundControl.Parts parts, CancelBtn cancel)
    {
        var heat = new Image("Skin/HeatFull") { FillKind = FillKind.Radial, Fill = 0 };
        var bow = new SubGunBtn { Parts = parts, Cancel = cancel, Progress = heat };
        return ("subgun", bow, [new Node("Progress", Box(Sub * 2 + 50, Sub * 2 + 50)) { new Image("Skin/Heat"), new Node("Fill", Fill) { heat } }]);
    }

    static (string, ShipButton, Node[]) Torpedo(RoundControl.Parts parts, CancelBtn cancel, ShipControl ship)
    {
        var (circle, circleNode) = Circle(isSkill: false);
        bool isTwin = ship.Rd.SubWeapon == Weapon.TwinTorpedo;
        var rings = Enumerable.Range(0, isTwin ? 2 : 0).Select(_ => new Image("Skin/Shade") { FillKind = FillKind.Radial, Fill = 0 }).ToArray();
        var torpedo = new TorpedoBtn
        {
            Parts = parts, Cancel = cancel,
            SCUI = circle, Launchers = rings,
        };
        // A twin launcher shows which of its two tubes still loads.
        return ("torpedo", torpedo,
            [circleNode,
                .. rings.Select((ring, i) => new Node($"Tube{i + 1}", Box(46, 46).On(Bottom).Around(Middle).At(i == 0 ? -36 : 36, 4))
                {
                    new Image("Skin/RoundPlain"), new Node("Icon", Box(30, 30)) { new Image("Icon/torpedo") }, new Node("Fill", Inset(2, 2, 2, 2)) { ring },
                })]);
    }

    static (SkillCircleUI, Node) Circle(bool isSkill)
    {
        var circle = new SkillCircleUI
        {
            IsSkill = isSkill, Arrow = new Node("Arrow", Fill) { new Node("Head", Box(44, 28).On(Top).Around(Middle)) { new Image("Skin/AimArrow") } },
        };
        var node = new Node("Circle", Box(194, 194)) { new Image("Skin/AimRing"), circle, circle.Arrow };
        node.Active = false;
        return (circle, node);
    }
}
