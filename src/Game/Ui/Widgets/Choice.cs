namespace Korvane;

/// <summary>One of several pages is open. A press on another opens it.</summary>
public sealed class Choice : Component
{
    readonly List<(Node On, Text Name)> _pages = [];
    int _open;

    /// <summary>Setting it is silent: only the player raises <see cref="Changed"/>.</summary>
    public int Open
    {
        get => _open;
        set
        {
            _open = value;
            for (int i = 0; i < _pages.Count; i++)
            {
                _pages[i].On.Active = i == value;
                _pages[i].Name.Color = i == value ? Palette.Ink : Palette.ParchmentShade;
            }
        }
    }

    public event Action<int>? Changed;

    /// <param name="on">Shown while the page is open.</param>
    public void Add(Button button, Node on, Text name)
    {
        int page = _pages.Count;
        _pages.Add((on, name));
        Open = _open;
        button.Clicked += () =>
        {
            if (page == _open) return;
            Open = page;
            Changed?.Invoke(page);
        };
    }
}
