namespace Korvane;

/// <summary>Another part of the sea, which is seen instead of the fight as long as this dialog is there. It holds a camera.</summary>
public sealed class Vista(Node scenery) : Component
{
    /// <summary>So far off that neither sees the other.</summary>
    static readonly Vector3 _away = new(0, 0, 6000);

    public Camera Camera { get; } = scenery.All<Camera>().First();

    /// <summary>A camera as pictures are composed.</summary>
    public static Node Eye(View view)
    {
        var eye = new Node("Camera") { new Camera { FieldOfView = view.Angle, KeepsWidth = true } };
        eye.Position = view.Eye;
        eye.LookAt(view.Target);
        return eye;
    }

    protected override void OnShown()
    {
        scenery.Position = _away;
        World.Scenes.Current!.Add(scenery);
        ShowFight(false);
    }

    protected override void OnHidden()
    {
        scenery.Destroy();
        ShowFight(true);
    }

    static void ShowFight(bool isShown)
    {
        if (CameraCenter.Ins is { } view) view.Cam.Enabled = isShown;
    }
}
