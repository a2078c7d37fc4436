using static Engine.Place;

namespace Korvane;

/// <summary>What the chat says of a battle room: who has opened it and a way in, or who fought and how it went.</summary>
static class GuildBattleResultItemUI
{
    public static Node Make(RoomNews news, DateTimeOffset at)
    {
        var (icon, state, colour) = news.State switch
        {
            RoomState.Won => ("trophy", "[[win]]", Palette.Gold),
            RoomState.Lost => ("sunk", "[[lose]]", Palette.ParchmentShade),
            _ => ("battle", "[[in_battle]]", Palette.Parchment),
        };
        var row = Widgets.Row("Room", Row(120),
            Widgets.Icon("Icon", Box(90, 90).On(Left).At(15, 0), icon),
            new Node("Time", Box(90, 40).On(Right).At(-24, 0)) { new Text(Lettering.Small) { Content = ChatText.TimeOf(at), Align = Align.Right } });
        if (news.State == RoomState.Open)
        {
            row.Add(Widgets.Label("CreateText", Inset(120, 9, 420, 9), new LanguageLabel { Value = "[[guild_battle_notice]]", Params = [news.Host.Plain()] },
                Lettering.Body.At(30).In(Palette.Parchment), Align.Left));
            row.Add(Widgets.TextButton("JoinBtn", Box(246, 78).On(Right).At(-138, 0), "[[join]]", Widgets.On(() => Join(news.Room)), "Confirm", size: 36));
            return row;
        }
        row.Add(Widgets.Words("State", Inset(120, 57, 126, 9), state, Lettering.Title.At(38).In(colour), Align.Left));
        var players = new Node("Players", Inset(120, 12, 126, 63)) { new Stack { Sideways = true, Spacing = 12, Grows = false } };
        float widest = 1000f / Math.Max(1, news.Players.Count) - 78;
        foreach (var (region, name) in news.Players)
        {
            players.Add(Widgets.Picture("Flag", Box(42, 28), ShipResources.FlagSpr(GameData.GetFalgName(region))));
            players.Add(new Node("Name", Box(0, 45))
            {
                new Text(Lettering.Body.At(28).In(Palette.Parchment)) { Content = name, HasMarkup = false }, new SnugText { Widest = widest },
            });
        }
        row.Add(players);
        return row;
    }

    static void Join(long room)
    {
        SoundMgr.Play("ButtonOn");
        if (!GameData.ClanMatchRooms.TryGetValue(room, out var open)) MenuMgr.Ins!.ShowPromptDialog("[[bad_room]]", 1);
        else if (open.Players.Count >= TeamRules.Seats) MenuMgr.Ins!.ShowPromptDialog("[[room_is_full]]", 1);
        else GuildSceneMgr.OpenRoom(room);
    }
}
