/*
 * Plays a small battle in which one captain's skill is used again and again. The template makes an
 * Opening, which on creation puts a Rehearsal under the world's root; that one adds a Sparring
 * with four sailors and starts IPlay. Once the battle has begun, each round puts the ships back in
 * place, sends the skill to the server and, for some captains, adds a cannon shot or a move a
 * second later.
 */
namespace Korvane;

/// <summary>
/// Each captain uses his skill among a friend and two enemies, every few seconds anew. The servers take part, so that all
/// happens as in a battle. It begins after about 13 seconds: <c>--stage Captain8 --after 14 --picture wave.png</c>.
/// </summary>
static class CaptainsAtWork
{
    [Template("Stages/Captain", 1, Captains.Count)]
    static Node Build(int captain) => new("Captain") { new Opening { Captain = captain } };

    sealed class Opening : Component
    {
        public required int Captain { get; init; }

        protected override void OnCreated() => World.Root.Add(new Node("Rehearsal") { new Rehearsal(Captain) });
    }

    /// <summary>Stands under the root, for the battle's scene takes the stage's place.</summary>
    sealed class Rehearsal(int captain) : Component
    {
        const int Own = 1, Friend = 2, Enemy = 3, Other = 4;
        /// <summary>
        /// Seconds from one round to the next. IPlay waits 1 and then Interval - 1, so it has to
        /// stay above 1.
        /// </summary>
        const float Interval = 12;

        static readonly (int Id, float X, float Z, float Heading)[] _places = [(Own, 0, -250, 8), (Friend, -62, -190, 20), (Enemy, 42, -120, 250), (Other, -40, -70, 120)];

        protected override void OnCreated()
        {
            Node.Add(new Sparring(Settings.Run)
            {
                HasNoPlayer = false,
                Arrange = servers => servers.Arrange(Modes.KillRace, 1, [.. _places.Select(place => Sailor(place.Id))], _ => { }),
            });
            Run(IPlay());
        }

        /// <summary>
        /// Ids 1 and 2 form team 1, ids 3 and 4 team 2, and PosIdx differs within each team, so no
        /// two sailors share a place. Ships by id are 5, 5, 7 and 9: the friend's comes from 1 + 2
        /// * 2.
        /// </summary>
        Msg.PVPPlayer Sailor(int id) => new()
        {
            Id = id, Name = $"Sailor {id}", Region = id % 2 == 0 ? "SE" : "FR", Lv = 20, BestScore = 3000, Score = 3000, EnemyAIDamage = 1,
            TeamID = id is Own or Friend ? 1 : 2, PosIdx = id is Own or Enemy ? 1 : 2, ShipCfgId = id == Own ? 5 : 1 + 2 * id, ShipLv = 40, ShipGrade = 4,
            CaptainCfgId = id == Own || captain == Captains.Invisibility ? captain : 1, CaptainLv = 8,
        };

        async Routine IPlay()
        {
            // Gather and Fire reach for ships and client without a check, so nothing may run
            // before the battle is there.
            await Wait.Until(() => Sparring.HasBegun && BattleInfo.Ins.IsAIHolder);
            while (true)
            {
                Gather();
                Fire(Own);
                if (captain == Captains.Invisibility) Fire(Other);
                await Wait.Seconds(1);
                if (captain is Captains.Shield or Captains.Wall or Captains.CounterShield) Shoot(Enemy, Own);
                if (captain == Captains.Frenzy) Shoot(Own, Enemy);
                // Only the picture's ship is moved, after the skill was aimed at her own place;
                // the next Gather brings her back.
                if (captain == Captains.Turret) PVPMgr.Ins.MyShipControl.Node.Position -= new Vector3(20, 0, 60);      // the raft lay under her
                await Wait.Seconds(Interval - 1);
            }
        }

        /// <summary>Nobody sails; all lie where the picture wants them.</summary>
        static void Gather()
        {
            foreach (var (id, x, z, heading) in _places)
            {
                var ship = PVPMgr.Ins.Ships[id];
                // Left on, the pilot would steer the ship away from the place set below.
                if (ship.Node.Find<AIControllerBase>() is { } pilot) pilot.Enabled = false;
                ship.InitPos(new(x, 0, z), Angles.Turned(heading));
                PVPClient.Ins!.Send(ship.GetTrans());
            }
        }

        void Fire(int by)
        {
            // The turret is aimed at the firing ship's own place, all else at the enemy's. A mine
            // goes down short of the enemy: from (42, -120) it comes to (32, -180).
            var at = PVPMgr.Ins.Ships[captain == Captains.Turret ? by : Enemy].Node.Position;
            PVPClient.Ins!.Send(new Msg.CaptainFire { PlayerID = by, TargetID = captain is Captains.Healing or Captains.Blessing ? Friend : Enemy, TX = at.X, TZ = at.Z });
            if (captain == Captains.Mines) PVPClient.Ins.Send(new Msg.PutMine { PlayerId = by, X = at.X - 10, Z = at.Z - 60 });
        }

        static void Shoot(int by, int target) => PVPClient.Ins!.Send(new Msg.SyncMainFire { PlayerID = by, TargetID = target, GunIdx = { 1, 2, 3, 4 }, K = 1 });
    }
}
