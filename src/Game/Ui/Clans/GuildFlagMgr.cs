using static Engine.Place;

namespace Korvane;

/// <summary>Where the clan is at home: first the part of the world, then the region. The flag of what is chosen flies beside the list.</summary>
public sealed class GuildFlagMgr : BaseDialog
{
    const float RowHeight = 105, Gap = 12;

    string _region = "";

    /// <summary>Whose regions are listed, from 1; 0 while the parts of the world are.</summary>
    int _area;

    public required LanguageLabel Title { get; init; }
    public required Image Flag { get; init; }
    public required Image Cloth { get; init; }
    public required Image Icon { get; init; }
    public required ScrollView List { get; init; }

    public void Init(string region, int icon)
    {
        _region = region;
        Flag.Sprite = "FlyingFlag/" + GameData.GetFalgName(region);
        Cloth.Sprite = $"GuildIcon/banner{icon}";
        Icon.Sprite = ShipResources.GuildIconIns(icon);
        ShowAreas();
    }

    /// <summary>One step back: from the regions to the parts of the world, and out.</summary>
    void Close()
    {
        if (_area == 0) CloseAnim("ButtonOff");
        else
        {
            SoundMgr.Play("ButtonOff");
            ShowAreas();
        }
    }

    void ShowAreas()
    {
        _area = 0;
        Title.Value = "[[clan_region]]";
        int own = Config.country.Find(_region)?.Area ?? 1, last = Config.country.All.Max(country => country.Area);
        Show([.. Enumerable.Range(1, last).Select(area => ($"[[area{area}]]", area == own, (Action)(() => ShowCountries(area))))], own - 1);
    }

    void ShowCountries(int area)
    {
        _area = area;
        Title.Value = $"[[area{area}]]";
        var countries = Config.country.All.Where(country => country.Area == area).ToList();
        Show([.. countries.Select(country => (LanguagesTool.Column(country), country.Abbr == _region, (Action)(() => Choose(country.Abbr))))], countries.FindIndex(country => country.Abbr == _region));
    }

    void Choose(string region)
    {
        EditGuildInfoDialogMgr.Ins?.ChangeRegion(region);
        CloseAnim();
    }

    /// <summary>The chosen one is to be seen, with what comes before it.</summary>
    void Show(IReadOnlyList<(string Text, bool IsChosen, Action Choose)> entries, int chosen)
    {
        foreach (var old in List.Content.Children)
        {
            old.Active = false;
            old.Destroy();
        }
        foreach (var (text, isChosen, choose) in entries)
            List.Content.Add(Widgets.Pressed("Region", Box(756, RowHeight), isChosen ? "Skin/RowChosen" : "Skin/Row", Widgets.On(() =>
            {
                SoundMgr.Play("ButtonOn");
                choose();
            }), Widgets.Words("Text", Inset(36, 6, 24, 6), text, Lettering.Body.At(34).In(isChosen ? Palette.Ink : Palette.Parchment), Align.Left)));
        List.Content.Get<Stack>().Arrange();
        List.Offset = Math.Max(0, chosen - 1) * (RowHeight + Gap);
    }

    [Template("Scenes/GuildFlagPanel")]
    static Node Build()
    {
        GuildFlagMgr flags = null!;
        flags = new GuildFlagMgr
        {
            Title = new LanguageLabel(), Flag = new Image(), Cloth = new Image(), Icon = new Image(), List = new ScrollView(),
        };
        (flags.CanClose, flags.CloseCallBack) = (false, flags.Close);       // the back key takes one step too
        var window = Widgets.Window(flags, Area(960, 120, 852, 906, Middle), flags.Title, flags.Close,
            new Node("List", Inset(24, 24, 24, 48)) { flags.List, new Node("Content", Row(0)) { new Stack { Spacing = Gap, Before = 6, After = 6 } } });
        window.Get("Bg").Add((Node[])
        [
            Widgets.Picture("Pole", Spot(-843, 12, 30, 1060), "Skin/FlagPole"), new Node("Flag", Spot(-810, 66, 690, 460)) { flags.Flag },
            new Node("Banner", Spot(-792, 594, 210, 258)) { flags.Cloth, new Node("Icon", Box(168, 168).At(0, 15)) { flags.Icon } },
        ]);
        return window;
    }
}
