namespace Korvane;

/// <summary>Who runs a battle: the battle server (tutorials, which need none, count there too), or this client alone.</summary>
public enum BattleMode
{
    Normal,
    Boss,
    Pve,
}
