namespace Korvane;

/// <summary>Shows the chosen one of several options; a press opens the list of all.</summary>
public sealed class Dropdown : Component, IClick
{
    int _value = -1;

    public required Text Chosen { get; init; }
    public required ListView List { get; init; }

    /// <summary>What opens: the list and its plate.</summary>
    public required Node Drop { get; init; }

    public IReadOnlyList<string> Options { get; set; } = [];

    /// <summary>Any change raises <see cref="Changed"/>, whoever makes it.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (value == _value) return;
            _value = value;
            Chosen.Content = Options[value];
            Changed?.Invoke(value);
        }
    }

    public event Action<int>? Changed;

    public void Choose(int option)
    {
        Drop.Active = false;
        Value = option;
    }

    void IClick.OnClick(Pointer pointer)
    {
        Drop.Active = !Drop.Active;
        if (!Drop.Active) return;
        List.Count = Options.Count;
        List.Refill(Value);
    }

    protected override void OnCreated() => Drop.Active = false;
}
