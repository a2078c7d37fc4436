using static Engine.Place;

namespace Korvane;

/// <summary>A merchant's balance: what is given lies on the left, what is got on the right.</summary>
public sealed class Balance : Component
{
    const float Half = 396, Sway = 7;

    float _tilt;

    public required Node Beam { get; init; }
    public required Node Given { get; init; }
    public required Node Got { get; init; }

    /// <summary>In degrees. Above 0 the left side is heavier.</summary>
    public float Tilt
    {
        get => _tilt;
        set
        {
            _tilt = value;
            Beam.Roll = value;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(value));
            (Given.Anchored, Got.Anchored) = (new(-cos * Half, -sin * Half), new(cos * Half, sin * Half));
        }
    }

    /// <summary>Something was laid on: it swings until it rests.</summary>
    public void Swing(float from = Sway)
    {
        Node.StopTweens();
        float rest = Rest;
        Node.Animate(1.2f, () => part => Tilt = rest + from * (1 - part) * (1 - part) * MathF.Cos(part * 4 * MathF.PI)).Eased(Ease.Linear);
    }

    /// <summary>Where it comes to rest.</summary>
    public float Rest { get; init; }

    protected override void OnCreated() => Tilt = Rest;

    /// <param name="pivot">The middle of its beam.</param>
    /// <param name="given">Lies on the left pan, some 300 wide.</param>
    public static Node Build(Place pivot, out Balance balance, Node given, Node got, float rest = 0)
    {
        balance = new Balance
        {
            Rest = rest, Beam = Widgets.Picture("Beam", Box(792, 48), "Skin/BalanceBeam"), Given = Pan("Given", given), Got = Pan("Got", got),
        };
        return new Node("Balance", pivot)
        {
            balance, Widgets.Picture("Pillar", Box(264, 450).Around(Top), "Skin/BalancePillar"), balance.Given, balance.Got, balance.Beam,
        };
    }

    /// <summary>Where things lie on a pan.</summary>
    public static Place Load => Box(300, 270).On(Top).Around(Bottom).At(0, -312);

    static Node Pan(string name, Node load) => new(name, Box(372, 378).Around(Top)) { Widgets.Picture("Pan", Fill, "Skin/BalancePan"), load };
}
