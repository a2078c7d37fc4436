using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The clan gets another name: one writes it on a fresh board, and pays for it.</summary>
public sealed class ModifyGuildNameDialogMgr : BaseDialog, IDraws
{
    const int Longest = 16;

    public required TextField RenameField { get; init; }
    public required Text Cost { get; init; }
    public required Button Btn { get; init; }
    public required LanguageLabel SoFar { get; init; }
    public required Image Icon { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    static int CostGem => Config.clan.Row.RenamePrice;

    string NameStr => RenameField.Content.Trim();

    protected override void OnCreated()
    {
        RenameField.Content = Me.ClanName;
        RenameField.Changed += _ => Draw();
        RenameField.Ended += _ =>
        {
            if (NameStr != "") return;
            RenameField.Content = Me.ClanName;
            Menu.ShowPromptDialog("[[name_empty_prompt]]", 1);
        };
        Cost.Content = LanguagesTool.Number(CostGem);
        Icon.Sprite = ShipResources.GuildIconIns(Me.ClanIcon);
    }

    /// <summary>There is nothing to pay for until it is another name.</summary>
    public void Draw()
    {
        SoFar.UpdateParams(Me.ClanName.Plain());
        Btn.Enable(NameStr != "" && NameStr != Me.ClanName);
    }

    void Save()
    {
        bool canPay = Menu.CheckDiamondEnough(CostGem);
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (canPay) Run(IRename());
    }

    async Routine IRename()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.GuildRename(NameStr, Me.ClanTag));
        if (rlt == RenameGuildA.Types.Rlt.Success) CloseAnim();
        else Menu.ShowPromptDialog(rlt switch
        {
            RenameGuildA.Types.Rlt.ErrSensitive => "[[name_sensitive_prompt]]",
            RenameGuildA.Types.Rlt.ErrIllegal => "[[name_illegal_prompt]]",
            RenameGuildA.Types.Rlt.ErrNotEnoughGem => "[[diamond_not_enough]]",
            _ => "[[job_not_match]]",
        }, 1);
    }

    [Template("Scenes/ModifyGuildNameDialog")]
    static Node Build()
    {
        ModifyGuildNameDialogMgr board = null!;
        board = new ModifyGuildNameDialogMgr
        {
            RenameField = new TextField { Limit = Longest }, Cost = new Text(Lettering.Number), Btn = Widgets.On(() => board.Save()),
            SoFar = new LanguageLabel { Value = "[[clan_name_now]]" }, Icon = new Image(),
        };
        var field = board.RenameField;
        var paint = Lettering.Heading.At(100).In(Palette.Gold.Lighter(0.25f)) with { Ink = Palette.WoodDark.Darker(0.5f) };
        field.Label = new Text(paint) { Align = Align.Left, HasMarkup = false, Shrinks = false };
        field.Caret = new Node("Caret", Box(6, 100).On(Left)) { new Image { Color = Palette.Gold } };
        return Widgets.WithPurses(Widgets.Dialog(board, Box(1080, 234).At(0, 96), new Image("Skin/NameBoard"),
            new Node("Icon", Box(186, 186).On(Top).At(0, 117)) { board.Icon },
            new Node("Field", Inset(84, 24, 150, 60)) { field, new Node("Text", Fill) { new Clip(), new Node("Line", Column(0).On(Left)) { field.Label, field.Caret } } },
            Widgets.Picture("Brush", Box(200, 300).On(Right).At(18, 96), "Skin/NameBrush"),
            Widgets.Label("SoFar", Box(1080, 48).On(Bottom).At(0, -81), board.SoFar, Lettering.Title),
            Widgets.PriceButton("Btn", Box(528, 144).On(Bottom).At(0, -252), new LanguageLabel { Value = "[[clan_rename]]" }, board.Cost, board.Btn, "Action", "gems"),
            Widgets.Cross(() => board.CloseAnim("ButtonOff"), Box(78, 78).On(TopRight).Around(Middle).At(-12, -12))));
    }
}
