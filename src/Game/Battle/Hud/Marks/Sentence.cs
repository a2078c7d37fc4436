using static Engine.Place;

namespace Korvane;

/// <summary>A line of words over the sea. Its backing is as wide as they are, and gone without them.</summary>
public sealed class Sentence : Component
{
    const float Edge = 28;

    readonly Text _text;
    readonly LanguageLabel _label = new();

    public Sentence(float size = 28) : this(Lettering.Title.At(size)) { }

    public Sentence(Lettering lettering) => _text = new(lettering);

    public string Words => _label.Value ?? "";

    public Color Color { set => _text.Color = value; }

    /// <param name="backing">What the words stand on.</param>
    public static Node Build(string name, Place place, Sentence sentence, string backing = "Skin/Quiet") => new(name, place)
    {
        new Image(backing), sentence, new Node("Words", Fill) { sentence._text, sentence._label },
    };

    /// <param name="words">A text with keys, such as "[[battle_tips1]]"; empty for none.</param>
    public void Say(string words, params string?[] values)
    {
        if (_label.Value == words && (_label.Params ?? []).AsSpan().SequenceEqual(values)) return;
        _label.Params = values;
        _label.Value = words;
        Node.Active = words != "";
        Node.Width = MathF.Ceiling(_text.PreferredWidth) + 2 * Edge;
    }
}
