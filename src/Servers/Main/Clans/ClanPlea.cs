using Msg;

namespace Korvane;

sealed class ClanPlea
{
    public int Ship { get; set; }
    public ModuleType Module { get; set; }
    public int Wanted { get; set; }
    public Dictionary<long, int> Given { get; set; } = [];

    public int Received => Given.Values.Sum();
}
