using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A member of the team, or a free place.</summary>
public sealed class TeamSeat : Component
{
    public required Image Row { get; init; }
    public required Node NoneIcon { get; init; }
    public required Node PlayerItem { get; init; }
    public required Image Card { get; init; }
    public required Image CaptainIcon { get; init; }
    public required Image LvIcon { get; init; }
    public required Image Flag { get; init; }
    public required Text Name { get; init; }
    public required Text Power { get; init; }
    public required Image State { get; init; }

    public void Show(Player4ClanMatch? player, bool isReady)
    {
        (PlayerItem.Active, NoneIcon.Active) = (player != null, player == null);
        bool isOwn = player?.Id == GameData.MyPlayerInfo!.Id;
        Row.Sprite = player == null ? "Skin/Well" : isOwn ? "Skin/RowChosen" : "Skin/Row";
        if (player == null) return;
        Card.Sprite = $"Skin/Quality{Config.ships.Find(player.NowShip)?.Quality ?? 1}";
        CaptainIcon.Sprite = ShipResources.GetCaptainSprById(player.NowCaptain);
        LvIcon.Sprite = MenuMgr.GetRankSprsSpr(GameData.GetArenaLvByScore(player.Score) - 1);
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(player.Region));
        Name.Content = player.Name;
        Power.Content = LanguagesTool.Number(GameData.GetShipPR(MyShip.ParseFrom(player), false));
        State.Sprite = isReady ? "Icon/check" : "Icon/clock";
    }

    public static TeamSeat Make(Place place)
    {
        var seat = new TeamSeat
        {
            Row = new Image(), NoneIcon = Widgets.Words("Free", Fill, "[[room_free]]", Lettering.Body.At(30).In(Palette.Parchment)), PlayerItem = new Node("Player", Fill),
            Card = Still(), CaptainIcon = Still(), LvIcon = Still(), Flag = Still(), State = Still(),
            Name = new Text(Lettering.Body.At(32).In(Palette.Parchment)) { Align = Align.Left, HasMarkup = false }, Power = new Text(Lettering.Number.At(34)) { Align = Align.Left },
        };
        seat.PlayerItem.Add((Node[])
        [
            new("Flag", Spot(15, 18, 45, 30)) { seat.Flag }, new("Name", Spot(72, 9, 180, 48)) { seat.Name },
            new("Card", Spot(12, 60, 96, 96)) { seat.Card, new Node("Captain", Inset(6, 6, 6, 6)) { seat.CaptainIcon } },
            new("League", Spot(120, 63, 54, 54)) { seat.LvIcon }, new("Power", Spot(120, 115, 132, 45)) { seat.Power }, new("State", Spot(186, 60, 60, 60)) { seat.State },
        ]);
        _ = new Node("Seat", place) { seat, seat.Row, seat.PlayerItem, seat.NoneIcon };
        return seat;
    }

    static Image Still() => new();
}
