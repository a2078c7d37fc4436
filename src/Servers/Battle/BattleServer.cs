namespace Korvane;

sealed class BattleServer
{
    public BattleServer(Port port, ServerSettings settings, Random dice) { }
    public void Advance(double seconds) { }
}
