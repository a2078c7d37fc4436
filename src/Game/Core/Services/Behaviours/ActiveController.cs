namespace Korvane;

/// <summary>For a node under the world's root: it lives on into some scenes and ends with the first other one.</summary>
public sealed class ActiveController : Component
{
    /// <summary>Parts of their names.</summary>
    public required string[] ActiveScenes { get; init; }

    protected override void OnFrame()
    {
        string scene = World.Scenes.Name;
        bool isForGuide = GameData.IsGuide && Node.Name.Contains("PVP") && scene.Contains("login");
        if (!isForGuide && !ActiveScenes.Any(scene.Contains)) Node.Destroy();
    }
}
