using Msg;

namespace Korvane;

/// <summary>A line of the clan's chat; one that asks for pieces keeps who has given how many.</summary>
sealed class ClanChatLine
{
    public ClanChat Chat { get; set; } = new();
    public DateTime At { get; set; }
    public ClanPlea? Plea { get; set; }
}
