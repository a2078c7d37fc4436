using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>Lets a new player own what is said of him, in the words in which clients are told of it.</summary>
static class Belongings
{
    public static void Give(Account me, IMessage thing, Calendar calendar)
    {
        switch (thing)
        {
            case Crew card: me.Crew.Add(card.Clone()); break;
            case Achievement achievement: me.Achievements.Add(achievement.Clone()); break;
            case BattleChest chest:
                me.Chests.Add(chest.Clone());
                me.ChestReady[chest.Idx] = calendar.Now.AddSeconds(chest.RemainTime);
                break;
            case Mail mail:
                me.Mails.Add(mail.Clone());
                me.MailTimes[mail.Id] = calendar.Now.AddSeconds(-mail.SendAt);
                break;
            case FriendMail mail:
                me.FriendMails.Add(mail.Clone());
                me.FriendMailTimes[mail.Id] = calendar.Now.AddSeconds(-mail.SendAt);
                break;
            case Friend friend: me.Friends.Add(new Friendship { Id = friend.Id, GaveOn = friend.IsSendedGold ? calendar.Day : 0 }); break;
            case RefreshDailyTaskA tasks:
                (me.TaskDay, me.TaskWeek, me.TaskScore, me.WeeklyTaskScore) = (calendar.Day, calendar.Week, tasks.CurSocre, tasks.CurWeeklySocre);
                me.Tasks.AddRange(tasks.Clone().TaskList);
                foreach (var (i, state) in tasks.RewardRecievedState.Split(',').Index()) me.TaskRewards[i] = state == "1";
                break;
            case GetBattlePassInfoA pass:
                (me.PassSeason, me.PassScore, me.PassVip) = (calendar.Season, pass.CurScore, pass.VipState);
                me.PassRewards = [.. pass.ReceiveProgress.Split(',').Select(int.Parse)];
                break;
            case RefreshShopA shop: (me.ShopDay, me.Shop) = (calendar.Day, shop.Clone()); break;
            default: throw new ArgumentException($"Nobody owns a {thing.Descriptor.Name}.", nameof(thing));
        }
    }
}
