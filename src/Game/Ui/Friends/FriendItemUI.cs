using static Engine.Place;

namespace Korvane;

/// <summary>A friend's plate: where he is, and what one can do with him.</summary>
public sealed class FriendItemUI : Component
{
    const float High = 162;

    public MyFriend? Friend { get; private set; }
    public required bool IsLeft { get; init; }

    public required Image LvIcon { get; init; }
    public required Image Flag { get; init; }
    public required Text Name { get; init; }
    public required Image StateDot { get; init; }
    public required LanguageLabel State { get; init; }
    public required Node DelBtn { get; init; }
    public required Node SendGoldBtn { get; init; }

    /// <summary>He has written something new.</summary>
    public required Node Unread { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    void Show(MyFriend friend)
    {
        Friend = friend;
        LvIcon.Sprite = MenuMgr.GetRankSprsSpr(GameData.GetArenaLvByScore(friend.Score) - 1);
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(friend.Region));
        Name.Content = friend.Name;
        var state = FriendState.Of(friend.State);
        State.Value = state.Words;
        State.UpdateParams(state.Values);
        State.Get<Text>().Color = state.Colour;
        StateDot.Color = friend.State > 0 ? Palette.Iron.Lighter(0.3f) : state.Colour;
        SendGoldBtn.Active = !friend.IsSendedGold;
        DelBtn.AnchoredX = friend.IsSendedGold ? -156 : -237;
        Unread.Active = GameData.NewFriendMessage.Contains(friend.Id);
    }

    void DelFriend()
    {
        SoundMgr.Play("ButtonOn");
        var (id, name) = (Friend!.Id, Friend.Name);
        var prompt = Menu.ShowPromptDialog("[[del_friend_tips]]", 2);
        prompt.SetParams(name.Plain());
        prompt.SetBtn1ClickedEvent(() => Menu.Play(Del(id)));
    }

    static async Routine Del(long id)
    {
        await Menu.Busy(MainClient.Ins!.DelFriend(id));
        GameData.MyFriends.Remove(id);
        GameData.NewFriendMessage.Remove(id);
        GameData.HasChanged();
    }

    void ShowChat()
    {
        SoundMgr.Play("ButtonOn");
        FriendChatMgr.Show(Friend!.Id);
    }

    /// <summary>Two friends, with the pier between them.</summary>
    public static Node Pair(FriendsUIMgr friends)
    {
        FriendItemUI[] plates = [Make(Box(624, High).On(Left).At(36, 0), isLeft: true), Make(Box(624, High).On(Right).At(-36, 0), isLeft: false)];
        friends.Plates.AddRange(plates);
        return new("Pair", Row(High))
        {
            new Cell(index =>
            {
                for (int i = 0; i < plates.Length; i++)
                {
                    int friend = index * 2 + i;
                    plates[i].Node.Active = friend < friends.FriendList.Count;
                    if (friend < friends.FriendList.Count) plates[i].Show(friends.FriendList[friend]);
                }
            }), plates.Select(plate => plate.Node).ToArray(),
        };
    }

    static FriendItemUI Make(Place place, bool isLeft)
    {
        FriendItemUI plate = null!;
        plate = new FriendItemUI
        {
            IsLeft = isLeft, LvIcon = new Image(), Flag = new Image(), Name = new Text(Lettering.Title) { Align = Align.Left, HasMarkup = false },
            StateDot = new Image("Skin/StateDot"), State = new LanguageLabel(), Unread = Widgets.Dot(),
            DelBtn = Widgets.RoundButton("DelBtn", Box(54, 54).On(Right).Around(Middle).At(-237, 0), "bin", Widgets.On(() => plate.DelFriend())),
            SendGoldBtn = Widgets.RoundButton("SendGoldBtn", Box(76, 76).On(Right).Around(Middle).At(-156, 0),
                "gold", Widgets.On(() => FriendsUIMgr.SendGold(plate.Friend!.Id)), "Confirm"),
        };
        var chat = Widgets.RoundButton("ChatBtn", Box(76, 76).On(Right).Around(Middle).At(-66, 0), "chat", Widgets.On(() => plate.ShowChat()));
        chat.Add(plate.Unread);
        _ = new Node("Friend", place)
        {
            plate, new Image("Skin/Plate"), Widgets.On(() => PlayerInfoSceneMgr.Show(plate.Friend!.Id)),
            new Node("League", Spot(20, 36, 90, 90)) { plate.LvIcon },
            new Node("Flag", Spot(126, 39, 54, 36)) { plate.Flag }, new Node("Name", Spot(194, 30, 164, 54)) { plate.Name },
            new Node("Dot", Spot(128, 99, 16, 16)) { plate.StateDot }, Widgets.Label("State", Spot(156, 86, 200, 42), plate.State, Lettering.Body, Align.Left),
            plate.DelBtn, plate.SendGoldBtn, chat,
        };
        return plate;
    }
}
