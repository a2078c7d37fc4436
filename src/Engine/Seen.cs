namespace Engine;

/// <summary>What there is to see just now, by kind. Components enter and leave by themselves; the window reads.</summary>
public sealed class Seen
{
    internal Seen() { }

    public List<Camera> Cameras { get; } = [];
    public List<Canvas> Canvases { get; } = [];
    public List<Body> Bodies { get; } = [];
    public List<Effect> Effects { get; } = [];
    public List<Ensign> Ensigns { get; } = [];
    public List<ISeaPaint> Paint { get; } = [];

    /// <summary>The one that shows the open world on the screen; there may be none.</summary>
    public Camera? Camera
    {
        get
        {
            Camera? main = null;
            foreach (var camera in Cameras)
                if (camera is { Backdrop: Backdrop.Sea, Target: null } && (main == null || camera.Order < main.Order)) main = camera;
            return main;
        }
    }
}
