namespace Korvane;

/// <summary>Where its buttons lead.</summary>
public sealed partial class MainSceneMgr
{
    /// <summary>To the choice of a battle.</summary>
    public void Match()
    {
        if (!Menu.MayBegin()) return;
        MainClient.Ins!.PlayerActionToS(PlayAcionType.TapBattleBtn);
        SoundMgr.Play("ButtonOn");
        Menu.ShowChooseBattleMode();
    }

    public void ChangeShip() => Go(Menu.ChangeToShips);
    public void ChangeCaptain() => Go(Menu.ChangeToCaptains);
    public void ToCrew() => Go(Menu.ChangeToCrew);
    public void ToGuild() => Go(GuildSceneMgr.Open);
    public void ChangeBattlePass() => Go(BattlePassSceneMgr.Open);
    public void ToLeague() => Go(() => Menu.Open<LeagueSceneMgr>());
    public void ToAdventure() => Go(Menu.ChangeToAdventure);
    public void ToBossBattle() => Go(() => Menu.ChangeToBossBattle(force: false));
    public void ShowChat() => Go(() => Menu.Open<ChatMgr>());
    public void ShowNotifyDialog() => Go(() => Menu.Open<ActiveMgr>());
    public void GetAdGem() => Go(() => Menu.Open<MainAdDialogMgr>());
    public void Quest() => Go(DailyTaskSceneMgr.Open, "ButtonQuest");

    // These have their sound where they lead.
    public void ToVipShop() => Menu.ToVipShop();
    public void ShowOnHookReward() => OnHookRewardSceneMgr.Collect(isSimple: true);

    public void ShowAdPromotion()
    {
        Trailer.Close();
        Go(() => Menu.Open<AdPromotionDialogMgr>());
    }

    static void Go(Action there, string sound = "ButtonOn")
    {
        SoundMgr.Play(sound);
        there();
    }
}
