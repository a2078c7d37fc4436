using System.Numerics;

namespace Art;

/// <summary>A triangular sail along a stay: it gives a small ship her profile.</summary>
public static class Jib
{
    /// <summary>From the tack at the bow up to the head; the clew is the loose corner. Its belly lies to starboard.</summary>
    public static Model Rig(string name, Vector3 tack, Vector3 head, Vector3 clew, Team team, float belly = 2)
    {
        var cloth = new Cloth
        {
            LowerLeft = clew - tack, LowerRight = Vector3.Zero, UpperLeft = Vector3.Lerp(head, clew, 0.06f) - tack, UpperRight = head - tack,
            Belly = new(belly, 0, 0), Panels = 1, Rows = 5,
        };
        return new Model(name, new SailCloth(cloth) { Team = team, Border = p => p.Y > 0.21f }.Sew()).Placed(tack);
    }
}
