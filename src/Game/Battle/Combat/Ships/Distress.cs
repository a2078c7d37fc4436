namespace Korvane;

/// <summary>What becomes of a ship that is badly hurt, on every sea.</summary>
static class Distress
{
    const float Burning = 0.2f, Quenched = 0.3f;

    /// <summary>Whether she burns with so many hit points. Once she does, it takes more of them to put the fire out.</summary>
    public static bool Burns(int hp, int most, bool hasBurnt) => hp < most * Burning || hasBurnt && hp <= most * Quenched;

    /// <summary>Rolls over and goes down, until she lies deep enough or is brought back. Under water her fire goes out.</summary>
    public static async Routine Sink(Node hull, Node top, Node fire, Func<bool> isSunk)
    {
        const float duration = 10, weight = 0.98f, rollTime = 3;
        var clock = hull.World!.Time;
        float roll = GameRandom.Range(45f, 60f) / rollTime * (GameRandom.Chance(0.5f) ? 1 : -1);
        for (float time = 0; time < duration && isSunk(); time += clock.Delta)
        {
            hull.Position += Vector3.UnitY * -weight * time * clock.Delta;
            hull.Roll += roll * clock.Delta;
            if (hull.LocalPosition.Y < -top.LocalPosition.Y / 2) fire.Active = false;
            await Wait.Frame;
        }
    }
}
