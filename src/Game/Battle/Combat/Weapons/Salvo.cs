namespace Korvane;

/// <summary>
/// All guns of a battery, volley after volley. It goes from left to right as the player sees it, each gun at the leftmost point that is
/// left, so that the shells don't cross. The first one is aimed at the target's middle.
/// </summary>
static class Salvo
{
    public const float ShotGap = 0.1f;

    /// <param name="focus">How closely they fall, 0 to 1.</param>
    /// <param name="launch">Sends a shell to a point beside the target's middle. Returns false when it is all over.</param>
    public static async Routine Fire(IEnumerable<MainGun> battery, ICenter target, float focus, int volleys, Func<MainGun, Vector3, bool> launch)
    {
        MainGun[] guns = [.. battery.OrderBy(gun => BattleFx.FromLeft(gun.Node.Position))];
        var size = target.Size;
        float widest = Math.Max(size.X, Math.Max(size.Y, size.Z)), narrowest = Math.Min(size.X, Math.Min(size.Y, size.Z)) / 2;
        float scatter = float.Lerp(widest, narrowest, Math.Clamp(focus, 0, 1));

        for (int volley = 0; volley < volleys; volley++)
        {
            var offsets = guns.Select(_ => new Vector3(GameRandom.Range(-scatter, scatter), 0, GameRandom.Range(-scatter, scatter)))
                .OrderBy(offset => BattleFx.FromLeft(target.Center + offset)).ToArray();
            if (volley == 0 && guns.Length > 0) offsets[Array.IndexOf(offsets, offsets.MinBy(offset => offset.LengthSquared()))] = default;

            for (int i = 0; i < guns.Length; i++)
            {
                if (!launch(guns[i], offsets[i])) return;
                await Wait.Seconds(ShotGap);
            }
            await Wait.Seconds(ShotGap);
        }
    }
}
