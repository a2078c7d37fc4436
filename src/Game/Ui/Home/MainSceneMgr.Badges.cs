namespace Korvane;

/// <summary>Marks on the buttons behind which something waits. Each is worked out anew whenever it is asked for.</summary>
public sealed partial class MainSceneMgr
{
    Job? _callToBattle, _callToTasks;

    public required Image ShipStateIcon { get; init; }
    public required Image CaptainStateIcon { get; init; }
    public required Node ShipBtnNewTag { get; init; }
    public required Node CaptainBtnNewTag { get; init; }

    /// <summary>The task button's picture, its red dot, and the sign that all is done.</summary>
    public required Node TaskIcon { get; init; }
    public required Node QuestCRVTag { get; init; }
    public required Node QuestCompletedIcon { get; init; }

    public required Node CrewCRVTag { get; init; }
    public required Node BpCRVTag { get; init; }
    public required Node AdventureCRVTag { get; init; }
    public required Node ChatCRVTag { get; init; }
    public required Node AdPromotionCRVTag { get; init; }
    public required Node GuildMessageDot { get; init; }

    /// <summary>A clan battle gathers.</summary>
    public required Node BattleIcon { get; init; }

    public required Node FightBtn { get; init; }
    public required Node NewBattleModeTag { get; init; }

    /// <summary>How many videos for gems are left today.</summary>
    public required Text AdGem { get; init; }

    static bool IsClanBattleOpen => IsInClan && Due.ClanBattle;

    /// <summary>Ships and captains that can be had or improved, and new ones.</summary>
    public void CheckCanLvUp()
    {
        ShowState(ShipStateIcon, ShipBtnNewTag, FleetProgress.OfShips(ArenaLv));
        ShowState(CaptainStateIcon, CaptainBtnNewTag, FleetProgress.OfCaptains(ArenaLv));
    }

    public void RefreshTask()
    {
        var taken = GameData.TaskRewardStates;
        bool isAllTaken = taken.Count > 0 && taken.TrueForAll(isTaken => isTaken);
        QuestCompletedIcon.Active = isAllTaken && ArenaLv >= Unlocks.Quest;
        QuestCRVTag.Active = !isAllTaken && Due.Tasks;
        Call(ref _callToTasks, QuestCRVTag.Active, TaskIcon, IStartTaskIconAnim);
    }

    public void RefreshGuildMessageNum()
    {
        BattleIcon.Active = IsClanBattleOpen;
        GuildMessageDot.Active = IsInClan && !BattleIcon.Active && (GameData.GetNewGuildMessageNum() > 0 || GameData.ApplyJoinPlayers.Count > 0);
    }

    public void CheckWorldChatDot() => ChatCRVTag.Active =
        IsClanBattleOpen || GameData.HasNewWorldMessage || !IsInClan && GameData.InviteList.Count > 0 || GameData.GetNewGuildMessageNum() > 0;

    public void RefreshBattlePassCanreceiveTags() => BpCRVTag.Active = Due.Pass;

    public void RefreshAdventureCanreceiveTags() => AdventureCRVTag.Active = IsSupplyKnown && QuestChain.IsReached;

    /// <param name="checkByFreeTime">Looks at the time alone, which is quick.</param>
    public void RefreshCrewCanreceiveTag(bool checkByFreeTime) => CrewCRVTag.Active = Me.Lv >= Unlocks.Crew
        && (Due.Recruit || !checkByFreeTime && GameData.CheckHasActiveCrew());

    public void CheckAdPromotionDot() => AdPromotionCRVTag.Active = !Me.HasReceivedAdPromotion;

    public void SetAdGemTimes()
    {
        AdGem.Node.Parent!.Parent!.Active = HasTrained && Me.FightTimes >= Unlocks.Ad;
        string colour = Me.AdGemRemainingTimes < 1 ? "#FF0000FF" : "#5DE590FF";
        AdGem.Content = $"<color={colour}>{Me.AdGemRemainingTimes}</color>/{Config.other.Row.AdGemTimes}";
    }

