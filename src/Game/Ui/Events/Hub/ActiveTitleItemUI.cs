using static Engine.Place;

namespace Korvane;

/// <summary>An event or a notice in the list.</summary>
public sealed class ActiveTitleItemUI : Component, ICell
{
    int _index;

    public required Image Row { get; init; }
    public required Image Icon { get; init; }
    public required Text Title { get; init; }
    public required Text About { get; init; }
    public required Node Dot { get; init; }
    public required Button Btn { get; init; }

    public void ScrollCellIndex(int idx)
    {
        _index = idx;
        ActiveMgr.Ins?.Write(idx, this);
    }

    public void Show(string icon, string title, string about, bool isDue, bool isChosen)
    {
        Row.Mark(isChosen);
        (Icon.Sprite, Title.Content, About.Content, Dot.Active, Btn.Interactable) = ("Icon/" + icon, title, about, isDue, !isChosen);
    }

    void Choose()
    {
        SoundMgr.Play("ButtonOn");
        ActiveMgr.Ins!.ChangeIndex(_index);
    }

    public static Node Build()
    {
        ActiveTitleItemUI title = null!;
        title = new ActiveTitleItemUI
        {
            Row = new Image("Skin/Row"), Icon = new Image(), Title = new Text(Lettering.Body.At(30).In(Palette.Parchment)) { Align = Align.Left },
            About = new Text(Lettering.Small) { Align = Align.Left },
            Dot = Widgets.Dot(), Btn = Widgets.On(() => title.Choose()),
        };
        title.Dot.Place = Box(22, 22).On(TopRight).At(-12, -12);
        return new Node("Title", Place.Row(114))
        {
            title, title.Row, title.Btn,
            new Node("Icon", Box(72, 72).On(Left).At(18, 0)) { title.Icon },
            new Node("Name", Inset(112, 48, 18, 16)) { title.Title }, new Node("About", Inset(112, 16, 18, 62)) { title.About }, title.Dot,
        };
    }
}
