namespace Korvane;

/// <summary>The login screen without servers, as it looks on the way and with each of its panels and dialogs.</summary>
static class LoginStages
{
    [Template("Stages/Login")]
    static Node Login() => Still(_ => { });

    [Template("Stages/LoginUpgrade")]
    static Node Upgrade() => Still(login => login.ShowUpgrade(isOld: false, hasStore: true));

    [Template("Stages/LoginMaintenance")]
    static Node Maintenance() => Still(login => login.MaintainingText.Active = true);

    [Template("Stages/LoginNetwork")]
    static Node Network() => Still(login => login.NetWorkTipsPanel.Active = true);

    [Template("Stages/LoginRefusal")]
    static Node Refusal() => Still(login => login.ShowTxDialog("This account is closed until Monday."));

    [Template("Stages/LoginQueue")]
    static Node Queue() => Still(login => login.ShowWaitDialog(75));

    [Template("Stages/LoginTerms")]
    static Node Terms() => Still(login => login.Open<ProtocolMgr>());

    [Template("Stages/LoginPrivacy")]
    static Node Privacy() => Still(login => login.ShowText("[[privacy_text]]"));

    [Template("Stages/LoginOtherAccount")]
    static Node OtherAccount() => Still(login =>
    {
        GameData.SetOtherAccout(true, "Marisol", 1200);
        login.Open<OtherAccountDialogMgr>();
    });

    static Node Still(Action<LoginMgr> open)
    {
        var scene = LoginScene.Build();
        var login = scene.All<LoginMgr>().First();
        login.Enabled = false;
        scene.Add(new Node("Opener") { new Opener(() =>
        {
            login.Slider.Part = 0.62f;
            login.TipsText.Value = "[[login_tips3]]";
            login.TipsText.UpdateParams("62");
            open(login);
        }) });
        return scene;
    }

    sealed class Opener(Action open) : Component
    {
        protected override void OnStarted() => open();
    }
}
