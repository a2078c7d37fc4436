using static Engine.Place;

namespace Korvane;

/// <summary>Offers once to change over to the player to whom the platform's account belongs.</summary>
public sealed class OtherAccountDialogMgr : BaseDialog
{
    public required LanguageLabel Label { get; init; }

    /// <summary>Binds the account, and signs in with it.</summary>
    public void BtnOnclick()
    {
        SoundMgr.Play("ButtonOn");
        Run(IBind(GooglePlugin.GetUid()));
    }

    protected override void OnCreated()
    {
        Label.UpdateParams("Google Play", GooglePlugin.GetName().Plain(), GameData.OtherAccountName.Plain(),
            LanguagesTool.GetString($"league_lv{GameData.GetArenaLvByScore(GameData.OtherAccountScore)}"));
        GameData.SetOtherAccout(false, "", 0);
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.OtherAccountTips } menu) menu.CheckIndex++;
    }

    static async Routine IBind(string id)
    {
        ShowWaiting(true);
        try
        {
            await MainClient.Ins!.ChannelBind("GP", id);
            if (id == "") GameData.SaveLoginInfo(LoginTypes.Device, "", "");
            else GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, id, GooglePlugin.GetName());
            App.Ins!.World.Scenes.Load("login");
        }
        finally
        {
            ShowWaiting(false);
        }
    }

    /// <summary>It may be asked in the first lesson, too.</summary>
    static void ShowWaiting(bool isOn)
    {
        MenuMgr.Ins?.ShowLoading(isOn);
        if (BattleGuide.Ins is SeaLesson lesson) lesson.Panel.Waiting.Node.Active = isOn;
    }

    [Template("Scenes/OtherAccountPanel")]
    static Node Build()
    {
        var dialog = new OtherAccountDialogMgr { Label = new LanguageLabel { Value = "[[other_account_tips]]" } };
        return Widgets.Dialog(dialog, Box(828, 420),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            Widgets.Icon("Icon", Box(120, 120).On(TopLeft).At(54, -60), "helm"),
            Widgets.Label("Text", Inset(204, 156, 60, 36), dialog.Label, Lettering.Body.At(30), Align.Left),
            Widgets.TextButton("Btn1", Box(378, 96).On(Bottom).At(201, 24), "[[switch_player]]", Widgets.On(dialog.BtnOnclick), "Action", size: 38),
            Widgets.TextButton("Btn2", Box(378, 96).On(Bottom).At(-201, 24), "[[cancel]]", Widgets.On(() => dialog.CloseAnim("ButtonOff")), size: 38));
    }
}
