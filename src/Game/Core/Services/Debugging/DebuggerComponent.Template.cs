using static Engine.Place;

namespace Korvane;

public sealed partial class DebuggerComponent
{
    static readonly string[] _pages = ["Console", "Memory", "System", "Screen", "Quality", "Environment"];

    static readonly Place _belowLogs = Inset(10, 10, 10, 430), _wholePage = Inset(10, 10, 10, 130);

    [Template("Scenes/Debugger")]
    static Node Build()
    {
        DebuggerComponent debugger = null!;
        debugger = new DebuggerComponent
        {
            Fps = Words("FPS:0"),
            Content = Words("", Align.TopLeft),
            Logs = new ListView { Cell = () => Message(debugger) },
            Expanded = new Node("Expanded", Box(1200, 700).On(TopLeft).At(10, -70)) { new Image { Color = Palette.DeepInk with { A = 0.9f }, TakesTouches = true } },
            Actions = new()
            {
                ["Console"] = Buttons(-65, 198,
                    [("Clear", () => debugger.Clear()), .. DebugLog.Types.Select(type => (type, (Action)(() => debugger.Switch(type))))]),
                ["Memory"] = Buttons(-65, 305, ("卸载未使用的资源", Resources.UnloadUnusedAssets), ("使用GC垃圾回收", GC.Collect)),
                ["Screen"] = Buttons(-65, 305, ("全屏", () => debugger.World.Screen.IsFull ^= true)),
                ["Quality"] = Buttons(-65, 305, ("降低一级图形质量", () => debugger.ChangeQuality(-1)), ("提升一级图形质量", () => debugger.ChangeQuality(1))),
                ["Environment"] = Buttons(-65, 305, ("退出程序", () => App.Ins!.Quit())),
            },
        };
        debugger.Expanded.Add(Buttons(-5, 198, [.. _pages.Select(page => (page, (Action)(() => debugger.Show(page))))]));
        debugger.Expanded.Add(debugger.Actions.Values);
        debugger.Expanded.Add(new Node("Logs", Inset(10, 280, 10, 130)) { debugger.Logs });
        debugger.Expanded.Add(new Node("Content", _belowLogs) { debugger.Content });

        return new Node("Debugger")
        {
            new Node("Canvas") { new Canvas { Order = 1000 }, debugger, Press(debugger.Fps, Box(120, 50).On(TopLeft).At(10, -10), debugger.Expand), debugger.Expanded },
        };
    }

    static Node Buttons(float y, float pitch, params (string Name, Action Press)[] buttons) => new("Buttons", Row(60).At(0, y))
    {
        buttons.Select((button, i) => Press(Words(button.Name), Box(pitch - 6, 50).On(TopLeft).At(5 + i * pitch, 0), button.Press)),
    };

    static Node Press(Text text, Place place, Action press)
    {
        var button = new Button();
        button.Clicked += press;
        return new Node("Button", place) { new Image { Color = Palette.Ink }, button, new Node("Text", Fill) { text } };
    }

    static Node Message(DebuggerComponent debugger)
    {
        var text = Words("", Align.Left);
        return new Node("Message", Row(34)) { new DebugRow(debugger, text), new Node("Text", Fill) { text } };
    }

    static Text Words(string text, Align align = Align.Middle) => new(Lettering.Small) { Content = text, Font = Font.Chinese, Align = align };
}
