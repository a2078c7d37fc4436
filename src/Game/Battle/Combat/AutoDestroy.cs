namespace Korvane;

/// <summary>Ends an effect after its time: it goes back to the pool if it came from there.</summary>
public sealed class AutoDestroy : Component
{
    public float Dur { get; init; } = 3;

    protected override void OnShown() => Run(End());

    protected override void OnDestroyed() => BattleInfo.Ins?.NeedHides.Remove(Node);

    async Routine End()
    {
        await Wait.Seconds(Dur);
        BattleInfo.Ins?.NeedHides.Remove(Node);
        if (GameObjectPool.HasKey(Node.Name)) GameObjectPool.RecycleObj(Node);
        else Node.Destroy();
    }
}
