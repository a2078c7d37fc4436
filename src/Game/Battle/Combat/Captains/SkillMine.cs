namespace Korvane;

/// <summary>A mine afloat. The server names it and lets it explode; clients only ask for that.</summary>
public sealed class SkillMine : Component, ITouch
{
    const float SeenByEnemies = 3, Late = 1;

    public required ShipControl Owner { get; init; }

    /// <summary>The server's name for it.</summary>
    public required int MineId { get; init; }

    public required Node Seen { get; init; }

    /// <summary>Seconds that it has lain there when it appears.</summary>
    public required float Age { get; init; }

    /// <summary>Seconds that it lies in all; 0 until somebody tells its end.</summary>
    public required float Dur { get; init; }

    public void OnTouch(Collider other)
    {
        bool isHolder = BattleInfo.Ins.IsAIHolder;
        switch (other.Layer)
        {
            case Layers.Ship when isHolder: BeStruck(other.Ship()); break;
            case Layers.Shield when other.Shield().IsUp: BeStruck(other.Shield().SC); break;
            case Layers.Torpedo when isHolder: BeStruck(other.Torpedo().Sender); break;
        }
    }

    /// <summary>Asks for its end when an enemy did it.</summary>
    public void BeStruck(ShipControl by)
    {
        if (!BattleInfo.Ins.GameOver && by.Info.TeamID != Owner.Info.TeamID) PVPClient.Ins?.Send(new Msg.MineBomb { MineId = MineId });
    }

    public void Bomb()
    {
        SkillModels.Place(SkillModels.MineBomb(Owner), Node.Position);
        BattleFx.Play("Explosion", Node.Position, BattleFx.Afar);
        Node.Destroy();
    }

    protected override void OnStarted()
    {
        if (Owner.Info.TeamID != BattleInfo.Ins.MyInfo.TeamID) Run(IHide());
        if (Dur > 0) Run(IEnd());
    }

    protected override void OnLateFrame() => Seen.Y = World.Sea.Height(Node.Position);

    async Routine IHide()
    {
        await Wait.Seconds(Math.Max(0, SeenByEnemies - Age));
        Seen.Active = false;
    }

    /// <summary>The server lets it explode, unless it did so while the player was away.</summary>
    async Routine IEnd()
    {
        await Wait.Seconds(Math.Max(0, Dur - Age) + Late);
        PVPMgr.Ins.Mines.Remove(MineId);
        Node.Destroy();
    }
}
