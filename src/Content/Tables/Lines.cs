using System.Text.Json;

namespace Content;

/// <summary>In which line of a table's file each row and each of its fields stands.</summary>
sealed class Lines
{
    const int RowDepth = 2;

    readonly Dictionary<(int Row, string Field), int> _lines = [];

    public Lines(byte[] json)
    {
        var reader = new Utf8JsonReader(json);
        int row = -1, line = 1, seen = 0;
        bool inRows = false;
        while (reader.Read())
        {
            line += json.AsSpan(seen, (int)reader.TokenStartIndex - seen).Count((byte)'\n');
            seen = (int)reader.TokenStartIndex;
            if (reader is { TokenType: JsonTokenType.PropertyName, CurrentDepth: 1 }) inRows = reader.ValueTextEquals("rows");
            if (!inRows) continue;
            if (reader is { TokenType: JsonTokenType.StartObject, CurrentDepth: RowDepth }) _lines[(++row, "")] = line;
            if (reader is { TokenType: JsonTokenType.PropertyName, CurrentDepth: RowDepth + 1 }) _lines[(row, reader.GetString()!)] = line;
        }
    }

    /// <summary>The row's own line where it has no such field, the first where there is no such row.</summary>
    public int Of(int row, string field = "") => _lines.TryGetValue((row, field), out int line) || _lines.TryGetValue((row, ""), out line) ? line : 1;
}
