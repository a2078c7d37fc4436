using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A place at the pier, with somebody's ship or without.</summary>
public sealed class Berth : Component
{
    readonly Image _ship = new(), _state = new(), _flag = new(), _captain = new(), _league = new();
    readonly Text _name = new(Lettering.Title.At(29)) { Align = Align.Left, HasMarkup = false };
    readonly Text _power = new(Lettering.Number.At(27).In(Palette.Gold.Lighter(0.3f))) { Align = Align.Right };
    readonly Node _player = new("Player", Fill), _free = new("Free", Fill);

    public Berth(Place place)
    {
        _player.Add((Node[])
        [
            new("Ship", Box(160, 139).On(Top).At(0, -2)) { _ship }, new("Captain", Box(78, 78).On(TopLeft).At(3, 0)) { _captain },
            new("League", Box(45, 45).On(TopLeft).At(18, -81)) { _league },
            new("State", Box(48, 48).On(TopRight).At(-18, -9)) { _state }, new("Flag", Box(42, 28).On(BottomLeft).At(18, 16)) { _flag },
            new("Name", Inset(72, 6, 105, 138)) { _name }, new("Power", Box(90, 48).On(BottomRight).At(-12, 6)) { _power },
        ]);
        _free.Add(Widgets.Picture("Mooring", Box(180, 60).On(Bottom).At(0, 48), "Skin/Mooring"));
        _free.Add(Widgets.Words("Text", new(BottomLeft, BottomRight, Bottom, new(0, 6), new(0, 48)), "[[room_free]]", Lettering.Body));
        _ = new Node("Berth", place) { this, _player, _free };
    }

    public void Show(MyClanMatchRoom room, Player4ClanMatch? player)
    {
        (_player.Active, _free.Active) = (player != null, player == null);
        if (player == null) return;
        _ship.Sprite = ShipResources.GetShopShipSprById(player.NowShip);
        _captain.Sprite = ShipResources.GetCaptainSprById(player.NowCaptain);
        _league.Sprite = MenuMgr.GetRankSprsSpr(GameData.GetArenaLvByScore(player.Score) - 1);
        _state.Sprite = room.IsReady(player.Id) ? "Icon/check" : "Icon/clock";
        _flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(player.Region));
        (_name.Content, _name.Color) = (player.Name, player.Id == GameData.MyPlayerInfo!.Id ? Palette.Gold.Lighter(0.2f) : Palette.Parchment);
        _power.Content = LanguagesTool.Number(GameData.GetShipPR(MyShip.ParseFrom(player), false));
    }
}
