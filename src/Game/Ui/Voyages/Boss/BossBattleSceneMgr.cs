using Msg;

namespace Korvane;

/// <summary>One giant against a whole clan: what is left of her, who has hurt her most, and what she is worth.</summary>
public sealed partial class BossBattleSceneMgr : Component, ISingle<BossBattleSceneMgr>
{
    /// <summary>On the stage, while she is up.</summary>
    readonly Node _giant = new("Boss") { new Body("Ships/Dahe") { Team = Team.Enemy } };

    GetClanBossInfoA _info = new();
    DateTimeOffset _canBattle;

    public static BossBattleSceneMgr? Ins => ISingle<BossBattleSceneMgr>.Ins;

    public required Countdown RemainingTime { get; init; }
    public required LanguageLabel RemainingLabel { get; init; }
    public required Text LvText { get; init; }
    public required Text BossHpText { get; init; }
    public required Image BossHp { get; init; }

    /// <summary>While she is up: the ranking, the attack and what it pays.</summary>
    public required Node DamageRankPanel { get; init; }

    public required Node BattleBtn { get; init; }
    public required LanguageLabel BattleText { get; init; }

    /// <summary>Until the next attack.</summary>
    public required Node Rest { get; init; }

    public required Countdown BattleText2 { get; init; }
    public required Node RewardPanel { get; init; }
    public required Amount RewardText { get; init; }

    /// <summary>The first of the ranking.</summary>
    public required BossBattleDamageItemUI[] Items { get; init; }

    public required BossBattleDamageItemUI SelfItem { get; init; }
    public required Node EmptyText { get; init; }

    /// <summary>When it is over.</summary>
    public required Node EndPanel { get; init; }

    public required LanguageLabel EndText { get; init; }
    public required LanguageLabel KillSelfRank { get; init; }
    public required Node KillReward { get; init; }
    public required Text KillRewardNum { get; init; }
    public required Node HasReceived { get; init; }
    public required Node ReceiveBtn { get; init; }
    public required Node OkBtn { get; init; }

    public required Text KillRewardGemNum { get; init; }
    public required Text KillRewardPrestigeNum { get; init; }
    public required Text KillRewardToken { get; init; }

    /// <summary>She can be called back, for the fund or for gems.</summary>
    public required Node ResetPanel { get; init; }

    public required Node ResetBtn2 { get; init; }
    public required LanguageLabel BeKillTimesLabel { get; init; }
    public required Node HasResetTips { get; init; }

    public IReadOnlyList<Player4BossRank> Members { get; private set; } = [];

    public int Lv => Math.Max(1, _info.Lv);

    static Config.boss_config.Types.Record Rules => Config.boss_config.Row;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <summary>Leaves while she is up; after that the next one comes.</summary>
    static DateTimeOffset Next => Me.ClanBossRemainingTime > GameData.Now ? Me.ClanBossRemainingTime : Me.ClanBossNextRefreshTime;

    public void Init(GetClanBossInfoA info)
    {
        _info = info;
        _canBattle = GameData.TimeIn((int)Math.Max(0, Rules.BattleFreeCd - info.LastBattleTime));
        Members = [.. info.Players.OrderBy(member => member.Rank)];
        var worth = Config.boss_lv.Of(Lv);
        (LvText.Content, KillRewardGemNum.Content, KillRewardPrestigeNum.Content, KillRewardToken.Content) =
            ($"{info.Lv}", LanguagesTool.Number(worth.KillAwardAll), LanguagesTool.Number(worth.KillAwardPrestige), $"{MathF.Round(worth.DropRate * 100)}%");
        BossHpText.Content = $"{Thousands.Short(info.BossCurHp)}/{Thousands.Short(info.BossMaxHp)}";
        BossHp.Fill = info.BossMaxHp == 0 ? 0 : Math.Clamp((float)info.BossCurHp / info.BossMaxHp, 0, 1);
        RewardText.Value = Rules.BattleAward;
        ShowState();
        ShowMembers();
        CheckReset(info.HasBekillTimes, info.HasReset);
        if (Node.IsShown) Follow();
    }

