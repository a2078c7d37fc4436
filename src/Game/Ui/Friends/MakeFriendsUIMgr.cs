using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Looks for players by name, or shows some who would suit. Each can be asked once a search.</summary>
public sealed class MakeFriendsUIMgr : Component, ISingle<MakeFriendsUIMgr>
{
    public static MakeFriendsUIMgr? Ins => ISingle<MakeFriendsUIMgr>.Ins;

    public IReadOnlyList<MyFriend> FriendList { get; private set; } = [];

    /// <summary>Whom the player has asked since.</summary>
    public HashSet<long> HasDeal { get; } = [];

    public required ListView ListView { get; init; }
    public required Node NoText { get; init; }
    public required TextField NameInput { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>He has been asked here or from his profile.</summary>
    public void Mark(long player)
    {
        HasDeal.Add(player);
        ListView.Redraw();
    }

    protected override void OnShown()
    {
        NameInput.Content = "";
        Run(ISearch());
    }

    void Search(bool anew = false)
    {
        SoundMgr.Play("ButtonOn");
        if (anew) NameInput.Content = "";
        Run(ISearch());
    }

    async Routine ISearch() => Show(await Menu.Busy(MainClient.Ins!.SearchFriends(NameInput.Content)));

    internal void Show(SearchFriendsA found)
    {
        HasDeal.Clear();
        FriendList = [.. FriendState.Sorted(found.Friends.Select(MyFriend.ParseFrom))];
        NoText.Active = FriendList.Count == 0;
        ListView.Count = FriendList.Count;
        ListView.Refill();
    }

    void MakeFriend(long id)
    {
        SoundMgr.Play("ButtonOn");
        Run(IMakeFriend(id));
    }

    async Routine IMakeFriend(long id)
    {
        Menu.ShowTips(TipsOf(await Menu.Busy(MainClient.Ins!.MakeFriends(id))));
        Mark(id);
    }

    /// <summary>What comes of asking somebody.</summary>
    public static string TipsOf(MakeFriendA.Types.Rlt rlt) => rlt switch
    {
        MakeFriendA.Types.Rlt.Success => "[[make_friends_tips]]",
        MakeFriendA.Types.Rlt.ErrRepeated => "[[make_friends_repeated_tips]]",
        MakeFriendA.Types.Rlt.ErrTaFriendsFull => "[[ta_friends_full_tips]]",
        MakeFriendA.Types.Rlt.ErrFriendsFull => "[[friends_full_tips]]",
        _ => "[[refused]]",
    };

    public static Node Build()
    {
        MakeFriendsUIMgr search = null!;
        search = new MakeFriendsUIMgr
        {
            ListView = new ListView { Cell = () => Player(search), Spacing = 12 }, NameInput = new TextField { Limit = 20 },
            NoText = Widgets.Words("NoText", Area(984, 264, 900, 240, TopRight), "[[no_has_one]]", Lettering.Title),
        };
        search.NoText.Active = false;
        search.NameInput.Submitted += _ => search.Search();
        return new Node("Search", Fill)
        {
            search, new Follows(search.ListView.Redraw), Widgets.Picture("Glass", Fill, "Skin/SpyGlass"),
            Widgets.RoundButton("Others", Area(984, 153, 78, 78, TopRight), "refresh", Widgets.On(() => search.Search(anew: true))),
            Widgets.Field("Name", Area(1077, 150, 513, 84, TopRight), search.NameInput, "[[friends_name]]"),
            Widgets.TextButton("Search", Area(1614, 144, 270, 96, TopRight), "[[search]]", Widgets.On(() => search.Search()), "Action", "search", 40),
            new Node("List", Inset(984, 36, 36, 264)) { search.ListView }, search.NoText,
        };
    }

    static Node Player(MakeFriendsUIMgr search)
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        Node add = Widgets.TextButton("Btn", Box(240, 72).On(Right).At(-24, 0), "[[friends_add]]", Widgets.On(() => search.MakeFriend(line.Id)), "Confirm", "plus", 34),
            asked = Widgets.Words("Asked", Box(240, 72).On(Right).At(-24, 0), "[[friends_asked]]", Lettering.Body.In(Palette.ParchmentShade));
        var row = Widgets.PlayerLine(Row(120), out line, hasPlace: false, hasBelow: true, name: 220, Widgets.Score(Box(200, 54).On(Right).At(-276, 0), score), add, asked);
        row.Add(new Cell(index =>
        {
            var player = search.FriendList[index];
            line.Show(player.Id, player.Name, player.Region, player.Score);
            FriendState.Of(player.State).ShowOn(line);
            score.Content = LanguagesTool.Number(player.Score);
            bool isFriend = GameData.MyFriends.ContainsKey(player.Id), isAsked = search.HasDeal.Contains(player.Id);
            (add.Active, asked.Active) = (!isAsked && !isFriend, isAsked && !isFriend);
        }));
        return row;
    }
}
