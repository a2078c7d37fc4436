namespace Korvane.Tests;

/// <summary>A lesson decides what the player may do, hears what he does, and the ship obeys without a server.</summary>
public class LessonTests : BattleFixture
{
    readonly Lesson _lesson = new();

    public LessonTests()
    {
        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        GameData.IsGuide = true;
        World.Root.Add(new Node("Lesson") { _lesson });
        Wait(1);
    }

    [Fact]
    public void Only_what_is_allowed_works()
    {
        _lesson.Allowed = BattleControl.Cannon;
        Ship(1).ToPause = true;
        Tap(Control("torpedo"));
        Tap(Control("speedUp"));
        Tap(Controls.LeftBottom.All<HelmUI>().Single());
        Tap(Control("cannon"));
        Assert.Equal("Cannon", string.Join(", ", _lesson.Used));
        Assert.True(Ship(1).FirstMainCD > 0);
        Assert.False(Ship(1).Moving);
        Assert.False(Controls.CancelBtn.Node.Active);
    }

    [Fact]
    public void The_anchor_can_be_dropped_though_she_lies_still()
    {
        _lesson.ShowsUnder = true;
        Wait(0.1f);
        Tap(Controls.LeftBottom.All<AnchorBtn>().Single());
        Assert.False(Ship(1).Moving);
        Assert.Equal([BattleControl.Anchor], _lesson.Used);
    }

    /// <summary>A lesson that explains something holds torpedoes; it says itself what a hit takes, and hears of it.</summary>
    [Fact]
    public void The_lesson_rules_what_happens_at_sea()
    {
        var (own, foe) = (Ship(1), Ship(3));
        own.FireTorpedo(new Msg.SyncTorpedoFire { OZ = -250, ToZ = -50 }, 0);
        Wait(1);
        _lesson.Holds = true;
        var torpedo = own.TorpedoBullets.Values.First().Node;
        var place = torpedo.Position;
        Wait(1);
        Assert.Equal(place, torpedo.Position);
        _lesson.Holds = false;
        int whole = foe.CurHP;
        Wait(4);
        Assert.Equal((whole - 7, Weapon.Torpedo), (foe.CurHP, _lesson.Hits.Single()));

        own.Moving = true;
        Wait(2);
        place = own.Node.Position;
        Wait(1);
        Assert.Equal(own.MaxSpeed / 2, Vector3.Distance(place, own.Node.Position), 0.5f);
    }

    sealed class Lesson : BattleGuide
    {
        public bool Holds { get; set; }
        public List<Weapon> Hits { get; } = [];

        public BattleControl? Allowed { get; set; }
        public bool ShowsUnder { get; set; }
        public List<BattleControl> Used { get; } = [];

        public override bool ShowsUnderWay => ShowsUnder;
        public override bool HoldsTorpedoes => Holds;
        public override float Pace => 0.5f;

        public override void InitControlUI(ControlUI controls) { }
        public override bool Allows(BattleControl control) => Allowed == null || control == Allowed;
        public override int? Damage(Weapon kind, ShipControl by, ShipControl target) => 7;
        public override void OnHit(Weapon kind, ShipControl by, ShipControl target) => Hits.Add(kind);
        public override void OnUsed(BattleControl control) => Used.Add(control);
    }
}
