namespace Korvane;

/// <summary>
/// A pier from above, with a berth beside each friend's plate: who is here has left his boat at it, and a buoy keeps the others' places. The
/// berths go along when the list is scrolled.
/// </summary>
sealed class FriendsPier : Component
{
    const int Boats = 5;
    const float BoatAside = 7.5f, BuoyAside = 7.1f;

    /// <summary>Seen from above, quiet water by the shore is light.</summary>
    static readonly Weather _shallows = Weather.Fair with { Swell = 0.06f, Mood = new(2.2f, 3.2f, 2.5f) };

    readonly List<Berth> _berths = [];

    public required Camera Camera { get; init; }

    public static Node Build()
    {
        var eye = Vista.Eye(new(new(0, 66, -16), new(0, 0, -1), Angle: 34));
        var pier = new Node("Pier") { new Body("Scenery/FriendsPier") };
        pier.Position = new(0, 0, 54);
        return new Node("FriendsPier") { new FriendsPier { Camera = eye.Get<Camera>() }, new Surroundings { Weather = _shallows }, eye, pier };
    }

    /// <summary>After the list has moved.</summary>
    protected override void OnLateFrame()
    {
        var plates = FriendsUIMgr.Ins is { Node.IsShown: true } friends ? friends.Plates.Where(plate => plate.Node.IsShown).ToArray() : [];
        while (_berths.Count < plates.Length) _berths.Add(new(Node, _berths.Count));
        for (int i = 0; i < _berths.Count; i++)
        {
            _berths[i].Place.Active = i < plates.Length;
            if (i < plates.Length) _berths[i].Moor(plates[i], ZAt(plates[i].Node.Middle.Y));
        }
    }

    /// <summary>Where the water lies that is seen at this height of the screen.</summary>
    float ZAt(float pixel)
    {
        float low = -60, high = 80;
        for (int i = 0; i < 16; i++)
        {
            float middle = (low + high) / 2;
            if (Camera.ToScreen(new(0, 0, middle)).Y < pixel) low = middle;
            else high = middle;
        }
        return low;
    }

    sealed class Berth
    {
        readonly Node _boat, _buoy = new("Buoy") { new Body("Scenery/BerthBuoy") };
        readonly int _turn;

        public Node Place { get; }

        /// <param name="number">No two neighbours have the same boat.</param>
        public Berth(Node pier, int number)
        {
            _boat = new Node("Boat") { new Body($"Scenery/BerthBoat{number % Boats + 1}") };
            _turn = number % 3 * 7;
            pier.Add(Place = new Node("Berth") { _boat, _buoy });
        }

        public void Moor(FriendItemUI plate, float z)
        {
            bool isHere = plate.Friend!.State is Presence.Here or Presence.InTeam;
            int side = plate.IsLeft ? -1 : 1;
            (_boat.Active, _buoy.Active) = (isHere, !isHere);
            Place.Position = new(side * (isHere ? BoatAside : BuoyAside), 0, z);
            Place.Heading = isHere ? side * -76 + _turn : 0;
        }
    }
}
