namespace Korvane;

/// <summary>
/// A window into the running client for its makers: <c>--set debug=true</c>. A small button shows the frame rate, in the
/// colour of the worst message; pressed, it opens pages of messages, memory, system, screen, quality and environment.
/// </summary>
public sealed partial class DebuggerComponent : Component
{
    const double RateTime = 0.5;

    readonly HashSet<string> _hidden = [];
    List<LogData> _rows = [];
    DebugLog _log = null!;
    int _frames;
    double _lastShown;

    public required Text Fps { get; init; }
    public required Node Expanded { get; init; }
    public required Text Content { get; init; }
    public required ListView Logs { get; init; }

    /// <summary>The buttons of each page, by its name.</summary>
    public required Dictionary<string, Node> Actions { get; init; }

    string Page { get; set; } = "Console";
    LogData? Selected { get; set; }

    protected override void OnCreated()
    {
        _log = new DebugLog();
        Expanded.Active = false;
    }

    protected override void OnDestroyed() => _log.Dispose();

    protected override void OnFrame()
    {
        _frames++;
        if (_log.Collect() && Expanded.Active) Show(Page);
        if (Time.Real - _lastShown < RateTime) return;
        Fps.Content = $"FPS:{(int)(_frames / (Time.Real - _lastShown))}";
        Fps.Color = _log.Alarm;
        (_frames, _lastShown) = (0, Time.Real);
    }

    void Expand()
    {
        Expanded.Active = !Expanded.Active;
        if (Expanded.Active) Show(Page);
    }

    void Show(string page)
    {
        Page = page;
        foreach (var (name, buttons) in Actions) buttons.Active = name == page;
        foreach (var button in Expanded.All<Text>().Where(text => _pages.Contains(text.Content) || DebugLog.Types.Contains(text.Content)))
            button.Color = IsOn(button.Content) ? Color.White : Color.White with { A = 0.5f };
        Logs.Node.Active = page == "Console";
        Content.Node.Place = page == "Console" ? _belowLogs : _wholePage;
        Content.Content = Read(page);
        if (page != "Console") return;
        _rows = _log.Messages.FindAll(message => !_hidden.Contains(message.Type));
        Logs.Count = _rows.Count;
        Logs.RefillFromEnd();
    }

    bool IsOn(string button) => _pages.Contains(button) ? button == Page : !_hidden.Contains(button);

    internal (string Line, Color Color) Describe(int index)
    {
        var (time, type, message, _) = _rows[index];
        return ($"[{type}] [{time}] {message}", type switch { "Info" => Color.White, "Warning" => Palette.Gold, _ => Palette.Enemy });
    }

    internal void Select(int index)
    {
        Selected = _rows[index];
        Content.Content = Read("Console");
    }

    /// <summary>Hides a type's rows, or shows them again. What is selected stays so.</summary>
    void Switch(string type)
    {
        if (!_hidden.Remove(type)) _hidden.Add(type);
        Show("Console");
    }

    void Clear()
    {
        _log.Clear();
        Selected = null;
        Show("Console");
    }
}
