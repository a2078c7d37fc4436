using static Engine.Place;

namespace Korvane;

/// <summary>A talk from ship to ship, along a string between two tins. Beside it all friends, to talk with another.</summary>
public sealed class FriendChatMgr : BaseDialog, ISingle<FriendChatMgr>, IDraws
{
    public static FriendChatMgr? Ins => ISingle<FriendChatMgr>.Ins;

    IReadOnlyList<MyFriend> _friends = [];
    bool _isNew = true;

    /// <summary>With whom one talks. He stays the same, wherever he stands in the list.</summary>
    public long FriendId { get; private set; }

    public required ListView ListView { get; init; }
    public required ChatList Lines { get; init; }
    public required ChatInput MessageInput { get; init; }
    public required Text Title { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Show(long friend) => Menu.Open<FriendChatMgr>(chat => chat.TalkTo(friend));

    public void TalkTo(long friend)
    {
        FriendId = friend;
        MessageInput.To = $"{friend}";
        _isNew = true;
        GameData.HasChanged();
    }

    public void Draw()
    {
        if (!GameData.MyFriends.TryGetValue(FriendId, out var friend))
        {
            CloseAnim();        // he is no friend any more
            return;
        }
        _friends = [.. FriendState.Sorted(GameData.MyFriends.Values)];
        ListView.Show(_friends.Count);
        if (GameData.NewFriendMessage.Contains(FriendId) || _isNew)
            GameData.SaveFriendMessageLooked(FriendId);
        Title.Content = friend.Name;
        MessageInput.Field.Hint!.Get<LanguageLabel>().UpdateParams(friend.Name.Plain());
        if (_isNew) Lines.Show([]);
        Lines.Show(from chat in friend.ChatList
            let said = ChatText.Read(chat.Msg)
            where said != null
            orderby chat.SendAt, chat.Id
            select new ChatEntry(chat.Id, () => ChatTextItemUI.Make(said.Value, chat.SendAt, chat.SenderId), chat.SenderId));
        _isNew = false;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Draw();
        ListView.Refill(Math.Max(0, _friends.ToList().FindIndex(friend => friend.Id == FriendId) - 3));
    }

    [Template("Scenes/FriendChatDialog")]
    static Node Build()
    {
        FriendChatMgr chat = null!;
        var lines = ChatList.Make("Lines", Inset(540, 156, 36, 372), "[[chat_none]]", out var list);
        chat = new FriendChatMgr
        {
            ListView = new ListView { Cell = () => Friend(chat), Spacing = 12 }, Lines = list,
            MessageInput = new ChatInput { To = "[[friend_chat_say]]", Say = words => MainClient.Ins!.FriendChatTalk(words, chat.FriendId) },
            Title = new Text(Lettering.Heading.At(58)) { HasMarkup = false },
        };
        chat.PlayAnimation = false;
        return new Node("FriendChat", Fill)
        {
            chat, new ScreenFrame { Scenery = _ => Sea(), HasPurses = false }, new Group(),
            new Image { Color = Color.White with { A = 0 }, TakesTouches = true }, new Follows(chat.Draw),
            new Node("Bg", Fill)
            {
                Widgets.Picture("Depth", Inset(0, 0, 0, 300), "Skin/Depth"),
                new Node("Friends", new(BottomLeft, TopLeft, Left, new(36, 0), new(456, -72)))
                {
                    new Image("Skin/Plate"), new Node("List", Inset(27, 30, 27, 30)) { chat.ListView },
                },
                Widgets.Picture("String", Area(798, 150, 768, 120, Top), "Skin/TinString"),
                new Node("Title", Area(984, 183, 396, 108, Top)) { new Image("Skin/RibbonBlue"), new Node("Text", Inset(78, 26, 78, 8)) { chat.Title } },
                lines, chat.MessageInput.Build(new(BottomLeft, BottomRight, Bottom, new(252, 36), new(-576, 108)), button: 276),
                Widgets.Cross(() => chat.CloseAnim("ButtonOff"), Area(1800, 36, 84, 84, TopRight)),
            },
        };
    }

    static Node Friend(FriendChatMgr chat)
    {
        var dot = Widgets.Dot();
        dot.Anchored = new(-21, -21);
        MyFriend shown = null!;
        var row = Widgets.PlayerLine(Row(108), out var line, hasPlace: false, hasBelow: true, name: 196, dot);
        row.Add(Widgets.Pressed("Choose", Fill, null, Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            chat.TalkTo(shown.Id);
        })));
        row.Add(new Cell(index =>
        {
            shown = chat._friends[index];
            line.IsChosen = shown.Id == chat.FriendId;
            line.Show(shown.Id, shown.Name, shown.Region, shown.Score);
            FriendState.Of(shown.State).ShowOn(line);
            dot.Active = GameData.NewFriendMessage.Contains(shown.Id) && shown.Id != chat.FriendId;
        }));
        return row;
    }

    static Node Sea() => new("Sea")
    {
        new Surroundings { Weather = Weather.Of("KettleBay") with { Swell = 0.1f } }, Vista.Eye(new(new(0, 14, -240), new(0, -38, 40), Angle: 42)),
        new Node("Friend") { new Body(ShipResources.ShipPath(3)) }.Moored(new(-50, 0, 34), 102), ShipSkin.OwnShip(GameData.MyPlayerInfo!.NowShip).Moored(new(146, 0, 34), 258),
    };
}
