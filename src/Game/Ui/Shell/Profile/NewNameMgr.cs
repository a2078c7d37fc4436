using static Engine.Place;

namespace Korvane;

/// <summary>A new player gives himself a name. That is a guide of its own, which ends with it.</summary>
public sealed class NewNameMgr : BaseDialog
{
    public required TextField RenameField { get; init; }

    public required Button SaveBtn { get; init; }

    protected override Button? MainButton => SaveBtn;

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnStarted()
    {
        base.OnStarted();
        GameData.IsGuide = true;
        RenameField.Content = GameData.MyPlayerInfo!.Name;
        RenameField.Submitted += _ => PressMain();
        // Whoever types writes over the name that the harbour gave him.
        RenameField.Focus();
        ((ITyping)RenameField).OnKey(EditKey.All);
    }

    protected override void OnDestroyed()
    {
        GameData.IsGuide = false;
        if (MainSceneMgr.Ins is { Node.IsShown: true } home) home.CheckGuide();
    }

    void Save()
    {
        string name = RenameField.Content.Trim();
        SoundMgr.Play(name == "" ? "ErrorSound" : "ButtonOn");
        if (name == "") Refuse("[[name_empty_prompt]]");
        else Run(ISave(name));
    }

    static void Refuse(string why) => MenuMgr.Ins!.ShowPromptDialog(why, 1);

    async Routine ISave(string name)
    {
        if (!await Naming.Rename(name, GameData.MyPlayerInfo!.Region, Refuse)) return;
        await MenuMgr.Ins!.Busy(MainClient.Ins!.CompleteGuide(Guides.Naming));
        CloseAnim();
    }

    [Template("Scenes/RenameDialog")]
    static Node Build()
    {
        NewNameMgr naming = null!;
        naming = new NewNameMgr { RenameField = new TextField { Limit = ModifyInfoMgr.LongestName }, SaveBtn = Widgets.On(() => naming.Save()) };
        return Widgets.Dialog(naming, Box(900, 420),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            Widgets.Words("Title", Spot(60, 42, 780, 72), "[[name_title]]", Lettering.Chapter.At(42)),
            Widgets.Field("RenameField", Spot(120, 138, 660, 96), naming.RenameField),
            Widgets.TextButton("Save", Box(420, 96).On(Bottom).At(0, 24), "[[settings_done]]", naming.SaveBtn, "Confirm"));
    }
}
