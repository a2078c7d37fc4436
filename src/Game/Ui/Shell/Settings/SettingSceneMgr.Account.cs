using Msg;

namespace Korvane;

/// <summary>The player's accounts, the way to support, and the rest that leads elsewhere.</summary>
public sealed partial class SettingSceneMgr
{
    /// <summary>Language, account and mail.</summary>
    public required Stack Rows { get; init; }

    /// <summary>Only there where the platform knows accounts.</summary>
    public required Node AccountRow { get; init; }

    public required Button GooglePlay { get; init; }
    public required LanguageLabel GooglePlayText { get; init; }
    public required LanguageLabel IdText { get; init; }
    public required Button FaceBook { get; init; }
    public required Text FBRewardNum { get; init; }

    /// <summary>In the button's place once its reward has been given.</summary>
    public required Node FBReceivedIcon { get; init; }

    public required Text EmailText { get; init; }

    static bool IsBound => GameData.LoginType == LoginTypes.GooglePlayGames;

    void ShowAccount()
    {
        GooglePlay.Node.Active = IsBound || GooglePlugin.Service != null;
        GooglePlayText.Value = IsBound ? "[[logout]]" : "[[login]]";
        IdText.Value = IsBound ? "[[id_with_param]]" : "";
        IdText.UpdateParams(GameData.LoginName.Plain());
        GooglePlay.Node.Get("Dot").Active = GameData.LoginType == LoginTypes.Device;

        var rules = Config.game_config.Row;
        bool isRewarded = GameData.MyPlayerInfo is not { IsGotFacebookAward: false };
        FaceBook.Node.Active = !isRewarded && FaceBookPlugin.Service != null;
        FBReceivedIcon.Active = isRewarded;
        AccountRow.Active = GooglePlay.Node.Active || FaceBook.Node.Active;
        (Rows.Before, Rows.Spacing) = AccountRow.Active ? (0, 18) : (36, 36);
        FBRewardNum.Content = $"×{rules.BindFbReward}";
        EmailText.Content = rules.AndroidEmail;
        GameData.HasChanged();
    }

    void GooglePlayBtnOnclick()
    {
        SoundMgr.Play(IsBound ? "ButtonOff" : "ButtonOn");
        if (IsBound) GooglePlugin.LogOut();
        Run(IsBound ? Bind("", "") : LoginGooglePlay());
    }

    void FaceBookBtnOnclick()
    {
        SoundMgr.Play("ButtonOn");
        Run(LoginFaceBook());
    }

    async Routine LoginGooglePlay()
    {
        if (await MenuMgr.Ins!.Busy(GooglePlugin.LoginIn())) await Bind(GooglePlugin.GetUid(), GooglePlugin.GetName());
        else TellFailure("Google Play");
    }

    /// <param name="id">Empty to be the device's own player again.</param>
    async Routine Bind(string id, string name)
    {
        // The account that he leaves no longer lets him in, also where that answer is lost.
        if (id == "") GameData.SaveLoginInfo(LoginTypes.Device, "", "");
        bool needReLogin = await MenuMgr.Ins!.Busy(MainClient.Ins!.ChannelBind("GP", id));
        if (id != "") GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, id, name);
        if (needReLogin) World.Scenes.Load("login");
        else ShowAccount();
    }

    async Routine LoginFaceBook()
    {
        string mail = await MenuMgr.Ins!.Busy(FaceBookPlugin.Login());
        if (mail == "")
        {
            TellFailure("FaceBook");
            return;
        }
        var rlt = await MenuMgr.Ins!.Busy(MainClient.Ins!.ReceiveFBReward(mail));
        if (rlt == ReceiveFBRewardA.Types.Rlt.Success) MenuMgr.Ins!.AnimationGetDiamond(FaceBook.Node, 0, toC: false);
        else MenuMgr.Ins!.ShowTips($"{rlt}");
        ShowAccount();
    }

    static void TellFailure(string service) => MenuMgr.Ins!.ShowPromptDialog("[[login_failed]]", 1).SetParams(service);

    void CopyEmail()
    {
        SoundMgr.Play("ButtonOn");
        World.Input.Copy(EmailText.Content);
        MenuMgr.Ins!.ShowTips("[[copy_success]]");
    }

    void SendMail()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.ShowPromptDialog("[[feed_back_tips]]", 2).SetBtn1ClickedEvent(OnSendMailOk);
    }

    /// <summary>With what support needs to know below the player's own words.</summary>
    void OnSendMailOk()
    {
        SoundMgr.Play("ButtonOn");
        var me = GameData.MyPlayerInfo!;
        string about = $"{new string('\n', 6)}---------------------------\nPlayerId: {me.Name} {Common.ID2String(me.Id)}\nVersion: {App.Version}\nLanguage: {GameData.Language}\n";
        App.OpenMail(EmailText.Content, "[Feedback] Korvane", about.ReplaceLineEndings("\r\n"));
    }

    void ShowStaff()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.MainCanvas.Add(Resources.Load<StaffPanelMgr>().Node);
    }

    void ShowCDKey()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<CdkeyDialogMgr>();
    }
}
