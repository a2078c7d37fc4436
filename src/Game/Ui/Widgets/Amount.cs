namespace Korvane;

/// <summary>Writes a number into the Text beside it, as the language groups its digits.</summary>
public sealed class Amount : Component
{
    long _value;

    public long Value
    {
        get => _value;
        set
        {
            _value = value;
            Write();
        }
    }

    /// <summary>Where the number comes from, if it is to change by itself.</summary>
    public Func<long>? Follows { get; init; }

    protected override void OnShown()
    {
        if (Follows != null) _value = Follows();
        Write();
    }

    protected override void OnLateFrame()
    {
        if (Follows?.Invoke() is { } now && now != _value) Value = now;
    }

    void Write() => Get<Text>().Content = LanguagesTool.Number(_value);
}
