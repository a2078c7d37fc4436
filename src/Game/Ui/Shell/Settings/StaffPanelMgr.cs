using static Engine.Place;

namespace Korvane;

/// <summary>Rolls up the names of those who made the game, once.</summary>
public sealed class StaffPanelMgr : Component
{
    const float Speed = 80;
    const string HeadingColour = "#FFC93C";

    readonly List<(Node Layer, bool WasActive)> _hidden = [];

    public required Text StaffText { get; init; }

    public void Back()
    {
        SoundMgr.Play("ButtonOff");
        Node.Destroy();
    }

    protected override void OnCreated()
    {
        foreach (var layer in (Node[])[MenuMgr.Ins!.MainPanel, MenuMgr.Ins.OtherLayer, MenuMgr.Ins.TopPanel, MenuMgr.Ins.DialogPanel])
        {
            _hidden.Add((layer, layer.Active));
            layer.Active = false;
        }
        SoundMgr.Stop("TavernSound");
        SoundMgr.Stop("DockSound");
        StaffText.Content = Roll();
    }

    protected override void OnStarted() => Run(RollUp());

    protected override void OnFrame()
    {
        if (Input.Back) Back();
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins == null) return;
        foreach (var (layer, wasActive) in _hidden) layer.Active = wasActive;
    }

    async Routine RollUp()
    {
        var roll = StaffText.Node;
        float way = Node.Height + StaffText.PreferredHeight;
        roll.AnchoredY = 0;
        await roll.SlideYTo(way, way / Speed).Eased(Ease.Linear);
        Node.Destroy();
    }

    /// <summary>Headings are coloured, and a gap follows the names below each.</summary>
    static string Roll()
    {
        return string.Join("\n", Config.staff.All.Select(row =>
        {
            var text = LanguagesTool.Column(row);
            return row.Key.Contains("NAME") ? text + "\n" : $"<color={HeadingColour}>{text}</color>";
        })).TrimEnd('\n');
    }

    [Template("Scenes/StaffPanel")]
    static Node Build()
    {
        var staff = new StaffPanelMgr { StaffText = new Text(Lettering.Title.At(40)) { Align = Align.Top } };
        return new Node("StaffPanel", Fill)
        {
            staff,
            new Image { Color = Palette.DeepInk with { A = 0.6f }, TakesTouches = true },
            new Node("StaffText", Row(0).Around(Top) with { AnchorMin = BottomLeft, AnchorMax = BottomRight }) { staff.StaffText, new TallText() },
            Widgets.RoundButton("Back", Area(36, 32, 84, 84, TopLeft), "back", Widgets.On(staff.Back)),
        };
    }
}
