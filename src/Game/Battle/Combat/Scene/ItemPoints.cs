namespace Korvane;

/// <summary>Tells the battle where things may float to be picked up.</summary>
public sealed class ItemPoints : Component
{
    public required Vector3[] Places { get; init; }

    protected override void OnCreated() => BattleInfo.Ins.ItemPos = Places.Index().ToDictionary(at => at.Index, at => at.Item);
}