    /// <summary>The battle button: closed for repairs, or calling when nothing else is to be done.</summary>
    public void CheckMaintain()
    {
        bool isClosed = GameData.IsMaintaining;
        Node text = FightBtn.Get("Text"), tips = FightBtn.Get("TipsIcon");
        (text.Scale, text.AnchoredY) = isClosed ? (0.78f, 30) : (1, 0);        // makes room for the time that it takes
        NewBattleModeTag.Active = Me.IsNewBattle;
        FightBtn.Get<Image>().Sprite = isClosed ? "Skin/ButtonDisabled" : "Skin/ButtonAction";
        text.Get("Icon").Get<Image>().Material = isClosed ? "grey" : null;
        FightLockRemainingTime.End = GameData.SysMaintainTime;
        FightBtn.Get("Dot").Active = Due.MatchReward || GameData.CheckPveCanReveice();

        bool isChestWaiting = GameData.BattleChests.Count > 0 && GameData.BattleChests.Values.All(chest => chest.State == ChestStates.Locked);
        bool isFree = !isChestWaiting && !isClosed && HasTrained, isBeginner = Me.Lv < Unlocks.Crew;
        tips.Active &= isFree && isBeginner;
        Call(ref _callToBattle, isFree, text, () => isBeginner ? BattleTipsAction(tips) : BattleTexAction(text));
    }

    /// <summary>Something moves as long as it has something to say. News leave it in its rhythm.</summary>
    void Call(ref Job? call, bool isDue, Node caller, Func<Routine> move)
    {
        if (isDue && call is { IsRunning: true }) return;
        call?.Stop();
        caller.StopTweens();
        caller.Roll = 0;
        if (isDue) call = Run(move());
    }

    static void ShowState(Image icon, Node newTag, (FleetState State, bool HasNew) fleet)
    {
        var node = icon.Node;
        newTag.Active = fleet.HasNew;
        bool isShown = fleet.State != FleetState.Nothing && !fleet.HasNew, isNew = fleet.State == FleetState.CanGet;
        string sprite = isNew ? "Icon/repair" : "Icon/upgrade";
        if (isShown == node.Active && sprite == icon.Sprite) return;
        node.StopTweens();
        (node.Scale, node.Anchored, node.Active, icon.Sprite) = (0.5f, new(50, 58), isShown, sprite);
        if (isShown) _ = (isNew ? node.ScaleTo(0.65f, 0.5f) : node.SlideYTo(78, 0.5f)).Looping(Loop.PingPong);
    }

    async Routine IStartTaskIconAnim()
    {
        while (true)
        {
            await Shake(TaskIcon, 12, 0.08f);
            await Wait.Seconds(1.2f);
        }
    }

    async Routine BattleTexAction(Node text)
    {
        while (true)
        {
            await Wait.Seconds(5);
            await Shake(text, 15, 0.2f);
        }
    }

    static async Routine Shake(Node node, float degrees, float seconds)
    {
        await node.RollBy(-degrees, seconds / 2);
        for (int i = 0; i < 4; i++) await node.RollBy(i % 2 == 0 ? 2 * degrees : -2 * degrees, seconds);
        await node.RollBy(degrees, seconds / 2);
    }

    static async Routine BattleTipsAction(Node tips)
    {
        var look = tips.Get<Group>();
        while (true)
        {
            tips.Active = false;
            await Wait.Seconds(3);
            (tips.Active, tips.Scale, look.Alpha) = (true, 1, 0);
            _ = look.FadeTo(1, 0.8f);
            for (int i = 0; i < 4; i++)
            {
                if (i == 3) _ = look.FadeTo(0, 0.8f).After(0.4f);
                await tips.ScaleTo(1.2f, 0.4f);
                await tips.ScaleTo(1, 0.4f);
            }
        }
    }
}
