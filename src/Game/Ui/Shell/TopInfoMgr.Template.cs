using static Engine.Place;

namespace Korvane;

partial class TopInfoMgr
{
    [Template("Scenes/Top")]
    static Node Build()
    {
        var top = new TopInfoMgr
        {
            Name = new Text(Lettering.Title.At(34)) { Align = Align.Left, HasMarkup = false },
            Flag = new Image(),
            RankIcon = new Image(),
            Score = new Amount(),
            Gold = new Amount(),
            Gem = new Amount(),
            MenuBtn = Widgets.On(() => MenuMgr.Ins!.ShowLeftMenu()),
            FriendBtn = Widgets.On(ToFriends),
            ShopBtn = Widgets.On(() => ShopSceneMgr.Open(ShopSection.Offers)),
            Waiting = new Text(Lettering.Number.At(24) with { Outline = 0 }),
            Player = new Node("Player", Area(128, 26, 408, 96, TopLeft)),
            Purses = new Node("Right", Fill),
        };
        DrawPlayer(top);
        top.Purses.Add(Purse("GoldBtn", Area(1320, 42, 276, 60, TopRight), "gold", top.Gold, () => MenuMgr.Ins!.ToGoldShop()));
        top.Purses.Add(Purse("DiamondBtn", Area(1620, 42, 264, 60, TopRight), "gems", top.Gem, () => MenuMgr.Ins!.ToDiamondShop()));
        return new Node("Top", Fill)
        {
            top,
            new Node("Left", Fill)
            {
                WithCount(Widgets.RoundButton("MenuBtn", Area(36, 32, 84, 84, TopLeft), "menu", top.MenuBtn), top.Waiting),
                top.Player,
            },
            top.Purses,
            WithDot(Widgets.RoundButton("FriendBtn", Area(1710, 36, 72, 72, TopRight), "friends", top.FriendBtn)),
            WithDot(Widgets.WithPadlock(
                Widgets.RoundButton("ShopBtn", Area(1806, 36, 72, 72, TopRight), "shop", top.ShopBtn), Box(38, 38).On(BottomRight).Around(Middle).At(-10, 14))),
        };
    }

    /// <summary>His league says what opens next; his name leads to his profile.</summary>
    static void DrawPlayer(TopInfoMgr top)
    {
        top.Player.Add(Widgets.Picture("Plate", Inset(58, 7, 2, 7), "Skin/Plate"));
        top.Player.Add(Widgets.Pressed("Sign", Inset(120, 7, 2, 7), null, Widgets.On(() => MenuMgr.Ins!.ShowRename()),
            new Node("Name", Inset(22, 38, 96, 8)) { top.Name },
            Widgets.Icon("Cup", Box(28, 28).On(BottomLeft).At(20, 8), "score-cup"),
            new Node("Score", Inset(54, 8, 96, 44)) { new Text(Lettering.Number.At(26).In(Palette.Gold.Lighter(0.3f))) { Align = Align.Left }, top.Score },
            new Node("Flag", Box(60, 40).On(Right).At(-24, 0)) { top.Flag }));
        top.Player.Add(Widgets.Pressed("League", Box(116, 116).On(Left), null, Widgets.On(() => MenuMgr.Ins!.ShowUnlockItem()), new Node("Icon", Fill) { top.RankIcon }));
    }

    static Node Purse(string name, Place place, string icon, Amount amount, Action more) => Widgets.Pressed(name, place, null, Widgets.On(more),
        new Node("Purse", Inset(30, 6, 24, 6)) { new Image("Skin/Purse") },
        new Node("Amount", Inset(63, 6, 57, 6)) { new Text(Lettering.Number.At(32)) { Align = Align.Right }, amount },
        Widgets.Icon("Image", Box(64, 64).On(Left), icon),
        new Node("More", Box(44, 44).On(Right).At(-2, -2)) { new Image("Skin/RoundConfirm"), Widgets.Icon("Icon", Inset(6, 8, 6, 4), "plus") });

    static Node WithDot(Node button)
    {
        button.Add(Widgets.Dot());
        return button;
    }

    static Node WithCount(Node button, Text count)
    {
        button.Add(new Node("Dot", Box(36, 36).On(TopRight).Around(Middle).At(-10, -10)) { new Image("Skin/Badge"), new Node("Text", Inset(4, 2, 4, 2)) { count } });
        return button;
    }

    static void ToFriends()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Open<FriendsSceneMgr>();
    }
}
