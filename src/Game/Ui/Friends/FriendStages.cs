using Msg;

namespace Korvane;

/// <summary>A player with friends, and with some who would like to be.</summary>
static class FriendStages
{
    static readonly (string Name, string Region, int Score, int State, bool HasGold)[] _friends =
    [
        ("Mira", "IN", 902, -2, false), ("Wren", "NL", 471, -1, false), ("Finn", "FI", 2510, 4000, true), ("Lulu", "BE", 1810, 0, false),
        ("Aykut", "TR", 1750, 0, false), ("Petra", "CZ", 1210, 200_000, false), ("Old Tom", "IE", 548, 0, true), ("Barnaby", "CA", 260, 0, false),
    ];

    static readonly (string Name, string Region, int Score, int State)[] _found =
    [
        ("Marisol", "ES", 4630, -1), ("Marek", "PL", 1822, 0), ("Old Marlow", "GB", 1410, 3000), ("Tamara", "RO", 968, 90_000), ("Marguerite", "FR", 731, 0), ("Omar", "TR", 377, 400_000),
    ];

    static readonly (bool IsOwn, string Words)[] _talk =
    [
        (false, "Thank you for the tow yesterday."), (true, "You were on fire. It seemed polite."), (false, "Only the sails. One more round?"), (true, "Two. The first one is for the cat."), (false, "Deal. I bring the biscuits."),
    ];

    static void SetOut()
    {
        SamplePlayer.SetOut();
        for (int i = 0; i < _friends.Length; i++)
        {
            var (name, region, score, state, hasGold) = _friends[i];
            GameData.MyFriends[200 + i] = new MyFriend { Id = 200 + i, Name = name, Region = region, Score = score, State = state, IsSendedGold = hasGold };
        }
        GameData.MyFriends[204].ChatList.AddRange(_talk.Select((line, i) => new MyFriendChat
        {
            Id = i + 1, FriendId = 204, SenderId = line.IsOwn ? SamplePlayer.Id : 204, Msg = (line.IsOwn ? "GB,486,Juniper," : "TR,1750,Aykut,") + line.Words, SendAt = GameData.TimeAgo(600 - i * 60),
        }));
        GameData.NewFriendMessage.AddRange([201, 203]);
        GameData.ApplyMakeFriendsList.AddRange([Asking(1, "Saltbeard", "NO", 1014), Asking(2, "Marguerite", "FR", 731), Asking(3, "Hobbs", "US", 452)]);

        static ApplyMakeFriendPlayer Asking(long id, string name, string region, int score) => new() { Id = id, Name = name, Region = region, Score = score };
    }

    static Node Friends(Action<MenuMgr, FriendsSceneMgr>? then = null, Action? set = null) => Stage.Menu(set ?? SetOut, menu => menu.Open<FriendsSceneMgr>(friends => then?.Invoke(menu, friends)));

    [Template("Stages/Friends")]
    static Node Pier() => Friends();

    [Template("Stages/FriendsNone")]
    static Node None() => Friends(set: SamplePlayer.BeginAnew);

    [Template("Stages/FriendSearch")]
    static Node Search() => Friends((_, friends) =>
    {
        friends.Show(1);
        MakeFriendsUIMgr.Ins!.Show(new SearchFriendsA { Friends = { _found.Select((who, i) => new Friend { Id = 300 + i, Name = who.Name, Region = who.Region, Score = who.Score, State = who.State }) } });
        MakeFriendsUIMgr.Ins.Mark(301);
    });

    [Template("Stages/FriendRequests")]
    static Node Requests() => Friends((menu, _) => menu.Open<ApplyMakeFriendsMgr>());

    [Template("Stages/FriendChat")]
    static Node Talk() => Friends((menu, _) => menu.Open<FriendChatMgr>(chat => chat.TalkTo(204)));
}
