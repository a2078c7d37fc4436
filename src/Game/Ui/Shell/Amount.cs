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

    protected override void OnShown() => Write();

    void Write() => Get<Text>().Content = _value.ToString("N0", LanguagesTool.Culture);
}
