using Msg;

namespace Korvane;

/// <summary>The player himself: who he is, what he is shown, what he does.</summary>
public sealed partial class MainClient
{
    public async Routine GetSetting() => await DoRequest<SettingA>(new SettingR(), a => GameData.MatchSec = a.MatchSec);

    public async Routine GetPlayerInfo() => await DoRequest<PlayerInfoA>(new PlayerInfoR { Ver = GameConfig.UpdateVersion }, TakePlayer);

    /// <summary>Tells the server what a new player does, for its statistics. Nobody waits for it.</summary>
    public void PlayerActionToS(PlayAcionType type)
    {
        var action = Config.player_action.Find((int)type);
        if (action != null && GameData.MyPlayerInfo?.BestScore < action.MaxScore) Play(TriggerPlayerAction((int)type));
    }

    public async Routine TriggerPlayerAction(int actionId) =>
        await DoRequest<TriggerPlayerActionA>(new TriggerPlayerActionR { PlayerActionId = actionId });

    /// <summary>A guide is over, whatever the server says. False: it will come again.</summary>
    public async Routine<bool> CompleteGuide(int id)
    {
        var a = await DoRequest<CompleteGuideA>(new CompleteGuideR { GuideId = id });
        if (a.Ok) GameData.GuidSteps.Remove(id);
        GameData.IsGuide = false;
        return a.Ok;
    }

    public async Routine CompleteGuideStep(int index) => await DoRequest<CompleteGuideStepA>(new CompleteGuideStepR { Step = index });

    public async Routine<RenameA.Types.Rlt> Rename(string name, string region) =>
        (await DoRequest<RenameA>(new RenameR { Name = name, Region = region }, a =>
        {
            if (a.Rlt != RenameA.Types.Rlt.Success) return;
            (Me.Name, Me.Region, Me.Gem) = (name, region, a.Gem);
            Me.RenameTimes++;
            if (GameData.MyClan != null) GameData.GetClanMemberById(Me.Id)?.Name = name;
        })).Rlt;

    /// <summary>The player has seen that he, or his arena, has risen.</summary>
    public async Routine<bool> PlayUpgradeAnim(bool isPlayerLvUp) =>
        (await DoRequest<PlayUpgradeAnimA>(new PlayUpgradeAnimR { IsLvUp = isPlayerLvUp })).Ok;

    /// <summary>Whether the player went to rate the game. The server says after how many victories to ask again.</summary>
    public async Routine GoToRate(bool toRate) =>
        Me.NextRateWinCnt = (await DoRequest<ToRateA>(new ToRateR { ToRate = toRate })).NextRateWinCnt;

    public async Routine<ReceiveFBRewardA.Types.Rlt> ReceiveFBReward(string mail) =>
        (await DoRequest<ReceiveFBRewardA>(new ReceiveFBRewardR { FbMail = mail }, a =>
        {
            Me.Gem = a.CurGem;
            Me.IsGotFacebookAward |= a.Rlt != ReceiveFBRewardA.Types.Rlt.Other;
        })).Rlt;

    /// <summary>The order counts: a chest's look depends on the player's arena.</summary>
    void TakePlayer(PlayerInfoA a)
    {
        if (a.Player is not { } player)
        {
            Disconnect();    // nothing goes without it
            return;
        }
        if (GameData.MyPlayerInfo is { } before && before.ClanTag != player.ClanTag) ForgetClan();      // he has lost it while his line was lost
        GameData.MyPlayerInfo = MyPlayer.ParseFrom(player);
        if (GameData.BeforeSeason is var (score, tokens) && Me.SeasonEndTime > GameData.Now)
        {
            GameData.SeasonChangeInfo = new SeasonChangeInfoA { PreSocre = score, CurScore = Me.Score, AddSeasconToken = Me.SeasonToken - tokens };
            GameData.BeforeSeason = null;
        }
        GameData.GuidSteps = CommaList.Ints(a.GuideSteps);
        TakeWeekRewards(player.WeekRankRewards);
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(player.WeekRankEnd);
        GameData.CrewFormList.Clear();
        GameData.CrewFormList.AddRange(player.CrewForms);
        GameData.CurAdventure = player.CurAdventure ?? new Adventure();
        GameData.CurAdventure.Id = Math.Max(GameData.CurAdventure.Id, 1);
        GameData.SignItems.Clear();
        GameData.SignItems.AddRange(player.SignItems);
        GameData.GuideMode = player.GuideMode;
        GameData.ExtraChest = player.ExtraChest is { } chest ? MyChest.ParseMsg(chest) : null;
        GameData.ExpPackageNums = CommaList.Ints(player.ExpPackageNums, 0, 0, 0);
    }
}
