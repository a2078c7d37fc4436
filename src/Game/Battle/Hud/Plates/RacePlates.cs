using static Engine.Place;

namespace Korvane;

/// <summary>The plates of the kill races. A mode's plate is the template "Scenes/ModePlate" with its number.</summary>
static class RacePlates
{
    [Template("Scenes/ModePlate6")]
    static Node Teams()
    {
        var (own, enemy) = (Figure(), Figure());
        var plate = new KillBattleUI { SelfKillsText = own, EnemyKillsText = enemy, TimeDownText = new Text(Lettering.Heading.At(54)), LockImg = Lock(), BattleIcon = Battle() };
        return Build(plate, Score("SelfNum", own, Left, "Icon/sunk"), Score("EnemyNum", enemy, Right, "Icon/sunk"), "Skin/SideEnemy");
    }

    [Template("Scenes/ModePlate7")]
    static Node Alone()
    {
        var (rank, kills, open) = (Figure(), Figure(), new Button());
        var plate = new AloneKillBattleUI
        {
            SelfRankText = rank, SelfKillsText = kills, TimeDownText = new Text(Lettering.Heading.At(54)), LockImg = Lock(), BattleIcon = Battle(),
            RankBtn = new Node("RankBtn", Box(80, 80).On(Right).Around(Left).At(16, 0)) { new Image("Skin/RoundPlain"), open, new Node("Icon", Box(52, 52)) { new Image("Icon/ranking") { TakesTouches = false } } },
        };
        open.Clicked += plate.ShowRank;
        var node = Build(plate, Score("RankText", rank, Left, "Icon/ranking"), Score("Kills", kills, Right, "Icon/sunk"), "Skin/SideOwn");
        node.Add(plate.RankBtn);
        return node;
    }

    static Node Build(RacePlate plate, Node[] left, Node[] right, string rightLook)
    {
        plate.BattleIcon.Active = false;
        return new Node("Stronghold", Area(732, 24, 456, 96, Top))
        {
            plate,
            new Node("self", Inset(0, 8, 228, 8)) { new Image("Skin/SideOwn") { TakesTouches = false }, left },
            new Node("enemy", Inset(228, 8, 0, 8)) { new Image(rightLook) { TakesTouches = false }, right },
            new Node("Clock", Box(192, 96)) { new Image("Skin/Plate") { TakesTouches = false }, new Node("Text", Inset(16, 6, 16, 6)) { plate.TimeDownText } },
            plate.LockImg, plate.BattleIcon,
        };
    }

    static Node[] Score(string name, Text number, Vector2 side, string icon)
    {
        float inwards = side == Left ? 1 : -1;
        return [new Node(name, Box(60, 70).On(side).At(10 * inwards, 0)) { number }, new Node("Icon", Box(48, 48).On(side).At(70 * inwards, 0)) { new Image(icon) { TakesTouches = false } }];
    }

    static Text Figure() => new(Lettering.Heading.At(52)) { Content = "0" };

    static Node Lock() => new("LockImg", Box(46, 46).On(Bottom).Around(Middle)) { new Image("Icon/lock") { TakesTouches = false } };

    static Node Battle() => new("BattleIcon", Box(46, 46).On(Bottom).Around(Middle)) { new Image("Icon/battle") { TakesTouches = false } };
}
