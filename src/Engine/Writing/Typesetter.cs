using System.Numerics;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>
/// Turns a text into figures, and these into lines. It keeps what it has shaped last, since a text is mostly measured,
/// measured again and laid out in a row. All lengths in it are parts of the text's size.
/// </summary>
sealed partial class Typesetter
{
    /// <summary>What the outlines of two words take from the space between them.</summary>
    const float OutlineRoom = 0.07f;

    [ThreadStatic] static Typesetter? _own;

    readonly Buffer _buffer = new();
    readonly List<char> _letters = [];
    readonly List<Markup.Mark> _marks = [];
    readonly List<Run> _runs = [];
    readonly List<Figure> _figures = [];
    readonly List<Line> _lines = [];
    readonly List<int> _order = [];
    byte[] _levels = new byte[64];
    float[] _advances = new float[64];
    TextSetting _setting;

    /// <summary>Letters of one file that run one way, in the order of the text; their figures go from left to right.</summary>
    readonly record struct Run(int From, int To, FontFile File, byte Level, int FirstFigure, int LastFigure);

    /// <param name="Letter">The first letter that it stands for.</param>
    readonly record struct Figure(ushort Number, int Letter, float Advance, Vector2 Shift);

    readonly record struct Line(int From, int To, float Width);

    public static Typesetter For(in TextSetting setting)
    {
        var own = _own ??= new();
        if (own._setting == setting) return own;
        own._setting = default;      // should a font be missing
        own.Shape(setting);
        return own;
    }

    /// <summary>Size of the text when its lines are no wider than this.</summary>
    /// <param name="keepsPhrases">Ends lines early rather than within a phrase.</param>
    public Vector2 Measure(float width, bool keepsPhrases = true)
    {
        Break(width, keepsPhrases);
        return Extent;
    }

    Vector2 Extent
    {
        get
        {
            float widest = 0;
            foreach (var line in _lines) widest = MathF.Max(widest, line.Width);
            return new(widest, _lines.Count * _setting.LineHeight);
        }
    }

    /// <summary>The whole text on one line, from its left to where its next letter would come after so many.</summary>
    public float CaretAt(int letters)
    {
        float x = 0;
        Order(new(0, _letters.Count, 0));
        foreach (int i in _order)
        {
            var run = _runs[i];
            bool leftwards = run.Level % 2 == 1, isHere = letters >= run.From && (letters < run.To || run.To == _letters.Count);
            for (int letter = run.From; letter < run.To; letter++)
                if (!isHere || (leftwards ? letter >= letters : letter < letters)) x += _advances[letter];
            if (isHere) return x;
        }
        return x;
    }

    public TextLayout LayOut(float size, float width, bool keepsPhrases, float scale, bool fits, float at)
    {
        Break(width / (size * scale), keepsPhrases, leastEnd: at == 0.5f || HasPhrases ? 1 : 0.5f);
        var extent = Extent;
        var letters = new Glyph[_figures.Count];
        int count = 0;
        for (int i = 0; i < _lines.Count; i++)
        {
            float x = (extent.X - _lines[i].Width) * at, y = (i + 0.5f) * _setting.LineHeight + TextSetting.CapHeight / 2;
            Order(_lines[i]);
            foreach (int run in _order) Put(_runs[run], _lines[i], ref x, y, size * scale, letters, ref count);
        }
        return new(letters[..count], extent * size * scale, scale, fits);
    }

    /// <summary>There may be letters between which a line only ends in need.</summary>
    public bool HasPhrases { get; private set; }

    /// <summary>It is read from the right, and so begins there on each line.</summary>
    public bool RunsLeftwards { get; private set; }

    void Shape(in TextSetting setting)
    {
        _setting = setting;
        _letters.Clear();
        _marks.Clear();
        _runs.Clear();
        _figures.Clear();
        if (setting.HasMarkup) Markup.Read(setting.Content, _letters, _marks);
        else _letters.AddRange(setting.Content);
        var text = Clean(CollectionsMarshal.AsSpan(_letters));

        if (_levels.Length < text.Length) (_levels, _advances) = (new byte[text.Length * 2], new float[text.Length * 2]);
        Array.Clear(_advances, 0, text.Length);
        HasPhrases = text.ContainsAnyInRange('\u3000', '\uFFA0');
        RunsLeftwards = setting.RightToLeft || Directions.BeginsLeftwards(text);
        if (RunsLeftwards || Directions.HasLeftwards(text)) Directions.Find(text, RunsLeftwards, _levels);
        else Array.Clear(_levels, 0, text.Length);

        for (int from = 0, to; from < text.Length; from = to)
        {
            var file = FileFor(text, from, null);
            for (to = from + 1; to < text.Length && _levels[to] == _levels[from] && FileFor(text, to, file) == file;) to++;
            Shape(text, from, to, file);
        }
    }

