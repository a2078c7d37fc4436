using static Engine.Place;

namespace Korvane;

/// <summary>All friends, two in a row on both sides of the pier, with gold for everybody once a day.</summary>
public sealed class FriendsUIMgr : Component, ISingle<FriendsUIMgr>, IDraws
{
    const int All = -1;

    string _wanted = "";

    public static FriendsUIMgr? Ins => ISingle<FriendsUIMgr>.Ins;

    /// <summary>Those that are listed.</summary>
    public IReadOnlyList<MyFriend> FriendList { get; private set; } = [];

    /// <summary>The plates that the list has made; some are out of sight.</summary>
    public List<FriendItemUI> Plates { get; } = [];

    public required ListView ListView { get; init; }
    public required LanguageLabel NoText { get; init; }

    /// <summary>Leads to those who may become some.</summary>
    public required Node FindBtn { get; init; }
    public required Text FriendsNum { get; init; }
    public required TextField NameInput { get; init; }
    public required Button GoldBtn { get; init; }

    /// <summary>Somebody wants to be friends.</summary>
    public required Node Dot { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        FriendList = [.. FriendState.Sorted(GameData.MyFriends.Values.Where(friend => friend.Name.Contains(_wanted, StringComparison.OrdinalIgnoreCase)))];
        ListView.Show((FriendList.Count + 1) / 2);
        NoText.Node.Parent!.Active = FriendList.Count == 0;
        FindBtn.Active = GameData.MyFriends.Count == 0;
        NoText.Node.Parent.Height = FindBtn.Active ? 330 : 186;
        NoText.Value = _wanted == "" ? "[[no_has_friends]]" : "[[no_has_one]]";
        FriendsNum.Content = $"{GameData.MyFriends.Count} / {Config.game_config.Row.FriendMaxNum}";
        Dot.Active = GameData.ApplyMakeFriendsList.Count > 0;
        bool canGive = GameData.MyFriends.Values.Any(friend => !friend.IsSendedGold);      // also to those whom the search hides
        GoldBtn.Get<ButtonTouch>().SetInteractable(canGive);
        GoldBtn.Get<Image>().Sprite = canGive ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
    }

    /// <summary>It opens on all of them.</summary>
    protected override void OnShown()
    {
        NameInput.Content = _wanted = "";
        ListView.Refill();
    }

    void Search()
    {
        SoundMgr.Play("ButtonOn");
        _wanted = NameInput.Content.Trim();
        Draw();
        ListView.Refill();
    }

    /// <param name="to">Everybody, if it is <see cref="All"/>.</param>
    public static void SendGold(long to = All)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(Send(to));
    }

    static async Routine Send(long to) => Menu.ShowTips(await Menu.Busy(MainClient.Ins!.SendGold(to)) ? "[[send_gold_tips]]" : "[[refused]]");

    static void ShowApplyList()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<ApplyMakeFriendsMgr>();
    }

    public static Node Build()
    {
        FriendsUIMgr friends = null!;
        var dot = Widgets.Dot();
        var requests = Widgets.TextButton("Btn2", Area(792, 936, 420, 96, Bottom), "[[friends_requests]]", Widgets.On(ShowApplyList), icon: "mail", size: 34);
        requests.Add(dot);
        friends = new FriendsUIMgr
        {
            ListView = new ListView { Cell = () => FriendItemUI.Pair(friends), Spacing = 24 }, NoText = new LanguageLabel(),
            FindBtn = Widgets.TextButton("Find", Box(480, 120).On(Bottom).At(0, 48), "[[friends_find]]", Widgets.On(() => FriendsSceneMgr.Ins!.Turn(1)), "Action", "search", 46),
            FriendsNum = new Text(Lettering.Number), NameInput = new TextField { Limit = 16 }, GoldBtn = Widgets.On(() => SendGold()), Dot = dot,
        };
        friends.NameInput.Submitted += _ => friends.Search();
        return new Node("Friends", Fill)
        {
            friends, new Follows(friends.Draw),
            Widgets.Picture("Depth", new(BottomLeft, BottomRight, Bottom, default, new(0, 240)), "Skin/Depth"),
            new Node("List", Inset(0, 174, 0, 138)) { friends.ListView },
            new Node("Nobody", Box(900, 330).At(0, 18)) { new Image("Skin/Plate"), Widgets.Label("NoText", Box(840, 114).On(Top).At(0, -36), friends.NoText, Lettering.Title.At(35)), friends.FindBtn },
            Widgets.Purse("Count", Area(36, 948, 204, 72, BottomLeft), "friends", friends.FriendsNum),
            Widgets.Field("Name", Area(276, 948, 384, 72, BottomLeft), friends.NameInput, "[[friends_name]]"),
            Widgets.RoundButton("Search", Area(675, 945, 78, 78, BottomLeft), "search", Widgets.On(() => friends.Search())),
            requests, Widgets.TextButton("Gold", Area(1260, 912, 624, 132, BottomRight), "[[friends_gold]]", friends.GoldBtn, "Action", "gold", 50),
        };
    }
}
