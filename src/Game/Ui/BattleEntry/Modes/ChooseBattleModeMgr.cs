namespace Korvane;

/// <summary>The bills on the harbour wall: what kind of battle it is to be.</summary>
public sealed partial class ChooseBattleModeMgr : BaseDialog, ISingle<ChooseBattleModeMgr>
{
    /// <summary>Step of the guide that leads to the first battle.</summary>
    const int TouchBattle = 1501;

    public static ChooseBattleModeMgr? Ins => ISingle<ChooseBattleModeMgr>.Ins;

    static MenuMgr Menu => MenuMgr.Ins!;

    public required Bill Battle { get; init; }
    public required Bill Team { get; init; }
    public required Bill Pve { get; init; }
    public required Bill Events { get; init; }

    public void Btn1Callback() => Go(() => Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false));
    public void Btn2Callback() => Go(Menu.ChangeToTeamBattle);
    public void Btn3Callback() => Go(Menu.ChangeToPve);
    public void Btn4Callback() => Go(Menu.ChangeToActiveMatch);

    public void ToTraining()
    {
        SoundMgr.Play("ButtonOn");
        Menu.ShowPromptDialog("[[training_mode_des]]", 2).SetBtn1ClickedEvent(ConfirmToTraining);
    }

    public void ConfirmToTraining() => Go(Menu.ChangeToBattleReady4Training);

    public void Close()
    {
        SoundMgr.Play("ButtonOff");
        Node.Destroy();
        Resources.UnloadUnusedAssets();
    }

    protected override void OnCreated()
    {
        // It disappears at once, without popping away.
        (CanClose, CloseCallBack) = (false, Close);
        var me = GameData.MyPlayerInfo!;
        var opens = Config.unlock_sys.Row;
        Team.Lock(me.FightTimes < opens.TeamBattle, $"{opens.TeamBattle}");
        Pve.Lock(GameData.GetArenaLvByScore(me.BestScore) < opens.Pve, LanguagesTool.ConvertKey($"league_lv{opens.Pve}"));
        Events.Lock(me.Lv < opens.Guild, LanguagesTool.ConvertKey("lv") + opens.Guild);
        Events.Dot.Active = Due.MatchReward;
        Pve.Dot.Active = GameData.CheckPveCanReveice();
    }

    protected override void OnShown()
    {
        RefreshState();
        Run(CheckGuide());
    }

    protected override Button? MainButton => Battle.Btn;

    protected override void OnFrame()
    {
        base.OnFrame();
        FollowMatch();
    }

    async Routine CheckGuide()
    {
        await Wait.Frame;
        Guide4MainMgr.StepOn(TouchBattle, Node.Get("Bg/Wall/Btn1/GuideRect"));
    }

    static void Go(Action there)
    {
        SoundMgr.Play("ButtonOn");
        there();
    }
}
