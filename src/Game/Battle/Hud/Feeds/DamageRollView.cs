namespace Korvane;

/// <summary>What the player's weapons did, one sum each, until a while after their last hit.</summary>
public sealed class DamageRollView : Component
{
    const float Life = 5;

    readonly Dictionary<string, DamageUI> _sums = [];
    double _lastDisappear;

    public void Add(int damage, string icon)
    {
        if (!Node.IsShown) return;
        if (_sums.TryGetValue(icon, out var sum) && sum.Exists())
        {
            sum.AddNum(damage);
            return;
        }
        // One after the other they go, so that the eye can follow.
        _lastDisappear = Math.Max(_lastDisappear, Time.Real) + Life;
        _sums[icon] = sum = DamageUI.Build(icon);
        Get<RollViewUI>().AddContent(sum.Node);
        if (GameData.BattleMode == BattleMode.Pve) BattleInfo.Ins.NeedHides2.Add(sum.Node);
        sum.Init(damage, (float)(_lastDisappear - Time.Real));
    }
}
