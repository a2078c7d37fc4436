namespace Engine;

/// <summary>A sound that was started.</summary>
public sealed class Playing
{
    internal Playing(string id) => Id = id;

    public string Id { get; }
    public bool IsPlaying { get; internal set; } = true;

    public void Stop() => IsPlaying = false;
}
