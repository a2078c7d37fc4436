using static Engine.Place;

namespace Korvane;

/// <summary>All sailors that there are, those whom the player lacks too. Who is no longer needed goes ashore and leaves tokens, which bring others.</summary>
public sealed class CrewDismissPanelUI : Component
{
    List<int> _ids = [];

    public required ListView ListView { get; init; }
    public required CountUp CrewTokenText { get; init; }
    public required Image[] TypeBtns { get; init; }
    public required Image[] LvBtns { get; init; }

    /// <summary>The chosen group, 0 for all.</summary>
    public int CurType { get; private set; }

    /// <summary>The chosen level, 0 for all.</summary>
    public int CurLv { get; private set; }

    public IReadOnlyList<int> Ids => _ids;

    public void Draw()
    {
        CrewTokenText.Show(GameData.MyPlayerInfo!.CrewToken);
        ListView.Show((_ids.Count + 1) / 2);
    }

    public void TypeBtnOnclick(int type) => Choose(type, CurLv);

    public void LvBtnOnclick(int lv) => Choose(CurType, lv);

    public void BatchDismiss()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<CrewDismissCardDialogMgr>();
    }

    protected override void OnShown() => InitList(0, 0);

    void Choose(int type, int lv)
    {
        if ((type, lv) == (CurType, CurLv)) return;
        SoundMgr.Play("ButtonOn");
        InitList(type, lv);
    }

    void InitList(int type, int lv)
    {
        (CurType, CurLv) = (type, lv);
        for (int i = 0; i < TypeBtns.Length; i++) TypeBtns[i].Mark(i == type);
        for (int i = 0; i < LvBtns.Length; i++) LvBtns[i].Mark(i == lv);
        _ids = CrewGroup.All[type].Cards(lv);
        ListView.Count = (_ids.Count + 1) / 2;
        ListView.Refill();
    }

    public static CrewDismissPanelUI Build()
    {
        CrewDismissPanelUI panel = null!;
        panel = new CrewDismissPanelUI
        {
            ListView = new ListView { Cell = Pair, Spacing = 15 }, CrewTokenText = new CountUp(),
            TypeBtns = new Image[CrewGroup.All.Count], LvBtns = new Image[Sailors.Highest + 1],
        };
        var purse = Widgets.Purse("Tokens", Box(300, 69).On(Bottom).At(0, 24), "crew-token", new Text(Lettering.Number));
        purse.Get("Amount").Add(panel.CrewTokenText);
        // All in the middle of a wide window.
        _ = new Node("Dismissing", new(Bottom, Top, Middle, default, new(1920, 0)))
        {
            panel, new Follows(panel.Draw),
            new Node("Groups", Area(36, 144, 264, 900, TopLeft).High())
            {
                new Image("Skin/Plate"), new Node("Rows", Inset(21, 19, 21, 19)) { CrewGroup.All.Select(Group).ToArray() },
            },
            new Node("Levels", Area(324, 144, 936, 84, Top)) { new Image("Skin/Plate"), Enumerable.Range(0, panel.LvBtns.Length).Select(Level).ToArray() },
            new Node("Cards", Area(324, 246, 936, 798, Top).High())
            {
                new Image("Skin/Plate"), new Node("List", Inset(24, 21, 24, 21)) { panel.ListView },
                new Node("Below", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-24, 60))) { new Image("Skin/FadeBottom") },
            },
            new Node("Farewell", Area(1296, 144, 588, 708, TopRight).High()) { new Image("Skin/Plate"), new Node("Picture", Inset(24, 114, 24, 24)) { new Farewell() }, purse },
            Widgets.TextButton("Dismiss", Area(1296, 888, 588, 156, BottomRight), "[[crew_dismiss]]", Widgets.On(panel.BatchDismiss), "Action", size: 64),
        };
        return panel;

        Node Group(CrewGroup group, int i)
        {
            var row = panel.TypeBtns[i] = new Image("Skin/Row");
            // They share the height.
            float share = 1f / CrewGroup.All.Count;
            return new Node($"Type{i}", new(new(0, 1 - (i + 1) * share), new(1, 1 - i * share), Middle, default, new(0, -9)))
            {
                row, Widgets.On(() => panel.TypeBtnOnclick(i)), Widgets.Icon("Icon", Box(66, 66).On(Left).At(9, 0), group.Icon),
                Widgets.Words("Text", Inset(84, 6, 9, 6), group.Name, Lettering.Body.In(Palette.Parchment), Align.Left),
            };
        }

        Node Level(int lv)
        {
            panel.LvBtns[lv] = new Image("Skin/Row");
            return new Node($"Lv{lv}", Spot(18 + lv * 130, 12, 118, 60))
            {
                panel.LvBtns[lv], Widgets.On(() => panel.LvBtnOnclick(lv)),
                lv == 0 ? Widgets.Icon("Icon", Inset(6, 6, 6, 6), "crew-card") : new Node("Text", Fill) { new Text(Lettering.Number.At(38)) { Content = $"{lv}" } },
            };
        }

        // Two beside each other.
        Node Pair()
        {
            var left = CrewCardItemUI.Build("Item1", new(BottomLeft, new(0.5f, 1), Middle, new(-4.5f, 0), new(-9, 0)), out var first, Open);
            var right = CrewCardItemUI.Build("Item2", new(new(0.5f, 0), TopRight, Middle, new(4.5f, 0), new(-9, 0)), out var second, Open);
            return new Node("Pair", Row(CrewCardItemUI.Height))
            {
                new Cell(index =>
                {
                    Show(first, 2 * index);
                    right.Active = 2 * index + 1 < panel.Ids.Count;
                    if (right.Active) Show(second, 2 * index + 1);
                }),
                left, right,
            };
        }

        void Show(CrewCardItemUI item, int at) => item.Init(panel.Ids[at], Sailors.Owned(panel.Ids[at]));

        static void Open(int id)
        {
            SoundMgr.Play("ButtonOn");
            MenuMgr.Ins!.Show<CrewCardDialogMgr>().Init(id);
        }
    }
}
