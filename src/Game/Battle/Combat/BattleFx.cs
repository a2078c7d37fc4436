namespace Korvane;

/// <summary>What is seen and heard of a fight: only near the camera, and the finer things only at the best quality.</summary>
public static class BattleFx
{
    /// <summary>Metres from the camera.</summary>
    public const float Flashes = 150, Splashes = 200, Sounds = 300, Afar = 600;

    static World World => App.Ins!.World;

    /// <summary>Whether the picture has room for the finer things.</summary>
    public static bool IsRich => World.Screen.Quality >= Screen.BestQuality;

    /// <summary>Whether what a ship's guns do is shown in full. The player's own always are: he has to see and hear that he fires.</summary>
    public static bool ShowsGunsOf(ShipControl ship) => IsRich || ship.IsMine;

    public static bool IsNear(Vector3 place, float within) =>
        !App.IsBatchMode && World.Seen.Camera is { } camera && Vector3.DistanceSquared(camera.Node.Position, place) < within * within;

    /// <summary>Plays an effect once.</summary>
    /// <param name="size">Times as large as it was made.</param>
    public static void Show(string path, Vector3 at, float within, float size = 1) => Show(path, at, Quaternion.Identity, within, size);

    /// <inheritdoc cref="Show(string, Vector3, float, float)"/>
    public static void Show(string path, Vector3 at, Quaternion turned, float within, float size = 1)
    {
        if (!IsNear(at, within) || !World.Templates.Has(path)) return;
        var effect = GameObjectPool.GetObj(path, needWaitInit: true);
        (effect.Position, effect.Rotation, effect.Get<Effect>().Size) = (at, turned, size);
        effect.Active = true;
    }

    /// <summary>Plays a sound where it happens, raised to the listener's height.</summary>
    public static void Play(string sound, Vector3 at, float within = Sounds)
    {
        if (IsNear(at, within)) SoundMgr.Play(sound, at + PVPMgr.Ins.ALToShipDistance);
    }

    /// <summary>How far to the right a place lies in the picture, so that a salvo can run through it.</summary>
    public static float FromLeft(Vector3 place) => World.Seen.Camera?.Node.ToLocal(place).X ?? 0;
}
