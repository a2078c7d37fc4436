namespace Korvane;

/// <summary>The ships of a bond sail together, the one it is about in front.</summary>
static class BondView
{
    const float Heading = 206;

    static readonly Vector3 _place = new(0, 0, -15000);
    static readonly Vector3[] _places = [new(3, 0, -4), new(-34, 0, 36), new(33, 0, 46)];

    public static Node Build(IReadOnlyList<int> ships) => new("Bond")
    {
        Vista.Eye(new(_place + new Vector3(30, 31, -142), _place + new Vector3(30, 22.5f, 0), Angle: 31)),
        ships.Select((ship, i) => ShipSkin.OwnShip(ship).Moored(_place + _places[i], Heading)).ToArray(),
    };
}
