using static Engine.Place;

namespace Korvane;

/// <summary>One entry of a chat: its number, and how it looks once it comes into the list.</summary>
/// <param name="By">Who says it. The list goes to what the player himself has just said.</param>
public readonly record struct ChatEntry(long Id, Func<Node> Make, long By = 0);

/// <summary>
/// What was said, the newest at the foot. The list stays at its foot when more is said, or where somebody has scrolled to. What is older
/// is added above while he already reads.
/// </summary>
public sealed class ChatList : Component
{
    const int Most = 100, AtOnce = 30, AFrame = 11;

    /// <summary>Free room below the last entry.</summary>
    const float Foot = 12;

    readonly Dictionary<long, Node> _shown = [];
    IReadOnlyList<ChatEntry> _entries = [];

    /// <summary>Where the foot was when somebody last saw it: a window of another size moves it.</summary>
    float _end;

    public required ScrollView View { get; init; }

    /// <summary>Says that nothing is there.</summary>
    public required Node EmptyText { get; init; }

    /// <param name="entries">The oldest first.</param>
    public void Show(IEnumerable<ChatEntry> entries)
    {
        _entries = [.. entries.TakeLast(Most)];
        EmptyText.Active = _entries.Count == 0;
        var kept = _entries.Select(entry => entry.Id).ToHashSet();
        foreach (var (id, node) in _shown.ToArray())
            if (!kept.Contains(id))
            {
                node.Active = false;
                node.Destroy();
                _shown.Remove(id);
            }
        Add(AtOnce);
    }

    /// <summary>To the last word.</summary>
    void ShowEnd() => View.Offset = View.MaxOffset;

    protected override void OnFrame()
    {
        if (_shown.Count < _entries.Count) Add(AFrame);
    }

    protected override void OnLateFrame()
    {
        if (View.MaxOffset != _end && IsAtEnd) ShowEnd();
        _end = View.MaxOffset;
        foreach (var node in _shown.Values)
        {
            float top = -node.AnchoredY - (1 - node.Place.Pivot.Y) * node.Height - View.Offset, inView = Math.Min(top + node.Height, View.Node.Height) - Math.Max(top, 0);
            float most = Math.Min(node.Height, View.Node.Height - Foot);        // a long one may never fit
            float seen = Math.Clamp(inView / most, 0, 1);
            node.Get<Group>().Alpha = seen * seen;      // none is cut hard at the edge
        }
    }

    bool IsAtEnd => View.Offset >= _end - 4;

    bool HasJustSpoken => _entries.Reverse().TakeWhile(entry => !_shown.ContainsKey(entry.Id)).Any(entry => entry.By == GameData.MyPlayerInfo?.Id);

    void Add(int most)
    {
        if (!Node.IsShown || _shown.Count == _entries.Count) return;
        var mark = IsAtEnd || HasJustSpoken ? null : _entries.Where(entry => _shown.ContainsKey(entry.Id)).Select(entry => _shown[entry.Id]).FirstOrDefault();
        float before = mark?.AnchoredY ?? 0;
        foreach (var entry in _entries.Reverse().Where(entry => !_shown.ContainsKey(entry.Id)).Take(most).ToArray())
        {
            var node = _shown[entry.Id] = entry.Make();
            node.Add(new Group());
            View.Content.Add(node);
        }
        foreach (var entry in _entries)
            if (_shown.TryGetValue(entry.Id, out var node)) node.ToFront();
        View.Content.Get<Stack>().Arrange();
        if (mark == null) ShowEnd();
        else View.Offset += before - mark.AnchoredY;
        _end = View.MaxOffset;
    }

    /// <summary>A list with its place.</summary>
    /// <param name="empty">What it says as long as nothing is there.</param>
    public static Node Make(string name, Place place, string empty, out ChatList list, float spacing = 9, int lanes = 1)
    {
        list = new ChatList { View = new ScrollView(), EmptyText = Widgets.Words("EmptyText", Fill, empty, Lettering.Title.At(36)) };
        return new Node(name, place)
        {
            list, list.EmptyText,
            new Node("View", Fill) { list.View, new Node("Content", Row(0)) { new Stack { Spacing = spacing, After = Foot, Lanes = lanes } } },
        };
    }
}
