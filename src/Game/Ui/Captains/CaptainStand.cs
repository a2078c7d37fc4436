namespace Korvane;

/// <summary>A captain in person, on a podium before the town: he looks about, acts now and then, and answers when he is spoken to.</summary>
public sealed class CaptainStand : Component
{
    public const float PodiumHeight = 0.72f;

    const float Head = 2.2f, Rest = 6;

    /// <summary>In the home bay.</summary>
    static readonly Vector3 _place = new(0, 0, -250);

    Puppet? _puppet;

    public int CaptainId { get; private set; }

    public required Node Podium { get; init; }

    public static Node Build()
    {
        var stand = new CaptainStand { Podium = new Node("Podium") { new Body("Scenery/Podium") { Floats = false } }.Moored(_place, 0) };
        return new Node("CaptainStand") { stand, Vista.Eye(new(_place + new Vector3(0, 2.7f, -6.6f), _place + new Vector3(0, 1.78f, 0), 31)), HarbourView.Town(isNight: false), stand.Podium };
    }

    /// <param name="isLocked">He is only seen as a shape.</param>
    public void Show(int captain, bool isLocked)
    {
        if (captain != CaptainId)
        {
            _puppet?.Node.Destroy();
            CaptainId = captain;
            _puppet = new Puppet();
            var body = new Node("Captain") { new Body(ShipResources.CaptainPath(captain)) { Floats = false }, _puppet };
            body.LocalPosition = new(0, PodiumHeight, 0);
            body.Heading = 188;
            Podium.Add(body);
            StopRoutines();
            Run(Live());
        }
        _puppet!.Get<Body>().Cover = isLocked ? "Materials/Grey" : null;
    }

    public void Speak()
    {
        _puppet?.Greet();
        SoundMgr.Play(SoundMgr.CaptainSound(CaptainId));
        MenuMgr.Ins?.Say(MenuMgr.LineOf(CaptainId), Podium.Position + new Vector3(-0.35f, PodiumHeight + Head, 0));
    }

    protected override void OnShown()
    {
        if (_puppet != null) Run(Live());
    }

    async Routine Live()
    {
        while (true)
        {
            await Wait.Seconds(Rest);
            if (GameRandom.Chance(0.5f)) _puppet!.Greet();
            else _puppet!.UseSkill();
        }
    }
}
