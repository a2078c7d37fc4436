using static Engine.Place;

namespace Korvane;

/// <summary>A medal with the flag that is fought for, between the scores of both sides.</summary>
partial class StrongholdUI
{
    /// <summary>The scores stand on the medal's side: when one swells, it grows away from the medal.</summary>
    [Template("Scenes/ModePlate1")]
    static Node Build()
    {
        var (own, enemy) = (Score(), Score());
        var plate = new StrongholdUI
        {
            Flag1 = Flag("Flag1", Palette.Own, -15), Flag2 = Flag("Flag2", Palette.Enemy, 15),
            FlagProcess = new Image("Skin/MedalFull") { FillKind = FillKind.Radial },
            SelfEmpty = Holder("Empty", Left, false), SelfFull = Holder("Full", Left, true),
            EnemyEmpty = Holder("Empty", Right, false), EnemyFull = Holder("Full", Right, true),
            SelfProcess = own, EnemyProcess = enemy,
            LockIcon = new Node("Lock", Box(54, 54)) { new Image("Icon/lock") },
            Tips = new Sentence(),
        };
        return new Node("Stronghold", Area(704, 24, 512, 96, Top))
        {
            plate,
            new Node("self", Inset(0, 8, 256, 8)) { new Image("Skin/SideOwn"), plate.SelfEmpty, plate.SelfFull, new Node("Text", Box(128, 72).On(Right).At(-62, 0)) { own } },
            new Node("enemy", Inset(256, 8, 0, 8)) { new Image("Skin/SideEnemy"), plate.EnemyEmpty, plate.EnemyFull, new Node("Text", Box(128, 72).On(Left).At(62, 0)) { enemy } },
            new Node("Medal", Box(124, 124))
            {
                new Image("Skin/Medal"), new Node("Fill", Fill) { plate.FlagProcess }, plate.Flag2, plate.Flag1, plate.LockIcon,
            },
            Sentence.Build("Text", Box(400, 46).On(Bottom).Around(Top).At(0, -22), plate.Tips),
        };
    }

    static Text Score() => new(Lettering.Heading.At(46)) { Content = "0%" };

    static Node Flag(string name, Color colour, float x) => new(name, Box(52, 52).At(x, 0)) { new Image("Skin/GoalFlag") { Color = colour } };

    static Node Holder(string name, Vector2 side, bool isFull) => new(name, Box(46, 46).On(side).At(side == Left ? 16 : -16, 0))
    {
        new Image("Skin/GoalFlag") { Color = isFull ? Palette.Gold : Palette.DeepInk with { A = 0.45f } },
    };
}
