using static Engine.Place;

namespace Korvane;

/// <summary>What is on in the harbour: a list on the left, the chosen event or notice whole on the right.</summary>
public sealed class ActiveMgr : Component, IDraws, ISingle<ActiveMgr>
{
    const int Events = 0, News = 1;

    /// <summary>They stay while the page is open, so that nothing disappears under the finger.</summary>
    IReadOnlyList<EventKind> _events = [];
    int _second;

    public static ActiveMgr? Ins => ISingle<ActiveMgr>.Ins;

    public required Choice Tabs { get; init; }
    public required Node NewsDot { get; init; }
    public required ListView TitleListView { get; init; }
    public required LanguageLabel EmptyTips { get; init; }

    /// <summary>Where the chosen event stands, and where the chosen notice is read.</summary>
    public required Node EventPlace { get; init; }
    public required Node NoticePlace { get; init; }
    public required LanguageLabel NoticeContent { get; init; }

    public int CurTag => Tabs.Open;

    /// <summary>The chosen entry of the open page.</summary>
    public int CurIndex { get; private set; }

    int Count => CurTag == Events ? _events.Count : GameData.NoticeList.Count;

    public void Draw()
    {
        NewsDot.Active = Due.Notices;
        TitleListView.Show(Count);
    }

    public void ChangeTag(int tag)
    {
        Tabs.Open = tag;
        (EmptyTips.Value, EmptyTips.Node.Active) = (tag == Events ? "[[no_has_active]]" : "[[no_has_notice]]", Count == 0);
        (EventPlace.Active, NoticePlace.Active) = (tag == Events && Count > 0, tag == News && Count > 0);
        ChangeIndex(0);
        TitleListView.Refill();
    }

    public void ChangeIndex(int index)
    {
        CurIndex = index;
        if (index >= Count) return;
        if (CurTag == News)
        {
            var notice = GameData.NoticeList[index];
            if (!GameData.SavedNotices.Contains($"{notice.Id}")) GameData.SavedNotices.Add($"{notice.Id}");
            NoticeContent.Value = notice.Msg;
            GameData.SaveNotice();
        }
        else
        {
            foreach (var panel in EventPlace.Children) panel.Destroy();
            _events[index].Open(EventPlace);
        }
        Draw();
    }

    internal void Write(int index, ActiveTitleItemUI title)
    {
        if (index >= Count) return;
        if (CurTag == Events) title.Show(_events[index].Icon, _events[index].Name, Dates.Period(_events[index].About()), _events[index].IsDue(), index == CurIndex);
        else title.Show("mail", GameData.NoticeList[index].Sender, "", !GameData.SavedNotices.Contains($"{GameData.NoticeList[index].Id}"), index == CurIndex);
    }

    protected override void OnCreated()
    {
        _events = [.. EventKind.All.Where(kind => kind.IsOn())];
        Tabs.Changed += tag =>
        {
            SoundMgr.Play("ButtonOn");
            ChangeTag(tag);
        };
    }

    /// <summary>Some events tell how long they still run.</summary>
    protected override void OnFrame()
    {
        if (_second != (_second = GameData.Now.Second)) TitleListView.Show(Count);
    }

    protected override void OnStarted() => ChangeTag(_events.Count == 0 && GameData.NoticeList.Count > 0 ? News : Events);

    [Template("Scenes/ActivePanel")]
    static Node Build()
    {
        ActiveMgr hub = null!;
        hub = new ActiveMgr
        {
            Tabs = new Choice(), NewsDot = Widgets.Dot(), TitleListView = new ListView { Cell = ActiveTitleItemUI.Build, Spacing = 12 },
            EmptyTips = new LanguageLabel(), NoticeContent = new LanguageLabel(),
            EventPlace = new Node("EventPlace", Inset(24, 18, 24, 18)), NoticePlace = new Node("NoticePlace", Inset(24, 24, 24, 24)),
        };
        var tabs = Widgets.Choice("Tabs", Area(36, 144, 516, 66, TopLeft), hub.Tabs, "[[home_events]]", "[[events_news]]");
        tabs.Add(hub.NewsDot);
        hub.NoticePlace.Add((Node[])
        [
            Widgets.Picture("Paper", Fill, "Skin/Card"),
            new Node("Scroll", Inset(42, 36, 42, 36))
            {
                new ScrollView(),
                new Node("Text", Row(0)) { new Text(Lettering.Body.At(32)) { Align = Align.TopLeft }, new LanguageRtl(), hub.NoticeContent, new TallText() },
            },
        ]);
        return Widgets.Screen(hub, "[[home_events]]", () => MenuMgr.Ins!.Close(hub), null,
            tabs,
            new Node("Titles", new(BottomLeft, TopLeft, Left, new(36, -99), new(516, -270)))
            {
                new Image("Skin/Plate"), new Node("List", Inset(24, 24, 24, 24)) { hub.TitleListView },
            },
            new Node("Panel", new(BottomLeft, TopRight, Middle, new(276, -54), new(-624, -180)))
            {
                new Image("Skin/Plate"), hub.EventPlace, hub.NoticePlace, Widgets.Label("EmptyTips", Inset(120, 300, 120, 300), hub.EmptyTips, Lettering.Title.At(40)),
            });
    }
}
