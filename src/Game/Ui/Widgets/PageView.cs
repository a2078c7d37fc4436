namespace Korvane;

/// <summary>Pages side by side, each as wide as the view. They come to rest one at a time, and turn by themselves when left alone.</summary>
public sealed class PageView : Component
{
    const float SnapTime = 0.25f, RestTime = 5;

    /// <summary>Canvas units a second at which a throw turns the page.</summary>
    const float Throw = 190;

    readonly List<ScrollView> _texts = [];
    float _read;
    int _count, _current;
    Tween? _snap;
    double _restsSince;
    bool _isHeld;

    public required ScrollView View { get; init; }

    /// <summary>Whether pages turn by themselves.</summary>
    public bool AutoChange { get; set; } = true;

    public event Action<int>? OnPageChanged;

    /// <summary>After the pages have been put into the view.</summary>
    public void SetItemNum(int num)
    {
        _count = num;
        View.Content.Width = num * View.Node.Width;
        View.CanDrag = num > 1;
    }

    /// <summary>Shows a page at once.</summary>
    public void PageTo(int index)
    {
        if (index < 0 || index >= _count)
        {
            Log.Warn($"页码不存在: {index} of {_count}");
            return;
        }
        _snap?.Stop();
        View.Offset = index * View.Node.Width;
        Open(index);
    }

    /// <summary>Goes on by so many pages, or back, as far as there are any.</summary>
    public void Turn(int by)
    {
        int to = Math.Clamp(_current + by, 0, _count - 1);
        if (to != _current) SnapTo(to);
    }

    /// <summary>Whoever scrolls this text on a page reads it: no page turns by itself meanwhile.</summary>
    public void WaitFor(ScrollView text)
    {
        _texts.Add(text);
        text.DragBegan += _ => _isHeld = true;
        text.DragEnded += _ => (_restsSince, _isHeld) = (Time.Now, false);
    }

    protected override void OnCreated()
    {
        View.DragBegan += _ =>
        {
            _snap?.Stop();
            _isHeld = true;
        };
        View.DragEnded += _ => LetGo();
    }

    protected override void OnShown() => (_restsSince, _isHeld) = (Time.Now, false);

    protected override void OnFrame()
    {
        float read = _texts.Sum(text => text.Offset);
        if (read != _read) (_read, _restsSince) = (read, Time.Now);
        if (!AutoChange || _count < 2 || _isHeld || Time.Now - _restsSince < RestTime) return;
        SnapTo((_current + 1) % _count);
    }

    void LetGo()
    {
        _isHeld = false;
        float speed = View.Velocity;
        View.StopMovement();
        int nearest = (int)MathF.Round(View.Offset / View.Node.Width);
        SnapTo(Math.Clamp(speed > Throw ? _current + 1 : speed < -Throw ? _current - 1 : nearest, 0, _count - 1));
    }

    void SnapTo(int page)
    {
        _restsSince = Time.Now;
        float from = View.Offset, to = page * View.Node.Width;
        _snap = Node.Animate(SnapTime, () => t => View.Offset = float.Lerp(from, to, t));
        Open(page);
    }

    void Open(int page)
    {
        if (page == _current) return;
        _current = page;
        OnPageChanged?.Invoke(page);
    }
}
