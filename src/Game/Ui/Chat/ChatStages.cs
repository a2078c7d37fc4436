using Msg;

namespace Korvane;

/// <summary>An evening in the tavern.</summary>
static class ChatStages
{
    static readonly (long By, string Region, int Score, string Name, string Words, string Reply)[] _lines =
    [
        (301, "NO", 1014, "Saltbeard", "Who keeps painting smiles on my torpedoes?", ""), (302, "ES", 4630, "Marisol", "Two places left for an Escort. Bring patience.", ""),
        (303, "IE", 548, "Old Tom", "And a sandwich.", "Marisol"), (SamplePlayer.Id, "GB", 486, "Juniper", "Falcon is ready. I only need to put out the stern.", "Marisol"),
        (304, "JP", 3310, "Taro", "Does anybody here have a spare mast?", ""), (305, "JP", 512, "Pearl", "Next table. It is holding up the roof.", "Taro"),
    ];

    static void SetOut()
    {
        ClanStages.SetOut();
        for (int i = 0; i < _lines.Length; i++)
        {
            var (by, region, score, name, words, reply) = _lines[i];
            GameData.WorldChats[i + 1] = new MyWorldChat { Id = i + 1, SenderId = by, Msg = $"{region},{score},{name},{words}", ReplyName = reply, SendAt = GameData.TimeAgo((_lines.Length - i) * 70) };
        }
        (GameData.ChatIgnoreType, GameData.NewGuidMessageTypes[0], GameData.NewGuidMessageTypes[1]) = (1, true, true);
    }

    static void BeAlone()
    {
        SetOut();
        GameData.MyPlayerInfo!.ClanTag = "";
        GameData.InviteList.AddRange([new InviteInfo { ClanTag = "A", ClanName = "Nine Lives", ClanRegion = "FR", ClanIcon = 5, ClanLv = 7, MemberNum = 39 }, new InviteInfo { ClanTag = "B", ClanName = "Late Tide", ClanRegion = "JP", ClanIcon = 82, ClanLv = 4, MemberNum = 33 }]);
    }

    static Node Chat(int page = 0, Action? set = null, Action<MenuMgr>? then = null) => Stage.Menu(set ?? SetOut, menu => menu.Open<ChatMgr>(chat =>
    {
        chat.Draw();
        chat.Show(page);
        then?.Invoke(menu);
    }));

    [Template("Stages/Chat")]
    static Node Everybody() => Chat();

    [Template("Stages/ChatRequests")]
    static Node Requests() => Chat(2);

    [Template("Stages/ChatInvited")]
    static Node Invited() => Chat(1, BeAlone);

    [Template("Stages/ChatFilter")]
    static Node Filter() => Chat(set: () =>
    {
        SetOut();
        GameData.ChatIgnoreCountries.AddRange(["FR", "KR", "US"]);
    }, then: menu => menu.Open<ChatInfoSettingMgr>());

    [Template("Stages/ChatReport")]
    static Node Report() => Chat(then: menu => menu.Open<ChatReportMgr>(report => report.SetPlayId(301, "…")));
}
