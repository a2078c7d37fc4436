namespace Korvane;

/// <summary>Ships recover in quiet. In battles on the server that is its business; in the campaign the ship does it.</summary>
public sealed partial class ShipControl
{
    /// <summary>Neither ice nor seal lies on it.</summary>
    public bool CheckQuiet() => FrozenDur <= 0 && BeSealDur <= 0;

    /// <summary>Counts another second in which it was left in peace.</summary>
    /// <returns>Whether there have been enough of them, so that it recovers.</returns>
    public bool Rest()
    {
        bool isQuiet = CheckQuiet(), isRested = isQuiet && QuietDur >= QuietTime;
        QuietDur = isQuiet ? Math.Min(QuietTime, QuietDur + 1) : 0;
        return isRested;
    }

    async Routine IRestoreHP()
    {
        while (true)
        {
            if (!Die && !BattleInfo.Ins.GameOver) Restore();
            await Wait.Seconds(1);
        }
    }

    void Restore()
    {
        if (Rest() && CurHP < MaxHP) CurHP = Math.Min(MaxHP, CurHP + (int)_attributes.Recovery(CurHP, MaxHP));
    }
}