    /// <summary>Signs that control the direction could turn a whole line; other invisible ones would show as boxes.</summary>
    static Span<char> Clean(Span<char> text)
    {
        for (int i = 0; i < text.Length; i++)
        {
            char letter = text[i];
            if (letter < 0x80 && letter >= ' ' || letter == '\n') continue;
            if (char.IsHighSurrogate(letter) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
            {
                (text[i], text[i + 1]) = (Font.Broken, '\u2060');      // the fonts end where such pairs begin
                i++;
            }
            else if (char.IsSurrogate(letter)) text[i] = Font.Broken;
            else if (letter < ' ' || letter is >= '\u200E' and < '\u2010' or >= '\u202A' and < '\u202F' or >= '\u2060' and < '\u2070' or >= '\uFE00' and < '\uFE10' or '\uFEFF') text[i] = '\u2060';
            else if (char.IsSymbol(letter) && !Font.Default.FileFor(letter, FontFile.Text).Has(letter)) text[i] = Font.Broken;
        }
        return text;
    }

    /// <summary>Marks and joiners are written with the letter before them, and spaces too where that saves a run.</summary>
    FontFile FileFor(ReadOnlySpan<char> text, int i, FontFile? before)
    {
        char letter = text[i];
        if (before != null && letter is ' ' or '\n' or '\u2060' or >= '\u200B' and < '\u2010') return before;
        if (before != null && letter >= 0x300 && char.GetUnicodeCategory(letter) == System.Globalization.UnicodeCategory.NonSpacingMark) return before;
        return _setting.Font.FileFor(letter, _setting.Face == Typeface.Display ? FontFile.Display : FontFile.Text);
    }

    void Shape(ReadOnlySpan<char> text, int from, int to, FontFile file)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(text, from, to - from);
        _buffer.GuessSegmentProperties();
        _buffer.Language = _setting.Font.Language;
        _buffer.Direction = _levels[from] % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight;
        file.Shape(_buffer);

        int first = _figures.Count;
        var infos = _buffer.GetGlyphInfoSpan();
        var places = _buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            int letter = (int)infos[i].Cluster;
            if (text[letter] is '\n' or '\u200B' or '\u2060') continue;
            float grown = (SizeAt(letter) ?? _setting.Size) / _setting.Size / FontFile.Unit;
            float advance = places[i].XAdvance * grown;
            if (text[letter] == ' ' && _setting.Face == Typeface.Display) advance += OutlineRoom * grown * FontFile.Unit;
            _advances[letter] += advance;
            _figures.Add(new((ushort)infos[i].Codepoint, letter, advance, new Vector2(places[i].XOffset, -places[i].YOffset) * grown));
        }
        _runs.Add(new(from, to, file, _levels[from], first, _figures.Count));
    }

    /// <summary>The runs of a line from left to right: the highest levels are turned round first.</summary>
    void Order(in Line line)
    {
        _order.Clear();
        int highest = 0;
        for (int i = 0; i < _runs.Count; i++)
        {
            if (_runs[i].To <= line.From || _runs[i].From >= line.To) continue;
            _order.Add(i);
            highest = Math.Max(highest, _runs[i].Level);
        }
        for (int level = highest; level > 0; level--)
            for (int from = 0; from < _order.Count; from++)
            {
                int to = from;
                while (to < _order.Count && _runs[_order[to]].Level >= level) to++;
                if (to > from) _order.Reverse(from, to - from);
                from = to;
            }
    }

    void Put(in Run run, in Line line, ref float x, float y, float size, Glyph[] letters, ref int count)
    {
        int end = line.To;
        while (end > line.From && _letters[end - 1] == ' ') end--;      // their room is not counted either
        for (int i = run.FirstFigure; i < run.LastFigure; i++)
        {
            var figure = _figures[i];
            if (figure.Letter < line.From || figure.Letter >= end) continue;
            if (_letters[figure.Letter] != ' ')
                letters[count++] = new(run.File, figure.Number, (new Vector2(x, y) + figure.Shift) * size, size * (SizeAt(figure.Letter) ?? _setting.Size) / _setting.Size, MarkAt(figure.Letter).Color);
            x += figure.Advance;
        }
    }

    float? SizeAt(int letter) => _marks.Count == 0 ? null : MarkAt(letter).Size;

    Markup.Mark MarkAt(int letter)
    {
        var last = default(Markup.Mark);
        foreach (var mark in _marks)
        {
            if (mark.From > letter) break;
            last = mark;
        }
        return last;
    }
}
