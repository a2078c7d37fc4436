using static Engine.Place;

namespace Korvane;

/// <summary>A battle room: ships lie side by side at a pier, and free berths wait for more.</summary>
public sealed class GuildBattleItemUI : Component
{
    static readonly Dictionary<RoomDeed, (string Text, string Look, bool IsOn)> _looks = new()
    {
        [RoomDeed.Join] = ("[[join]]", "Confirm", true), [RoomDeed.Full] = ("[[clan_room_full]]", "Confirm", false), [RoomDeed.Elsewhere] = ("[[join]]", "Confirm", false),
        [RoomDeed.Go] = ("[[go]]", "Action", true), [RoomDeed.Change] = ("[[change]]", "Plain", true), [RoomDeed.Changed] = ("[[change]]", "Plain", false),
    };

    MyClanMatchRoom _room = null!;

    public required IReadOnlyList<Berth> Items { get; init; }
    public required Countdown RemainingValue { get; init; }
    public required Button Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }
    public required Node CloseBtn { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    /// <param name="own">The room in which he is, or 0.</param>
    public static RoomDeed DeedOf(MyClanMatchRoom room, long player, long own)
    {
        if (room.Id != own) return own != 0 ? RoomDeed.Elsewhere : room.Players.Count < TeamRules.Seats ? RoomDeed.Join : RoomDeed.Full;
        if (room.Players[0].Id == player) return RoomDeed.Go;
        // Who was called away while he chose may go on.
        return room.PlayerStates.GetValueOrDefault(player) == RoomMates.Changed ? RoomDeed.Changed : RoomDeed.Change;
    }

    RoomDeed Deed => DeedOf(_room, GameData.MyPlayerInfo!.Id, GameData.ClanMatchRoomId);

    public void Init(MyClanMatchRoom room)
    {
        _room = room;
        for (int i = 0; i < Items.Count; i++) Items[i].Show(room, room.Players.ElementAtOrDefault(i));
        RemainingValue.End = room.End;
        var (text, look, isOn) = _looks[Deed];
        BtnText.Value = text;
        Btn.Get<Image>().Sprite = "Skin/Button" + look;
        Btn.Enable(isOn);
        CloseBtn.Active = room.Id == GameData.ClanMatchRoomId;
    }

    void Press()
    {
        if (!Menu.MayBegin()) return;
        SoundMgr.Play("ButtonOn");
        switch (Deed)
        {
            case RoomDeed.Join: GuildBattleMgr.Join(_room.Id); break;
            case RoomDeed.Change: Menu.Play(Change(_room.Id)); break;
            case RoomDeed.Go when HasRepeated(_room):
                long id = _room.Id;
                Menu.ShowPromptDialog("[[limit_guild_battle_tips]]", 2).SetBtn1ClickedEvent(() => Menu.Play(Start(id)));
                break;
            case RoomDeed.Go: Menu.Play(Start(_room.Id)); break;
        }
    }

    /// <summary>In one clan event nobody should bring what another one brings too.</summary>
    public static bool HasRepeated(MyClanMatchRoom room) => GameData.ClanEvent?.Type == (int)ActiveMatchKind.ClansMixed &&
        (room.Players.DistinctBy(player => player.NowShip).Count() < room.Players.Count || room.Players.DistinctBy(player => player.NowCaptain).Count() < room.Players.Count);

    static async Routine Change(long id)
    {
        await Menu.Busy(Client.StartChangeBattleShipAndCap(id));
        Menu.ChangeToBattleReady(fromGuild: true, isSelfCreate: false, fromTeam: false);
    }

    /// <summary>The battle comes as a push, to all of them.</summary>
    static async Routine Start(long id) => await Menu.Busy(Client.StartClanMatch(id, GameData.GetNeerActiveMatch()?.Type == (int)ActiveMatchKind.ClansMixed));

    public static Node Make(string name, Place place, out GuildBattleItemUI item)
    {
        GuildBattleItemUI made = null!;
        var text = new LanguageLabel();
        var left = new Text(Lettering.Number);
        item = made = new GuildBattleItemUI
        {
            Items = [.. Enumerable.Range(0, TeamRules.Seats).Select(seat => new Berth(Spot(24 + seat * 302.4f, 24, 302.4f, 192)))],
            RemainingValue = new Countdown(), BtnText = text, Btn = Widgets.On(() => made.Press()),
            CloseBtn = Widgets.Cross(GuildBattleMgr.Leave, Box(72, 72).On(TopRight).Around(Middle).At(-15, -15)),
        };
        var timer = Widgets.Timer("Left", Box(246, 54).On(TopRight).At(-33, -42), left);
        left.Node.Add(item.RemainingValue);
        return new(name, place)
        {
            item, new Image("Skin/Plate"), Widgets.Picture("Water", Spot(24, 24, 1512, 192), "Skin/Anchorage"), item.Items.Select(berth => berth.Node).ToArray(), timer,
            Widgets.TextButton("Btn", Box(246, 96).On(BottomRight).At(-33, 33), text, item.Btn, size: 44), item.CloseBtn,
        };
    }
}
