using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>
/// Commands that every client carries out when they come back, the sender too. They are stamped with the common clock and
/// numbered here; each is accepted only from whoever drives the ship.
/// </summary>
sealed class Relay
{
    const int BombSpread = 30;      // m around the target, for all bombs but the first

    readonly Room _room;
    long _salvos;
    int _bombs;

    public Relay(Room room)
    {
        _room = room;
        Pass<SyncLock>(aim => aim.SenderID);
        Pass<CaptainLock>(aim => aim.PlayerID);
        Pass<SyncMainFire>(fire => fire.PlayerID, FireMain);
        Pass<SyncSubFire>(fire => fire.PlayerID, (ship, _) => Stir(ship));
        Pass<SyncTorpedoFire>(fire => fire.PlayerID, FireTorpedo);
        Pass<SyncShotFire>(fire => fire.PlayerID, FireShot);
        Pass<SyncSpeedUp>(boost => boost.PlayerID, SpeedUp);

        // What meets in the water is the holder's to tell, but a torpedo that came too near a friend ends for whoever sees it.
        PassHolder<SyncTorpedoCollide>();
        PassHolder<SyncShotBomb>();
        room.On<SyncTorpedoDestroy>((_, contact) => room.Tell(contact));
        room.On<SendBattleQuickMsg>(Chat);
    }

    void PassHolder<T>() where T : IMessage, new() => _room.On<T>((me, contact) =>
    {
        if (me == _room.Holder) _room.Tell(contact);
    });

    void Pass<T>(Func<T, long> shipOf, Action<Fighter, T>? complete = null) where T : IMessage, new() => _room.On<T>((me, command) =>
    {
        if (_room.Find(shipOf(command)) is not { } ship || !_room.Drives(me, ship)) return;
        complete?.Invoke(ship, command);
        _room.Tell(command);
    });

    void FireMain(Fighter ship, SyncMainFire fire)
    {
        fire.SendTime = _room.Stamp;
        fire.Act = ++_salvos;

        float more = ship.HiddenUntil > _room.Now ? ship.OfCaptain(3) / 100 : 0;
        if (ship.HasSunk && ship.Ship.ActiveBond is { Id: Bonds.SalvoAfterSinking } bond) more += bond.P1 / 100;
        ship.HasSunk = false;
        if (more > 0) ship.Salvos[fire.Act] = 1 + more;
        Stir(ship);
    }

    void FireTorpedo(Fighter ship, SyncTorpedoFire fire)
    {
        fire.SendTime = _room.Stamp;
        ship.TorpedoId = fire.TorpedoIdB + (int)Math.Ceiling(ship.Ship.Ship.SubCnt);
        Stir(ship);
    }

    /// <summary>A client names the target; the bombs fall on it and around it.</summary>
    void FireShot(Fighter ship, SyncShotFire fire)
    {
        fire.SendTime = _room.Stamp;
        int count = (int)Math.Ceiling(ship.Ship.Ship.SubCnt);
        if (fire.TargetX.Count > 0 && fire.TargetY.Count > 0)
        {
            var (x, z) = (fire.TargetX[0], fire.TargetY[0]);
            fire.TargetX.Clear();
            fire.TargetY.Clear();
            for (int i = 0; i < count; i++)
            {
                fire.TargetX.Add(x + (i == 0 ? 0 : _room.Dice.Next(-BombSpread, BombSpread)));
                fire.TargetY.Add(z + (i == 0 ? 0 : _room.Dice.Next(-BombSpread, BombSpread)));
            }
        }
        fire.BeginIndex = _bombs + 1;
        _bombs += count;
        Stir(ship);
    }

    void SpeedUp(Fighter ship, SyncSpeedUp boost)
    {
        boost.SendTime = _room.Stamp;
        ship.SpeedUntil = _room.Now + ship.Ship.Ship.SpeedUpDur + ship.Ship.Crew[CrewAttr.HornsDuration];
        ship.Rammed.Clear();
        ship.HiddenUntil = 0;
        if (!ship.Has(ShipSkills.SteadyRecovery)) ship.StirredAt = _room.Now;
    }

    void Stir(Fighter ship)
    {
        ship.StirredAt = _room.Now;
        ship.HiddenUntil = 0;
    }

    /// <summary>A phrase comes without its speaker.</summary>
    void Chat(Fighter me, SendBattleQuickMsg said)
    {
        var speaker = said.Id == 0 ? me : _room.Find(said.Id);
        if (speaker != null && _room.Drives(me, speaker))
            _room.Tell(new BattleQuickMsg { Id = speaker.Id, Type = said.Type, Index = said.Index });
    }
}
