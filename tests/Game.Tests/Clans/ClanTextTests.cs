using Msg;

namespace Korvane.Tests;

/// <summary>Texts with fields between commas, as players and servers send them.</summary>
public class ClanTextTests
{
    [Theory]
    [InlineData("GB,486,Juniper,Yes, I do, now", false, "GB|486|Juniper|Yes, I do, now")]
    [InlineData("Juniper,Yes", true, "|-1|Juniper|Yes")]
    [InlineData("Juniper,Yes", false, null)]
    [InlineData("GB,99999999999,Juniper,Hi", false, null)]
    [InlineData("GB,-5,Juniper,Hi", false, null)]
    [InlineData("GB,٤٨٦,Juniper,Hi", true, null)]
    [InlineData("GB,5,Cog,[[clockwork_talk2]]", false, "GB|5|Cog|Tick.")]
    [InlineData("GB,5,Ada,[[yes]]", false, "GB|5|Ada|[[yes]]")]
    [InlineData("nothing", true, null)]
    [InlineData(",5,x,y", true, null)]
    public void A_line_of_chat(string text, bool mayBeShort, string? expected) =>
        Assert.Equal(expected, ChatText.Read(text, mayBeShort) is { } said ? $"{said.Region}|{said.Score}|{said.Name}|{said.Words}" : null);

    [Theory]
    [InlineData(ClanChatType.CctJoin, "NL,471,Wren", "[[one_join_guild]] Wren")]
    [InlineData(ClanChatType.CctLeave, "Wren", "[[one_quite_guild]] Wren")]
    [InlineData(ClanChatType.CctExpel, "NL,471,Wren,Mira", "[[one_removed_guild]] Wren Mira")]
    [InlineData(ClanChatType.CctExpel, "NL,471,Wren", "[[one_quite_guild]] Wren")]       // by whom is not said
    [InlineData(ClanChatType.CctChangeJob, "NL,471,Wren,2,1", "[[one_guild_job_change]] Wren 2")]
    [InlineData(ClanChatType.CctChangeJob, "NL,471,Wren,7,1", null)]
    [InlineData(ClanChatType.CctTalk, "NL,471,Wren,Hi", null)]
    [InlineData(ClanChatType.CctJoin, "", null)]
    public void An_event_of_the_clan(ClanChatType type, string text, string? expected) =>
        Assert.Equal(expected, ClanNews.Read(new MyClanChat { MsgType = type, Msg = text }) is { } news ? $"{news.Key} {news.Name} {news.By}{(news.Job > 0 ? news.Job : "")}".TrimEnd() : null);

    [Theory]
    [InlineData("7,2,Mira", RoomState.Open, "Mira")]
    [InlineData("7,1,IN,Mira,IE,Old Tom", RoomState.Won, "Mira Old Tom")]
    [InlineData("7,0,IN,Mira,IE", RoomState.Lost, "Mira")]
    [InlineData("7", RoomState.Withdrawn, "")]
    [InlineData("7,9,Mira", null, "")]
    [InlineData("x,2,Mira", null, "")]
    public void News_of_a_battle_room(string text, RoomState? state, string who)
    {
        var news = RoomNews.Read(text);
        Assert.Equal(state, news?.State);
        Assert.Equal(who, news is { } room ? room.Host + string.Join(' ', room.Players.Select(player => player.Name)) : "");
    }

    /// <summary>Player 1 is its host, 2 has changed his ship, 3 has not.</summary>
    [Theory]
    [InlineData(1, 7, RoomDeed.Go)]
    [InlineData(2, 7, RoomDeed.Changed)]
    [InlineData(3, 7, RoomDeed.Change)]
    [InlineData(4, 8, RoomDeed.Elsewhere)]
    [InlineData(4, 0, RoomDeed.Join)]
    public void What_one_can_do_about_a_room(long player, long own, RoomDeed expected)
    {
        var room = new MyClanMatchRoom { Id = 7, Players = [.. Enumerable.Range(1, 3).Select(id => new Player4ClanMatch { Id = id })], PlayerStates = { [1] = 1, [2] = 3, [3] = 2 } };
        Assert.Equal(expected, GuildBattleItemUI.DeedOf(room, player, own));
        room.Players.AddRange([new Player4ClanMatch { Id = 5 }, new Player4ClanMatch { Id = 6 }]);
        Assert.Equal(expected == RoomDeed.Join ? RoomDeed.Full : expected, GuildBattleItemUI.DeedOf(room, player, own));
    }
}
