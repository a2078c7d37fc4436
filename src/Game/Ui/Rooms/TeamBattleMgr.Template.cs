using static Engine.Place;

namespace Korvane;

public sealed partial class TeamBattleMgr
{
    const float SeatWidth = 264;

    [Template("Scenes/TeamBattlePanel")]
    static Node Build()
    {
        TeamBattleMgr room = null!;
        Node talk = ChatList.Make("Lines", Inset(30, 108, 30, 12), "[[chat_none]]", out var lines, spacing: 0), friends = TeamBattleFriendListMgr.Build(Area(1464, 36, 420, 768, TopRight).High(), out var list);
        room = new TeamBattleMgr
        {
            Items = [.. Enumerable.Range(0, TeamRules.Seats).Select(i => TeamSeat.Make(Area(36 + i * (SeatWidth + 18), 636, SeatWidth, 168, BottomLeft)))],
            RuleText = new LanguageLabel(), Btn = Widgets.On(() => room.Press()), BtnText = new LanguageLabel(), ShipBtn = Widgets.On(() => room.ChangeShip()),
            Talk = lines, MessageInput = new ChatInput { To = "[[room_say]]", Say = words => Client.TeamBattleTalk(words, room.RoomId) },
            Friends = list, Quay = new TeamQuay(),
        };
        return Widgets.Screen(room, "[[room_title]]", room.BackMain, new ScreenFrame { HasPurses = false, Scenery = _ => room.Quay.Build() },
            new Node("Rule", Area(900, 42, 528, 66, TopRight))
            {
                new Image("Skin/Plate"), Widgets.Label("Text", Inset(18, 6, 18, 6), room.RuleText, Lettering.Body.In(Palette.Parchment)),
            },
            new Node("Seats", Fill) { room.Items.Select(seat => seat.Node).ToArray() },
            new Node("Talk", Area(36, 828, 1392, 216, BottomLeft))
            {
                new Image("Skin/Plate"), talk, room.MessageInput.Build(new(BottomLeft, BottomRight, Bottom, new(0, 18), new(-54, 87)), button: 171, "Plain", size: 30),
            },
            friends,
            Widgets.TextButton("Ship", Area(1464, 828, 420, 78, BottomRight), "[[change]]", room.ShipBtn, icon: "garage", size: 34),
            Widgets.TextButton("Btn", Area(1464, 924, 420, 120, BottomRight), room.BtnText, room.Btn, "Action", size: 56));
    }
}
