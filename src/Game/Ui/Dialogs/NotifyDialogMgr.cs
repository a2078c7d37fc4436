using static Engine.Place;

namespace Korvane;

/// <summary>The board with the harbour's latest notices. Whatever it shows counts as seen.</summary>
public sealed class NotifyDialogMgr : BaseDialog, ISingle<NotifyDialogMgr>
{
    const int MostPages = 3, NoticeStep = 9;

    public static NotifyDialogMgr? Ins => ISingle<NotifyDialogMgr>.Ins;

    public required PageView Pv { get; init; }
    public required Node EmptyText { get; init; }

    /// <summary>A light for each page; that of the open one burns.</summary>
    public required Node PageIcons { get; init; }

    public Action? CloseCallback { get; set; }

    public static void Create(Node parent, Action? closeCallbak)
    {
        if (Ins.Exists()) return;
        var board = Resources.Load<NotifyDialogMgr>();
        board.CloseCallback = closeCallbak;
        parent.Add(board.Node);
    }

    protected override void OnCreated()
    {
        var notices = GameData.NoticeList.Take(MostPages).ToList();
        GameData.SavedNotices.AddRange(notices.Select(notice => $"{notice.Id}").Except(GameData.SavedNotices));

        EmptyText.Active = notices.Count == 0;
        for (int i = 0; i < notices.Count; i++)
        {
            var text = new ScrollView();
            Pv.WaitFor(text);
            Pv.View.Content.Add(Page(notices[i], text));
            PageIcons.Add(new Node("PageIcon", Box(24, 24)) { new Image("Skin/Badge") });
        }
        Pv.SetItemNum(notices.Count);
        Pv.OnPageChanged += Light;
        Light(0);
    }

    protected override void OnDestroyed()
    {
        GameData.SaveNotice();
        CloseCallback?.Invoke();
        if (MenuMgr.Ins is { CheckIndex: NoticeStep } menu) menu.CheckIndex++;
    }

    void Light(int page)
    {
        for (int i = 0; i < PageIcons.Children.Length; i++) PageIcons.Children[i].Get<Image>().Material = i == page ? null : "grey";
    }

    /// <summary>A sheet pinned to the board, with the harbour's seal.</summary>
    static Node Page(MyNotice notice, ScrollView text) => new("Item", Column(PageWidth))
    {
        new Node("Sheet", Inset(36, 72, 36, 66))
        {
            new Image("Skin/Note"), Widgets.Picture("Pin", Box(36, 36).On(Top).At(0, 12), "Skin/PinRed"),
            Widgets.Words("Title", Spot(84, 42, 1044, 72), notice.Sender, Lettering.Chapter.At(44)),
            Widgets.Picture("Line", Spot(84, 120, 1044, 3), "Skin/Line"),
            new Node("Scroll", Inset(84, 24, 84, 144))
            {
                text,
                new Node("Text", Engine.Place.Row(0)) { new Text(Lettering.Body.At(30)) { Align = Align.TopLeft }, new LanguageRtl(), new LanguageLabel { Value = notice.Msg }, new TallText() },
            },
            Widgets.Picture("Seal", Box(120, 120).On(BottomRight).At(36, -42), "Skin/LetterSeal"),
        },
    };

    const float PageWidth = 1284;

    [Template("Scenes/NotifyDialog")]
    static Node Build()
    {
        var board = new NotifyDialogMgr
        {
            Pv = new PageView { View = new ScrollView { Sideways = true } },
            EmptyText = Widgets.Words("EmptyText", Fill, "[[no_has_notice]]", Lettering.Title),
            PageIcons = new Node("PageIcons", Box(0, 24).On(Bottom).At(0, 51)) { new Stack { Sideways = true, Spacing = 18 } },
        };
        return Widgets.Board(board, Box(1338, 900), new Image("Skin/CorkBoard"), new LanguageLabel { Value = "[[events_news]]" }, () => board.CloseAnim("ButtonOff"), "Ribbon",
            new Node("Pv", Inset(27, 27, 27, 27)) { board.Pv, board.Pv.View, new Node("Content", Column(0)) { new Stack { Sideways = true, Grows = false } } },
            board.EmptyText, board.PageIcons);
    }
}
