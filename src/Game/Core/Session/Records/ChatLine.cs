namespace Korvane;

/// <summary>Something that a player has said, wherever he has said it.</summary>
public abstract class ChatLine
{
    public long Id { get; set; }
    public long SenderId { get; set; }
    public string Msg { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
}
