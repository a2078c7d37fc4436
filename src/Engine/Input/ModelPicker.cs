using System.Numerics;

namespace Engine;

/// <summary>
/// Finds which model in the open world lies under a point of the screen. Only models that feel touches count; their colliders say
/// how large they are to a finger.
/// </summary>
sealed class ModelPicker
{
    const float Farthest = 10_000;

    readonly World _world;
    readonly Predicate<Collider> _isMeant;

    /// <summary>What the camera shows through which is looked. The camera itself would keep its scene in memory until the next look.</summary>
    uint _layers;

    public ModelPicker(World world) => (_world, _isMeant) = (world, IsMeant);

    /// <summary>What a later camera draws lies over what earlier ones do.</summary>
    public Node? Pick(Vector2 point)
    {
        for (var camera = Next(null); camera != null; camera = Next(camera))
        {
            _layers = camera.Layers;
            var eye = camera.ToWorld(point, 0);
            if (_world.Collisions.Ray(eye, camera.ToWorld(point, 1) - eye, Farthest, uint.MaxValue, _isMeant) is { } hit) return hit.Collider.Node;
        }
        return null;
    }

    Camera? Next(Camera? last)
    {
        Camera? next = null;
        foreach (var camera in _world.Seen.Cameras)
            if (camera.Target == null && (last == null || camera.Order < last.Order) && (next == null || camera.Order > next.Order)) next = camera;
        return next;
    }

    bool IsMeant(Collider collider) =>
        collider.Node.NearestListening<IPointerTarget>() != null && (_layers & (collider.Node.FindAbove<Body>()?.Layer ?? 1)) != 0;
}
