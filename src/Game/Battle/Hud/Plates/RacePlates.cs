using static Engine.Place;

namespace Korvane;

/// <summary>The plates that compare two numbers. A mode's plate is the template "Scenes/ModePlate" with its number.</summary>
static class RacePlates
{
    [Template("Scenes/ModePlate2")]
    static Node Flags()
    {
        var (own, enemy, mine) = (Figure(), Figure(), new Text(Lettering.Heading.At(38)));
        var plate = new FlagBattleUI
        {
            SelfFlagsText = own, EnemyFlagsText = enemy, MyFlagsText = mine, TimeDownText = Clock(), LockImg = Lock(),
            BattleIcon = new Node("BattleIcon", Box(64, 64).On(Bottom).Around(Middle).At(0, -14)) { new Image("Icon/flag-free"), new Node("Text", Fill) { mine } },
        };
        return Build(plate, Score("SelfNum", own, Left, "Icon/flag-free"), Score("EnemyNum", enemy, Right, "Icon/flag-free"), "Skin/SideEnemy");
    }

    [Template("Scenes/ModePlate4")]
    static Node DeathMatch()
    {
        var plate = new DeathMatchUI { TeamKill1 = Figure(), TeamKill2 = Figure() };
        var medal = new Node("Medal", Box(124, 124)) { new Image("Skin/Medal"), new Node("Icon", Box(76, 76)) { new Image("Icon/battle") } };
        return Build(plate, Score("SelfNum", plate.TeamKill1, Left, "Icon/sunk"), Score("EnemyNum", plate.TeamKill2, Right, "Icon/sunk"), "Skin/SideEnemy", medal);
    }

    [Template("Scenes/ModePlate6")]
    static Node Teams()
    {
        var (own, enemy) = (Figure(), Figure());
        var plate = new KillBattleUI { SelfKillsText = own, EnemyKillsText = enemy, TimeDownText = Clock(), LockImg = Lock(), BattleIcon = Battle() };
        return Build(plate, Score("SelfNum", own, Left, "Icon/sunk"), Score("EnemyNum", enemy, Right, "Icon/sunk"), "Skin/SideEnemy");
    }

    [Template("Scenes/ModePlate7")]
    static Node Alone()
    {
        var (rank, kills, open) = (Figure(), Figure(), new Button());
        var plate = new AloneKillBattleUI
        {
            SelfRankText = rank, SelfKillsText = kills, TimeDownText = Clock(), LockImg = Lock(), BattleIcon = Battle(),
            RankBtn = new Node("RankBtn", Box(80, 80).On(Right).Around(Left).At(16, 0))
            {
                new Image("Skin/RoundPlain"), open, new Node("Icon", Box(52, 52)) { new Image("Icon/ranking") },
            },
        };
        open.Clicked += plate.ShowRank;
        var node = Build(plate, Score("RankText", rank, Left, "Icon/ranking"), Score("Kills", kills, Right, "Icon/sunk"), "Skin/SideOwn");
        node.Add(plate.RankBtn);
        return node;
    }

    /// <summary>With the clock in the middle.</summary>
    static Node Build(RacePlate plate, Node[] left, Node[] right, string rightLook)
    {
        plate.BattleIcon.Active = false;
        return Build(plate, left, right, rightLook,
            new Node("Clock", Box(192, 96)) { new Image("Skin/Plate"), new Node("Text", Inset(16, 6, 16, 6)) { plate.TimeDownText } },
            plate.LockImg, plate.BattleIcon);
    }

    static Node Build(ModePlate plate, Node[] left, Node[] right, string rightLook, params Node[] middle) => new("Stronghold", Area(732, 24, 456, 96, Top))
    {
        plate,
        new Node("self", Inset(0, 8, 228, 8)) { new Image("Skin/SideOwn"), left },
        new Node("enemy", Inset(228, 8, 0, 8)) { new Image(rightLook), right },
        middle,
    };

    /// <summary>When the number swells at the end, it does so away from its icon.</summary>
    static Node[] Score(string name, Text number, Vector2 side, string icon)
    {
        var (inwards, inner) = side == Left ? (1, Right) : (-1, Left);
        return [new Node(name, Box(60, 70).On(side).Around(inner).At(70 * inwards, 0)) { number }, new Node("Icon", Box(48, 48).On(side).At(70 * inwards, 0)) { new Image(icon) }];
    }

    static Text Figure() => new(Lettering.Heading.At(52)) { Content = "0" };

    static Text Clock() => new(Lettering.Heading.At(54));

    static Node Lock() => new("LockImg", Box(46, 46).On(Bottom).Around(Middle)) { new Image("Icon/lock") };

    static Node Battle() => new("BattleIcon", Box(46, 46).On(Bottom).Around(Middle)) { new Image("Icon/battle") };
}
