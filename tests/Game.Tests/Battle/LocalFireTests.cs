namespace Korvane.Tests;

/// <summary>In the campaign no server judges: whoever is struck is told at once.</summary>
public class LocalFireTests
{
    [Theory]
    [InlineData(HitKind.Main, 5)]
    [InlineData(HitKind.Torpedo1, 5)]
    [InlineData(HitKind.CrossBow, 7)]
    [InlineData(HitKind.Flame, 14)]
    public void A_shot_hurts_what_it_strikes(HitKind kind, int ship)
    {
        using var campaign = new Campaign(ship);
        var hits = campaign.HitsOf(kind);
        Assert.NotEmpty(hits);
        Assert.All(hits, hit => Assert.True(hit.Kind == kind && hit.Damage > 0));
    }

    sealed class Campaign : BattleFixture
    {
        public Campaign(int ship) : base(ship) => GameData.BattleMode = BattleMode.Pve;

        public List<LocalHit> HitsOf(HitKind kind)
        {
            Place(1, 0, -250);
            for (int id = 2; id <= 4; id++) Place(id, id == 3 ? 0 : 200, id == 3 ? -170 : -400 + id * 50, 90);
            var (ship, target, struck) = (Ship(1), Ship(3), new Struck());
            target.Node.Add(struck);
            ship.TargetShip = target.Node;
            Wait(2);
            switch (kind)
            {
                case HitKind.Main: ship.FireMain3(); break;
                case HitKind.Torpedo1: ship.FireTorpedo3(target.Node.Position); break;
                case HitKind.CrossBow: ship.FireSub2(target); break;
                case HitKind.Flame: ship.FireShot2(); break;
            }
            Wait(5);
            return struck.Hits;
        }
    }

    sealed class Struck : Component, IHitTaker
    {
        public List<LocalHit> Hits { get; } = [];

        public void BeShoot(LocalHit hit) => Hits.Add(hit);
    }
}
