namespace Engine;

/// <summary>Sets sea, sky and light while it is shown.</summary>
public sealed class Surroundings : Component
{
    public Weather Weather { get; set; } = Weather.Fair;

    protected override void OnShown() => World.Sea.Add(this);

    protected override void OnHidden() => World.Sea.Remove(this);
}
