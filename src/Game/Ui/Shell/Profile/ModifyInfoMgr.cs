using static Engine.Place;

namespace Korvane;

/// <summary>The player's name and flag. The first changes are free, later ones cost gems.</summary>
public sealed partial class ModifyInfoMgr : BaseDialog, IDraws, ISingle<ModifyInfoMgr>
{
    public const int LongestName = 16;

    string _region = "";

    public static ModifyInfoMgr? Ins => ISingle<ModifyInfoMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    public required TextField Name { get; init; }
    public required Image Flag { get; init; }

    /// <summary>Free, and for gems: one of them is there.</summary>
    public required Button Btn1 { get; init; }
    public required Button Btn2 { get; init; }
    public required Text Cost { get; init; }

    public required Node MainPanel { get; init; }
    public required CountryChooser Countries { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;

    static Config.rename_cost.Types.Record Prices => Config.rename_cost.Row;

    static bool IsFree => Me.RenameTimes <= Prices.Times;

    /// <summary>One step back: from the countries to the parts of the world, from there to the name, and out.</summary>
    public void Close()
    {
        if (MainPanel.Active) CloseAnim("ButtonOff");
        else if (!Countries.StepBack())
        {
            SoundMgr.Play("ButtonOff");
            ShowMain();
        }
    }

    protected override void OnCreated()
    {
        Name.Content = Me.Name;
        Name.Changed += _ => Draw();
        Name.Ended += TakeName;
        Name.Submitted += _ => PressMain();
        FollowGuide();
        SetRegion(Me.Region);
        Cost.Content = LanguagesTool.Number(Prices.Cost);
        ShowMain();
    }

    void ShowMain()
    {
        Open(MainPanel, 480);
        Title.Value = "[[menu_profile]]";
        Draw();
    }

    internal void ChangeCountry()
    {
        SoundMgr.Play("ButtonOn");
        Open(Countries.Node, 906);
        Countries.Begin(_region);
    }

    void Open(Node page, float height)
    {
        (MainPanel.Active, Countries.Node.Active) = (page == MainPanel, page != MainPanel);
        Bg.Height = height;
    }

    void TakeCountry(string region)
    {
        SetRegion(region);
        ShowMain();
    }

    void SetRegion(string region)
    {
        _region = region;
        Flag.Sprite = "FlyingFlag/" + GameData.GetFalgName(region);
    }

    protected override Button? MainButton => IsFree ? Btn1 : Btn2;

    void TakeName(string name)
    {
        if (Animationing) return;       // he leaves it as it is
        if (name.Trim() != "")
        {
            Guide4MainMgr.StepOn(EditName, Btn1.Node);
            return;
        }
        Name.Content = Me.Name;
        Draw();
        Refuse("[[name_empty_prompt]]");
    }

    /// <summary>There is nothing to save, and to pay for, until something has changed.</summary>
    public void Draw()
    {
        (Btn1.Node.Active, Btn2.Node.Active) = (IsFree, !IsFree);
        bool isNew = GameData.IsGuide || Name.Content.Trim() != "" && (Name.Content.Trim() != Me.Name || _region != Me.Region);
        foreach (var button in (Button[])[Btn1, Btn2]) button.Enable(isNew);
    }

    void Save()
    {
        SoundMgr.Play("ButtonOn");
        if (IsFree || MenuMgr.Ins!.CheckDiamondEnough(Prices.Cost)) Run(ISave());
    }

    async Routine ISave()
    {
        if (!await Naming.Rename(Name.Content.Trim(), _region, Refuse)) return;
        Guide4MainMgr.StepOn(SaveName, null);
        if (GameData.IsGuide) await Wait.Until(() => !GameData.IsGuide);
        CloseAnim();
    }

    [Template("Scenes/ModifyInfoPanel")]
    static Node Build()
    {
        ModifyInfoMgr edit = null!;
        var title = new LanguageLabel();
        edit = new ModifyInfoMgr
        {
            Title = title,
            Name = new TextField { Limit = LongestName },
            Flag = new Image(),
            Btn1 = Widgets.On(() => edit.Save()),
            Btn2 = Widgets.On(() => edit.Save()),
            Cost = new Text(Lettering.Number),
            MainPanel = new Node("MainPanel", Inset(36, 36, 36, 60)),
            Countries = new CountryChooser { Title = title, About = "[[country]]", Chosen = region => edit.TakeCountry(region) },
        };
        (edit.CanClose, edit.CloseCallBack) = (false, edit.Close);       // the back key takes one step too
        edit.MainPanel.Add((Node[])
        [
            Widgets.Field("RenameField", Row(96), edit.Name),
            Widgets.Pressed("Country", Box(690, 528).On(Left).At(-870, 193), null, Widgets.On(edit.ChangeCountry),
                new Node("Change", Box(96, 96).On(BottomRight)) { new Image("Skin/RoundPlain"), Widgets.Icon("Icon", Inset(12, 15, 12, 9), "pencil") }),
            Widgets.TextButton("Btn1", Box(420, 102).On(Bottom), "[[settings_done]]", edit.Btn1, "Confirm"),
            Widgets.PriceButton("Btn2", Box(420, 102).On(Bottom), new LanguageLabel { Value = "[[settings_done]]" }, edit.Cost, edit.Btn2, "Confirm", "gems"),
        ]);
        return Widgets.Window(edit, Box(852, 480).At(426, -33), title, edit.Close, Widgets.FlagPole(edit.Flag), edit.MainPanel, edit.Countries.Build(Inset(18, 24, 18, 48)));
    }
}
