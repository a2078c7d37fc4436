namespace Korvane;

/// <summary>The pillar of light over the stronghold. Coins rise in it while whoever holds the place earns by it undisturbed.</summary>
public sealed class LightBeam : Component
{
    /// <summary>A team that is so near its end, in per cent, and in another's stronghold stops the coins.</summary>
    const int NearEnd = 89;

    const int Coins = 8;
    const float Lowest = 6, Highest = 50, Around = 6, Seconds = 5;

    readonly Effect _light = new("Particles/LightBeam");
    readonly Node _coins = new("Coin");
    float _way;

    public Color Color { set => _light.Color = value; }

    internal static bool HasCoins(BattleInfo info)
    {
        bool isContested = info.StrongholdIn != 0 && info.StrongholdIn != info.StrongholdState;
        return info.StrongholdState != 0 && !(isContested && Math.Max(info.Team1Process, info.Team2Process) > NearEnd);
    }

    protected override void OnCreated()
    {
        if (App.IsBatchMode) return;
        Node.Add([new Node("Light") { _light }, _coins]);
        for (int i = 0; i < Coins; i++) _coins.Add(new Node("Coin") { new Body("RewardItem/Coin"), new Billboard() });
    }

    protected override void OnFrame()
    {
        _coins.Active = HasCoins(BattleInfo.Ins);
        _way = (_way + Time.Delta / Seconds) % 1;
        for (int i = 0; i < _coins.Children.Length; i++)
        {
            float way = (_way + (float)i / Coins) % 1;
            var (sin, cos) = MathF.SinCos(i * 2.4f + way);
            var coin = _coins.Children[i];
            coin.LocalPosition = new(Around * sin, float.Lerp(Lowest, Highest, way), Around * cos);
            coin.Scale = 1.8f * MathF.Sin(MathF.PI * way);
        }
    }
}
