/*
 * Gives a live stage servers of its own to talk to. The constructor starts them and points the
 * game at their ports; Join ties the world to their clock and offers SignIn to the stage. SignIn
 * turns what the stage has put into GameData into messages, has the servers admit them as a new
 * account and signs in. Meanwhile the Mover drives clock and servers frame by frame.
 */
using Google.Protobuf;

namespace Korvane;

/// <summary>Servers in memory behind a live stage. Whoever the stage is about has an account there with all that he owns.</summary>
sealed class StageHome : IDisposable
{
    /// <summary>
    /// Shared by the servers and the world, so both agree on the time. Here only the Mover advances
    /// it.
    /// </summary>
    readonly SharedClock _clock = new(DateTimeOffset.UtcNow);
    readonly LocalServers _servers;

    public StageHome()
    {
        _servers = LocalServers.Start(Settings.Run, inMemory: true, _clock);
        GameConfig.UseServers("127.0.0.1", _servers.Ports);
    }

    public void Join(World world)
    {
        world.Time.Wall = _clock;
        // Without the Mover the clock would stand still and the servers would not be advanced.
        world.Root.Add(new Node("Servers") { new Mover(this) });
        Stage.Join = SignIn;
    }

    public void Dispose()
    {
        // Taken away first, so that no stage signs in to servers that are gone.
        Stage.Join = null;
        _servers.Dispose();
    }

    /// <summary>A stage that is loaded again is about somebody new: what has been tried on it can be tried once more.</summary>
    async Routine SignIn()
    {
        var client = MainClient.Ins!;
        // Noted now, for the account goes to the servers with an empty tag and the player's data
        // may change on signing in.
        bool hasClan = GameData.MyPlayerInfo!.ClanTag != "";
        PlayerPrefs.SetString(Device.IdKey, $"{Guid.NewGuid()}");
        GameData.MyPlayerInfo!.Id = _servers.Admit(Device.Id, Player(GameData.MyPlayerInfo), GameData.AllShips.Values.Select(Ship), GameData.AllCaptains.Values.Select(Captain), Belongings());
        if (!client.Connected) await client.Connect();
        // Connecting can fail without an exception. The stage then stays with what it has put into
        // GameData.
        if (!client.Connected) return;
        await client.SignIn();
        IapMediater.Ins?.InitializePurchasing();
        // Asked only after signing in. The requests are gathered first and awaited together, not
        // one after another.
        await Wait.All([.. Unsaid(client)]);
        if (!hasClan) return;
        GameData.MyPlayerInfo!.ClanTag = "";
        await client.QuickJoinClan();
        _servers.Settle(GameData.MyPlayerInfo.Id);
        GameData.MyPlayerInfo.ClanActiveTime = GameData.Now;
    }

    /// <summary>What the stage says nothing of is as his servers have it.</summary>
    static IEnumerable<Routine> Unsaid(MainClient client)
    {
        // An empty list or null counts as unsaid. What the stage did fill in is not asked for, so
        // it stays as it is.
        if (GameData.ShopChestList.Count == 0) yield return client.RefreshShop();
        if (GameData.MyTaskList.Count == 0) yield return client.RefreshTask();
        if (GameData.Achs.Count == 0) yield return client.GetAchievement();
        if (GameData.BPInfo == null) yield return client.GetBattlePassInfo();
        if (GameData.PveInfo == null) yield return client.GetPveInfo();
    }

    /// <summary>What else he has, is after, or could buy.</summary>
    static List<IMessage> Belongings()
    {
        List<IMessage> all =
        [
            .. GameData.CrewList.Values, .. GameData.BattleChests.Values.Select(Chest), .. GameData.Achs.Values,
            .. GameData.Mails.Values.Select(Mail), .. GameData.FriendMails.Values.Select(Mail), .. GameData.MyFriends.Values.Select(Like<Msg.Friend>),
        ];
        // With no tasks nothing is sent, so the servers' own stand and Unsaid fetches them. Taken
        // rewards go as text: true, false, true becomes "1,0,1".
        if (GameData.MyTaskList.Count > 0)
            all.Add(new Msg.RefreshDailyTaskA
            {
                TaskList = { GameData.MyTaskList.Values }, CurSocre = GameData.CurTaskScore, CurWeeklySocre = GameData.CurWeeklyTaskScore,
                RewardRecievedState = string.Join(',', GameData.TaskRewardStates.Select(isTaken => isTaken ? 1 : 0)),
            });
        if (GameData.ShopChestList.Count > 0)
            all.Add(new Msg.RefreshShopA
            {
                Chests = { GameData.ShopChestList }, Pices = { GameData.ShopPiceList }, Promotion = { GameData.ShopPromotionList.Values },
                DailyPices = { GameData.DailyShopPiceList.Values }, FreeAwards = GameData.ShopFree,
            });
        // Cloned, because ReceiveProgress is changed for the servers and GameData's own pass must
        // keep its value. Without a pass nothing is added.
        if (GameData.BPInfo?.Clone() is { } pass)
        {
            pass.ReceiveProgress = string.Join(',', GameData.BPItemStates);
            all.Add(pass);
        }
        return all;
    }

