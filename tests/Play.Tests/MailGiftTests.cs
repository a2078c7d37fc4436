using Msg;

namespace Korvane.Tests;

/// <summary>The harbour's first letter brings gold and gems.</summary>
public sealed class MailGiftTests : IDisposable
{
    readonly Sailor _ada = new();

    public MailGiftTests()
    {
        _ada.Arrive();
    }

    public void Dispose() => _ada.Dispose();

    static MenuMgr Menu => MenuMgr.Ins!;

    public static IEnumerable<object[]> EveryFault => Enum.GetValues<Fault>().Select(fault => new object[] { fault });

    /// <summary>Whatever becomes of the answer, the gift is there exactly once in the end.</summary>
    [Theory]
    [MemberData(nameof(EveryFault))]
    public void A_gift_in_a_letter_comes_once(Fault fault)
    {
        long gold = GameData.MyPlayerInfo!.Gold;
        var letter = GameData.Mails.Values.First(mail => mail.Rewards.Count > 0);
        int gift = letter.Rewards.Where(reward => reward.RewardType == MailRewardType.Gold).Sum(reward => reward.Num);
        Menu.Open<MailSceneMgr>();
        _ada.Press(letter.Title);
        _ada.Servers.Faults.Add("ReceveiMailRewardA", fault);
        _ada.Press("[[receive]]");
        _ada.Run(20);
        _ada.Until(() => MainClient.Ins!.Connected && !Menu.Loading.Node.Active);
        if (GameData.Mails[letter.Id] is { IsReceived: false } && MailSceneMgr.Ins is { CurId: not -1 }) _ada.Press("[[receive]]");
        _ada.Until(() => GameData.Mails[letter.Id].IsReceived);
        _ada.Run(5);
        Assert.Equal(gold + gift, GameData.MyPlayerInfo!.Gold);
        _ada.Do(MainClient.Ins!.GetPlayerInfo());
        _ada.Run(2);
        Assert.Equal(gold + gift, GameData.MyPlayerInfo!.Gold);
    }
}
