namespace Korvane;

/// <summary>Things of a battle by their names. Each call brings a new one into the scene; shots come from the pool instead.</summary>
public sealed class BattleResources : Component, ISingle<BattleResources>
{
    public static BattleResources Ins => ISingle<BattleResources>.Ins!;

    public Node GetIns(string path)
    {
        var made = Resources.Load(path) ?? throw new KeyNotFoundException($"There is no template \"{path}\".");
        Node.Parent!.Add(made);
        return made;
    }

    public Node GetSkillIns(string name) => GetIns("Skills/" + name);

    public Node WreckBombIns() => GetSkillIns("WreckBomb");

    /// <summary>An item that floats on the water, by its kind.</summary>
    public Node ItemIns(int type) => GetIns($"Items/Item_{type}");

    /// <summary>The ram as its skin has it.</summary>
    public Node HornsIns(int skinId)
    {
        var ram = ShipResources.GetHornsIns(skinId)!;
        Node.Parent!.Add(ram);
        return ram;
    }
}
