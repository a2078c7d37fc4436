using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>What a member can do about a battle room.</summary>
public enum RoomDeed { Join, Full, Elsewhere, Go, Change, Changed }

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
        if (room.Id != own) return own != 0 ? RoomDeed.Elsewhere : room.Players.Count < MyClanMatchRoom.Seats ? RoomDeed.Join : RoomDeed.Full;
        if (room.Players[0].Id == player) return RoomDeed.Go;
        // Who was called away while he chose may go on.
        return room.PlayerStates.GetValueOrDefault(player) == MyClanMatchRoom.Changed ? RoomDeed.Changed : RoomDeed.Change;
    }

    RoomDeed Deed => DeedOf(_room, GameData.MyPlayerInfo!.Id, GameData.ClanMatchRoomId);

    public void Init(MyClanMatchRoom room)
    {
        _room = room;
        for (int i = 0; i < Items.Count; i++) Items[i].Show(room, room.Players.ElementAtOrDefault(i));
        RemainingValue.End = room.End;
        var (text, look, isOn) = _looks[Deed];
        BtnText.Value = text;
        Btn.Get<ButtonTouch>().SetInteractable(isOn);
        (Btn.Get<Image>().Sprite, Btn.Get<Image>().Material) = ("Skin/Button" + look, isOn ? null : "grey");
        CloseBtn.Active = room.Id == GameData.ClanMatchRoomId;
    }

    void Press()
    {
        if (GuildBattleMgr.IsClosed()) return;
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
    static async Routine Start(long id) => await Menu.Busy(Client.StartClanMatch(id, GameData.ClanEvent?.Type == (int)ActiveMatchKind.ClansMixed));

    public static Node Make(string name, Place place, out GuildBattleItemUI item)
    {
        GuildBattleItemUI made = null!;
        var text = new LanguageLabel { Case = CharCase.None };
        var left = new Text(Lettering.Number);
        item = made = new GuildBattleItemUI
        {
            Items = [.. Enumerable.Range(0, MyClanMatchRoom.Seats).Select(seat => new Berth(Spot(24 + seat * 302.4f, 24, 302.4f, 192)))], RemainingValue = new Countdown(), BtnText = text, Btn = Widgets.On(() => made.Press()),
            CloseBtn = Widgets.RoundButton("Close", Box(72, 72).On(TopRight).Around(Middle).At(-15, -15), "close", Widgets.On(GuildBattleMgr.Leave), "Warn"),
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

/// <summary>A place at the pier, with somebody's ship or without.</summary>
public sealed class Berth : Component
{
    readonly Image _ship = new() { TakesTouches = false }, _state = new() { TakesTouches = false }, _flag = new() { TakesTouches = false };
    readonly Text _name = new(Lettering.Title.At(29)) { Align = Align.Left, HasMarkup = false }, _power = new(Lettering.Number.At(27).In(Palette.Gold.Lighter(0.3f))) { Align = Align.Right };
    readonly Node _player = new("Player", Fill), _free = new("Free", Fill);

    public Berth(Place place)
    {
        _player.Add((Node[])
        [
            new("Ship", Box(160, 139).On(Top).At(0, -2)) { _ship }, new("State", Box(48, 48).On(TopRight).At(-18, -9)) { _state }, new("Flag", Box(42, 28).On(BottomLeft).At(18, 16)) { _flag },
            new("Name", Inset(72, 6, 105, 138)) { _name }, new("Power", Box(90, 48).On(BottomRight).At(-12, 6)) { _power },
        ]);
        _free.Add((Node[])[Widgets.Picture("Mooring", Box(180, 60).On(Bottom).At(0, 48), "Skin/Mooring"), Widgets.Words("Text", new(BottomLeft, BottomRight, Bottom, new(0, 6), new(0, 48)), "[[room_free]]", Lettering.Body)]);
        _ = new Node("Berth", place) { this, _player, _free };
    }

    public void Show(MyClanMatchRoom room, Player4ClanMatch? player)
    {
        (_player.Active, _free.Active) = (player != null, player == null);
        if (player == null) return;
        _ship.Sprite = ShipResources.GetShopShipSprById(player.NowShip);
        _state.Sprite = room.IsReady(player.Id) ? "Icon/check" : "Icon/clock";
        _flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(player.Region));
        (_name.Content, _name.Color) = (player.Name, player.Id == GameData.MyPlayerInfo!.Id ? Palette.Gold.Lighter(0.2f) : Palette.Parchment);
        _power.Content = LanguagesTool.Number(GameData.GetShipPR(MyShip.ParseFrom(player), false));
    }
}
