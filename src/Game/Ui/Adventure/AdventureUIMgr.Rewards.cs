using Quest = Config.adventure.Types.Record;
using Result = Msg.ReceiveAdventureRewardA.Types.Rlt;

namespace Korvane;

public sealed partial class AdventureUIMgr
{
    const int TreasureBox = 0, UsualQuality = 3;

    readonly List<PrizeCard> _rewards = [];

    /// <summary>A reward is on its way.</summary>
    public bool IsReceiving { get; private set; }

    /// <summary>Leads to where the current quest is done, or takes its reward.</summary>
    public void ReceiveReward()
    {
        if (IsReceiving || Map.IsAnimationing) return;
        SoundMgr.Play("ButtonOn");
        if (Selected.Id == GameData.CurAdventure!.Id && QuestChain.Progress < Selected.Condition) GoAndDo(Selected);
        else
        {
            Guide4MainMgr.StepOn(ReceiveAdventure, null);
            Play(IReceiveReward(Selected));
        }
    }

    static void GoAndDo(Quest quest)
    {
        var menu = MenuMgr.Ins!;
        switch (quest.QuestType)
        {
            case Quests.ShipLevel: menu.ChangeToShips(); break;
            case Quests.CaptainLevel: menu.ChangeToCaptains(); break;
            case Quests.FromMates or Quests.ForMates: GuildSceneMgr.Open(); break;
            case Quests.Sailors: menu.ChangeToCrew(); break;
            default:
                MainClient.Ins!.PlayerActionToS(PlayAcionType.FromWorldToBattle);
                menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false);
                break;
        }
    }

    async Routine IReceiveReward(Quest quest)
    {
        IsReceiving = true;
        try
        {
            bool isChest = IsChest(quest);
            CardResourceMgr.Ins!.ClearCards();
            if (await MenuMgr.Ins!.Busy(MainClient.Ins!.ReceiveAdventureReward(quest.Id, isChest)) != Result.Success) return;
            QuestChain.GoOnFrom(quest);
            if (isChest) ShowChest(quest);
            else await FlyRewards();
            GoOn(quest, isChest);
        }
        finally
        {
            IsReceiving = false;
            GameData.HasChanged();
        }
    }

    static bool IsChest(Quest quest) => quest.ChestId >= 1 || quest.ShipsRandom.Count > 1;

    static void ShowChest(Quest quest)
    {
        var chest = Config.chest.Find(quest.ChestId);
        int quality = chest == null ? UsualQuality : chest.Quality[GameData.MyArenaLv()] - (chest.IsForCaptains ? 1 : 0);
        var cards = CardResourceMgr.Ins!;
        cards.LoadBoxObjs(chest == null || quest.ShipsRandom.Count > 1 ? TreasureBox : chest.Type - 1, Math.Max(1, quality));
        cards.LoadCardObjs();
        MenuMgr.Ins!.ShowOpenBoxPanel();
    }

    /// <summary>Nothing can be pressed while money flies. The cover is put up anew each time, before it shows that one waits.</summary>
    async Routine FlyRewards()
    {
        foreach (var reward in _rewards) reward.Fly();
        if (!_rewards.Exists(reward => reward.Prize.Kind is PrizeKind.Gold or PrizeKind.Gem)) return;
        for (int i = 0; i < 4; i++) await MenuMgr.Ins!.Busy(Pause());
    }

    static async Routine Pause() => await Wait.Seconds(0.65f);

    /// <summary>To the next quest, or to the next island if it may be entered yet.</summary>
    void GoOn(Quest done, bool isChest)
    {
        if (done.NextId != 0)
        {
            Init(done.IslandId);
            return;
        }
        var me = GameData.MyPlayerInfo!;
        if (Config.island.Find(done.IslandId + 1) is { } next && me.Lv >= next.UnlockPlayerLv && GameData.GetArenaLvByScore(me.BestScore) >= next.UnlockArenaLv)
            Hide(newIsland: true, newWait: isChest);
    }

    /// <summary>One or two of them.</summary>
    void ShowRewards(Quest quest)
    {
        const float width = 168, gap = 18;
        foreach (var card in _rewards) card.Node.Destroy();
        _rewards.Clear();
        var prizes = PrizesOf(quest).ToArray();
        for (int i = 0; i < prizes.Length; i++)
        {
            RewardBg.Add(Widgets.Prize("Reward", Engine.Place.Box(width, 150).At((i - (prizes.Length - 1) / 2f) * (width + gap), 0), out var card));
            card.Prize = prizes[i];
            _rewards.Add(card);
        }
    }

    static IEnumerable<Prize> PrizesOf(Quest quest)
    {
        if (quest.Gold > 0) yield return new(PrizeKind.Gold, quest.Gold);
        if (quest.Gem > 0) yield return new(PrizeKind.Gem, quest.Gem);
        if (quest.SailorFragment > 0) yield return new(PrizeKind.CrewToken, quest.SailorFragment);
        if (Config.chest.Find(quest.ChestId) is { } chest) yield return new(PrizeKind.Chest, chest.PicesCount[GameData.MyArenaLv()], chest.Id);
        if (quest.Captains.Count > 1) yield return new(PrizeKind.CaptainPieces, quest.Captains[1], quest.Captains[0]);
        int module = quest.ShipsMoudle.Skip(1).ToList().FindIndex(count => count > 0) + 1;
        if (module > 0) yield return new(PrizeKind.ShipPieces, quest.ShipsMoudle[module], quest.ShipsMoudle[0], (Msg.ModuleType)module);
        if (quest.ShipsRandom.Count > 1) yield return new(PrizeKind.ShipPieces, quest.ShipsRandom[1], quest.ShipsRandom[0]);
    }
}
