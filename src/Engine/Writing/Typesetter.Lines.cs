using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How a text breaks into lines: none ends within a word if that can be helped, and no last one is left with next to nothing.</summary>
sealed partial class Typesetter
{
    /// <summary>Halvings until lines are even enough.</summary>
    const int EvenSteps = 6;

    /// <summary>Number of lines at the last measure, and whether some phrase or word was too wide for one.</summary>
    public int Lines => _lines.Count;
    public bool SplitsPhrases { get; private set; }
    public bool CutsWords { get; private set; }

    /// <param name="leastEnd">A last line that is shorter than this part of the width makes the others shorter, too.</param>
    void Break(float width, bool keepsPhrases, float leastEnd = 0)
    {
        _lines.Clear();
        (CutsWords, SplitsPhrases) = (false, false);
        for (int from = 0, to; from <= _letters.Count; from = to + 1)
        {
            to = _letters.IndexOf('\n', from);
            if (to < 0) to = _letters.Count;
            int first = _lines.Count;
            Break(from, to, width, keepsPhrases);
            if (_lines.Count > first + 1 && _lines[^1].Width < width * leastEnd && !CutsWords) Even(first, from, to, width, keepsPhrases);
        }
    }

    /// <summary>As many lines as there are, but of about the same length.</summary>
    void Even(int first, int from, int to, float width, bool keepsPhrases)
    {
        int count = _lines.Count - first;
        if (count == 2 && EndOfSentence(from, to, width) is { } end)
        {
            _lines.RemoveRange(first, 2);
            Break(from, end, width, keepsPhrases);
            Break(end, to, width, keepsPhrases);
            return;
        }
        bool splitsPhrases = SplitsPhrases;
        float tooNarrow = width / 2, wide = width;
        for (int i = 0; i <= EvenSteps; i++)
        {
            float tried = i < EvenSteps ? (tooNarrow + wide) / 2 : wide;
            _lines.RemoveRange(first, _lines.Count - first);
            (CutsWords, SplitsPhrases) = (false, splitsPhrases);
            Break(from, to, tried, keepsPhrases);
            if (_lines.Count - first == count && !CutsWords && SplitsPhrases == splitsPhrases) wide = tried;
            else tooNarrow = tried;
        }
    }

    /// <summary>Where two lines may well meet: neither is longer than this, nor much longer than the other.</summary>
    int? EndOfSentence(int from, int to, float width)
    {
        var text = CollectionsMarshal.AsSpan(_letters);
        float whole = 0, before = 0, shortest = width;
        int? end = null;
        for (int i = from; i < to; i++) whole += _advances[i];
        for (int i = from + 1; i < to; i++)
        {
            before += _advances[i - 1];
            float longer = Math.Max(before, whole - before);
            if (longer <= shortest && longer < whole * 0.65f && LineBreaks.Before(text, i, _setting.Font == Font.Japanese) == LineEnd.Best) (shortest, end) = (longer, i);
        }
        return end;
    }

    void Break(int from, int to, float width, bool keepsPhrases)
    {
        var text = CollectionsMarshal.AsSpan(_letters);
        int possible = -1, good = -1;
        float length = 0, untilInk = 0, untilPossible = 0, untilGood = 0;      // of the line: in all, without spaces at its end, to where it may end
        for (int i = from; i < to; i++)
        {
            var end = i > from ? LineBreaks.Before(text, i, _setting.Font == Font.Japanese) : LineEnd.Never;
            if (end != LineEnd.Never) (possible, untilPossible) = (i, untilInk);
            if (end >= LineEnd.Good) (good, untilGood) = (i, untilInk);
            length += _advances[i];
            if (text[i] == ' ') continue;
            untilInk = length;
            if (length <= width + 0.001f || i == from) continue;

            // A phrase that is wider than the line is split, and a word cut where the line ends.
            var (last, until) = good > from && (keepsPhrases || good == possible) ? (good, untilGood) : possible > from ? (possible, untilPossible) : (i, length - _advances[i]);
            SplitsPhrases |= last != good;
            CutsWords |= last != good && last != possible;
            _lines.Add(new(from, last, until));
            (from, i, possible, good, length, untilInk) = (last, last - 1, -1, -1, 0, 0);
        }
        _lines.Add(new(from, to, untilInk));
    }
}
