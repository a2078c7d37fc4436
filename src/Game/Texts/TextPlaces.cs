namespace Korvane;

/// <summary>Fills the numbered places of a text. Nothing but the result is allocated.</summary>
static class TextPlaces
{
    public static string Fill(string text, string?[]? values)
    {
        if (values == null || !text.Contains("#{", StringComparison.Ordinal)) return text;

        var (from, to) = (new Scratch(text.Length + 64), new Scratch(text.Length + 64));
        try
        {
            from.Add(text);
            for (int i = 0; i < values.Length; i++)
            {
                to.Clear();
                Fill(from.Written, i, values[i], ref to);
                (from, to) = (to, from);
            }
            return from.Written.SequenceEqual(text) ? text : new string(from.Written);
        }
        finally
        {
            from.Free();
            to.Free();
        }
    }

    static void Fill(ReadOnlySpan<char> text, int number, string? value, ref Scratch filled)
    {
        Span<char> place = stackalloc char[16];
        place.TryWrite($"#{{{number}}}", out int length);
        place = place[..length];

        for (int at; (at = text.IndexOf(place)) >= 0; text = text[(at + length)..])
        {
            filled.Add(text[..at]);
            filled.Add(value);
        }
        filled.Add(text);
    }
}