    /// <summary>
    /// Like copies the single fields that match; lists and fields with another name or kind are
    /// filled in by hand. A new field of that sort has to be added here, or it stays at its
    /// default.
    /// </summary>
    static Msg.Player Player(MyPlayer me)
    {
        var player = Like<Msg.Player>(me);
        (player.NewFightCnt, player.ClanTag, player.CurAdventure) = (me.TranningProgress, "", GameData.CurAdventure?.Clone());       // his clan isn't there; another one takes him in
        (player.CrewOpenState, player.ExpPackageNums) = (string.Join(',', me.CrewOpenState), string.Join(',', GameData.ExpPackageNums));
        player.SignItems.AddRange(GameData.SignItems);
        player.CrewForms.AddRange(GameData.CrewFormList.Select(form => form.Clone()));
        return player;
    }

    static Msg.Ship Ship(MyShip mine)
    {
        // The record says Ram where the message says Horns, and Actived where it says Active, so
        // Like passes these over.
        var ship = Like<Msg.Ship>(mine);
        (ship.NowCaptain, ship.HornsPices) = (mine.CaptainId, mine.RamPices);
        (ship.ArmorActive, ship.CannonActive, ship.TorpedoActive, ship.HornsActive) = (mine.ArmorActived, mine.CannonActived, mine.TorpedoActived, mine.RamActived);
        return ship;
    }

    static Msg.Captain Captain(MyCaptain mine)
    {
        var captain = Like<Msg.Captain>(mine);
        // The two names differ by spelling, so Like finds no match and the value is set here.
        captain.Onwed = mine.Owned;
        return captain;
    }

    static Msg.BattleChest Chest(MyChest mine)
    {
        // The message wants the whole seconds left, not the moment of opening: 90.7 seconds become
        // 90, and a chest whose time is past gets 0.
        var chest = Like<Msg.BattleChest>(mine);
        (chest.Quality, chest.RemainTime) = (mine.BoxId, (int)Math.Max(0, (mine.OpenTime - GameData.Now).TotalSeconds));
        return chest;
    }

    static Msg.Mail Mail(MyMail mine)
    {
        var mail = Like<Msg.Mail>(mine);
        // Sent as an age in seconds, not as a moment: a mail of two minutes ago gives 120.
        mail.SendAt = (long)(GameData.Now - mine.SendAt).TotalSeconds;
        mail.Rewards.AddRange(mine.Rewards);
        return mail;
    }

    static Msg.FriendMail Mail(MyFriendMail mine)
    {
        // The sender's fields have other names here, and the time is again an age in seconds.
        var mail = Like<Msg.FriendMail>(mine);
        (mail.SendId, mail.SendName, mail.SendAt) = (mine.SenderId, mine.SenderName, (long)(GameData.Now - mine.SendAt).TotalSeconds);
        mail.Rewards.AddRange(mine.Rewards);
        return mail;
    }

    /// <summary>Takes over what has the same name and kind in both.</summary>
    static T Like<T>(object record) where T : IMessage, new()
    {
        // Goes through the message's fields and looks up each by name in the record. Repeated
        // fields are left out, and the types must be the very same: an int is not copied into a
        // long. Whatever finds no match keeps its default without any notice, so renaming a
        // property on either side quietly stops its copying.
        var message = new T();
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder().Where(field => !field.IsRepeated))
        {
            var mine = record.GetType().GetProperty(field.PropertyName);
            var theirs = typeof(T).GetProperty(field.PropertyName)!;
            if (mine?.PropertyType == theirs.PropertyType) theirs.SetValue(message, mine.GetValue(record));
        }
        return message;
    }

    sealed class Mover(StageHome home) : Component
    {
        protected override void OnFrame()
        {
            // The clock goes first, so the servers do their work at the new time. Both get the
            // same real time.
            home._clock.Advance(Time.RealDelta);
            home._servers.Advance(Time.RealDelta);
        }
    }
}
