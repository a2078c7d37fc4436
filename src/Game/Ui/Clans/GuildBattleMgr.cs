using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The clan's battle rooms. Who has joined one sees that one alone, and talks with those in it.</summary>
public sealed class GuildBattleMgr : Component, IDraws
{
    readonly List<MyClanMatchRoom> _rooms = [];
    readonly List<MyClanBattleChat> _talk = [];
    static Job? _leaving;
    long _shown;

    /// <summary>He sat in a room when his line was cut, and wanted to stay.</summary>
    bool _wasInRoom;

    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    /// <summary>All rooms, and what opens one.</summary>
    public required Node Rooms { get; init; }

    /// <summary>The room in which the player is, with its talk.</summary>
    public required Node Joined { get; init; }

    public required GuildBattleItemUI CurItem { get; init; }
    public required ChatList Talk { get; init; }
    public required ChatInput MessageInput { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    /// <summary>Where the player waits for a battle.</summary>
    public static MyClanMatchRoom? FindOwnRoom() => GameData.MyPlayerInfo!.ClanTag == "" ? null : GameData.ClanMatchRooms.Values.FirstOrDefault(room => MyClanMatchRoom.IsOpen(room.Id) && room.GetPlayerById(GameData.MyPlayerInfo!.Id) != null);

    public void Draw()
    {
        var own = FindOwnRoom();
        if (own?.Id != _shown)
        {
            _shown = own?.Id ?? 0;
            MessageInput.To = $"clan {_shown}";
            _talk.Clear();
            Talk.Show([]);
        }
        (Joined.Active, Rooms.Active) = (own != null, own == null);
        if (own != null) CurItem.Init(own);
        _rooms.Clear();
        _rooms.AddRange(GameData.ClanMatchRooms.Values.Where(room => MyClanMatchRoom.IsOpen(room.Id)).OrderBy(room => room.CreateTime));
        EmptyText.Active = _rooms.Count == 0;
        ListView.Show(_rooms.Count);
    }

    /// <summary>From a line of the clan's chat.</summary>
    public void JoinRoomByChat(long room)
    {
        if (Menu.MayBegin()) Join(room);
    }

    /// <summary>That he is in comes as a push, to the whole clan.</summary>
    public static void Join(long room) => Menu.Play(IJoin(room));

    static async Routine IJoin(long room)
    {
        if (FindOwnRoom()?.Id == room) return;
        switch (await Menu.Busy(Client.JoinClanMatchRoom(room)))
        {
            case JoinClanMatchRoomA.Types.Rlt.ErrFull: Menu.ShowPromptDialog("[[room_is_full]]", 1); break;
            case JoinClanMatchRoomA.Types.Rlt.ErrOther: Menu.ShowPromptDialog("[[bad_room]]", 1); break;
        }
    }

    public static void Leave()
    {
        SoundMgr.Play("ButtonOff");
        _leaving = Menu.Play(ILeave());
    }

    /// <summary>If the server knows nothing of it, the room was over already.</summary>
    static async Routine ILeave()
    {
        if (!await Menu.Busy(Client.LeaveClanMatchRoom(GameData.ClanMatchRoomId))) await Client.SearchClanMatchRoom();
    }

    static void InitiateBattle()
    {
        if (!Menu.MayBegin()) return;
        SoundMgr.Play("ButtonOn");
        Menu.ChangeToBattleReady(fromGuild: true, isSelfCreate: true, fromTeam: false);
    }

    protected override void OnCreated()
    {
        MainClient.Ins?.OnClanBattleChat += Hear;
        MainClient.Ins?.OnDisconnected += LoseLine;
        MainClient.Ins?.ReconnectEndCallback += CheckBattle;
    }

    protected override void OnDestroyed()
    {
        MainClient.Ins?.OnClanBattleChat -= Hear;
        MainClient.Ins?.OnDisconnected -= LoseLine;
        MainClient.Ins?.ReconnectEndCallback -= CheckBattle;
    }

    /// <summary>Once for each try to bring it back, too.</summary>
    void LoseLine() => _wasInRoom |= _shown != 0 && _leaving is not { IsRunning: true };

    /// <summary>The room may have gone into battle while his line was cut, or on without him.</summary>
    void CheckBattle(bool isBack, string refusal)
    {
        if (isBack) Play(ICheckBattle());
        else World.Scenes.Load("login");
    }

    async Routine ICheckBattle()
    {
        if (!await Menu.GoToBattle(guild: true) && _wasInRoom && FindOwnRoom() == null) Menu.ShowTips("[[team_destroy_tips]]");
        _wasInRoom = false;
    }

    /// <summary>The back key leaves the room: the menu's own way back is closed meanwhile.</summary>
    protected override void OnFrame()
    {
        bool isInFront = Menu.Frames.LastOrDefault() is { } front && front == Node.FindAbove<ScreenFrame>();
        if (Input.Back && _shown != 0 && isInFront && !Menu.HasDialog && !Menu.Loading.Node.Active) Leave();
    }

    internal void Hear(MyClanBattleChat chat)
    {
        if (chat.RoomId != GameData.ClanMatchRoomId || GameData.SilencedPlayers.Contains(chat.SenderId) || _talk.Exists(line => line.Id == chat.Id)) return;
        _talk.Add(chat);
        Talk.Show(_talk.Select(line => (Line: line, Said: ChatText.Read(line.Msg, mayBeShort: true))).Where(line => line.Said != null)
            .Select(line => new ChatEntry(line.Line.Id, () => ChatTextItemUI.Make(line.Said!.Value, line.Line.SendAt, line.Line.SenderId), line.Line.SenderId)));
    }

    public static Node Build()
    {
        Node joined = GuildBattleItemUI.Make("Room", Area(36, 144, 1848, 240, Top), out var own), talk = ChatList.Make("Talk", new(Bottom, Top, Middle, new(0, -130.5f), new(1812, -549)), "[[chat_none]]", out var lines);
        lines.EmptyText.AnchoredY = 90;      // over the heads of the captains at the table
        GuildBattleMgr page = null!;
        page = new GuildBattleMgr
        {
            ListView = new ListView { Cell = () => Room(page), Spacing = 18 },
            EmptyText = Widgets.Words("EmptyText", Inset(0, 174, 0, 132), "[[clan_rooms_none]]", Lettering.Title),
            Rooms = new Node("Rooms", Fill), Joined = new Node("Joined", Fill), CurItem = own, Talk = lines,
            MessageInput = new ChatInput { To = "[[room_say]]", Say = words => Client.ClanBattleTalk(words) },
        };
        page.Rooms.Add((Node[])
        [
            new("List", new(Bottom, Top, Middle, new(0, 21), new(1848, -306))) { page.ListView }, page.EmptyText,
            Widgets.TextButton("Open", Area(624, 924, 672, 120, Bottom), "[[clan_room_open]]", Widgets.On(InitiateBattle), "Action", "battle", 56),
        ]);
        page.Joined.Add((Node[])[joined, talk, page.MessageInput.Build(Area(54, 930, 1812, 114, Bottom))]);
        return new("Battles", Fill) { page, new Follows(page.Draw) { Interval = 1 }, page.Rooms, page.Joined };
    }

    static Node Room(GuildBattleMgr page)
    {
        var cell = GuildBattleItemUI.Make("Room", Row(240), out var item);
        cell.Add(new Cell(index => item.Init(page._rooms[index])));
        return cell;
    }
}