    protected override void OnCreated() => Node.Add(new Renews(() => RemainingTime.End, _ => IRefresh()));

    protected override void OnShown() => Follow();

    protected override void OnFrame() => CheckCanBattle();

    void ShowState()
    {
        int state = _info.BossState;
        bool isUp = state == BossStates.Here, isSunk = state is BossStates.Sunk or BossStates.SunkAndPaid;
        _giant.Active = DamageRankPanel.Active = BattleBtn.Active = RewardPanel.Active = isUp;
        EndPanel.Active = !isUp;
        EndText.Value = isSunk ? "[[boss_sunk]]" : "[[boss_escaped]]";
        KillSelfRank.UpdateParams(_info.DamageRank == 0 ? "-" : $"{_info.DamageRank}");
        KillReward.Active = state == BossStates.Sunk && _info.RewardGem > 0;
        KillRewardNum.Content = LanguagesTool.Number(_info.RewardGem);
        HasReceived.Active = state == BossStates.SunkAndPaid;
        ReceiveBtn.Active = state == BossStates.Sunk && _info.RewardGem > 0;
        OkBtn.Active = state == BossStates.Escaped || state == BossStates.Sunk && _info.RewardGem < 1;
        int free = Rules.BattleFreeCount - _info.BattleTimes;
        BattleText.Value = free > 0 ? $"[[boss_battle_attack]] ({free}/{Rules.BattleFreeCount})" : "[[boss_battle_attack]]";
        CheckCanBattle();
    }

    void CheckCanBattle()
    {
        bool isReady = _canBattle <= GameData.Now;
        if (BattleBtn.Get<Button>().Interactable == isReady && Rest.Active != isReady) return;
        BattleBtn.Get<Button>().Interactable = isReady;
        BattleBtn.Get<Image>().Sprite = isReady ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
        (Rest.Active, BattleText.Node.Active) = (!isReady, isReady);
        BattleText2.End = _canBattle;
    }

    void ShowMembers()
    {
        // Who isn't among the first stands below them all the same.
        bool isListed = Members.Take(Items.Length).Any(member => member.Id == Me.Id);
        int shown = Math.Min(Members.Count, isListed ? Items.Length : Items.Length - 1);
        for (int i = 0; i < Items.Length; i++)
        {
            Items[i].Node.Active = i < shown;
            if (i < shown) Items[i].Show(Members[i], i + 1);
        }
        SelfItem.Node.Active = !isListed;
        EmptyText.Active = Members.Count == 0;
        SelfItem.Show(new() { Id = Me.Id, Name = Me.Name, Region = Me.Region, Score = Me.Score, Damage = _info.Damage }, _info.DamageRank);
    }

    void CheckReset(int times, bool hasReset)
    {
        ResetPanel.Active = times > 0 && !hasReset && _info.BossState is BossStates.Sunk or BossStates.SunkAndPaid;
        HasResetTips.Active = hasReset && _info.BossState != BossStates.Here;
        ResetBtn2.Active = ClanRights.Leads;
        BeKillTimesLabel.UpdateParams($"{times}");
    }

    void Follow()
    {
        bool isAhead = Next > GameData.Now;
        RemainingTime.Node.Parent!.Active = isAhead;
        if (!isAhead) return;
        RemainingTime.End = Next;
        RemainingLabel.Value = Next == Me.ClanBossRemainingTime ? "[[boss_leaves]]" : "[[boss_next]]";
    }

    /// <summary>Without a clan, or without a boss, there is nothing to stay for.</summary>
    async Routine IRefresh()
    {
        var info = await Menu.Busy(Client.GetClanBossInfo());
        if (!this.Exists()) return;
        if (info.Rlt == GetClanBossInfoA.Types.Rlt.Success) Init(info);
        else Menu.Close(this);
    }
}
