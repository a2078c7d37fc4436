namespace Korvane;

/// <summary>The helm, and what the server hears of the ship.</summary>
public abstract partial class AIControllerBase
{
    const int Emojis = 11, EmojiSpread = 16;

    /// <summary>Metres that it gives way to friends at most, for each on its course.</summary>
    const float GivingWay = 2;

    /// <summary>Who makes less than this share of his way has run aground, and needs so many seconds to get clear.</summary>
    const float Aground = 0.25f, GettingClear = 3;

    /// <summary>Degrees beyond which it turns on the way it has begun.</summary>
    const float Behind = 150;

    PathAgent? _guide;
    float _gettingClear;

    /// <summary>
    /// A guide runs ahead of the ship, around the land, three times as fast as it; the ship turns after him. Where she has run
    /// aground all the same, she makes for open water first.
    /// </summary>
    async Routine IMove(Vector3 target, float seconds)
    {
        var guide = PlaceGuide();
        guide.GoTo(target);
        Vector3? openWater = _gettingClear > 0 ? OpenWater() : null;
        await Wait.Frame;
        var from = Ship.Node.Position;
        float time = 0, way = 0;
        for (; time < seconds && Ship.CanMove; time += Time.Delta, way += Ship.MoveSpeed * Time.Delta)
        {
            Ship.AIControl();
            var ahead = openWater is { } clear ? Ship.Node.ToLocal(clear) : KeepClear(Ship.Node.ToLocal(guide.Node.Position));
            float angle = Math.Abs(Angles.Between(0, Angles.Heading(ahead))), side = angle > Behind && Ship.RotateSpeed != 0 ? Ship.RotateSpeed : ahead.X;
            Ship.RotateSpeed = Math.Min(Ship.Rd.RotateSpeed, angle) * (side < 0 ? -1 : 1);
            await Wait.Frame;
        }
        _gettingClear = Vector3.Distance(from, Ship.Node.Position) < way * Aground ? GettingClear : _gettingClear - time;
    }

    Vector3 OpenWater()
    {
        var (at, far) = (Ship.Node.Position, 2 * Ship.Size.Z);
        var way = AIMgr.Ins.Waters.OffShore(new(at.X, at.Z), far);
        return at + new Vector3(way.X, 0, way.Y) * far;
    }

    /// <summary>Bends the way aside where a friend sails too near: nothing else keeps their hulls out of each other.</summary>
    /// <param name="ahead">Seen from the ship, as the answer.</param>
    Vector3 KeepClear(Vector3 ahead)
    {
        float aside = 0;
        foreach (var friend in PVPMgr.Ins.Ships.Values)
        {
            if (friend == Ship || friend.Die || friend.Info.TeamID != Ship.Info.TeamID) continue;
            float room = Ship.Size.Z + friend.Size.Z, gap = Vector3.Distance(Ship.Node.Position, friend.Node.Position);
            if (gap < room) aside += (Ship.Node.ToLocal(friend.Node.Position).X < 0 ? 1 : -1) * (1 - gap / room);
        }
        return ahead + new Vector3(GivingWay * Math.Clamp(aside, -1, 1) * ahead.Length(), 0, 0);
    }

    /// <summary>Puts the guide a quarter of a length ahead of the ship's middle.</summary>
    PathAgent PlaceGuide()
    {
        if (!_guide.Exists())
        {
            _guide = new PathAgent { Waters = AIMgr.Ins.Waters, Speed = 3 * Ship.Rd.Speed, Radius = Ship.Size.Z / 2, Follower = Ship.Node };
            AIMgr.Ins.Node.Add(new Node(Ship.Info.Name) { _guide });
        }
        _guide.Node.Position = Ship.Node.Position + Ship.Node.Forward * Ship.Size.Z / 4;
        _guide.Node.Active = true;
        return _guide;
    }

    async Routine SyncGame()
    {
        await Wait.Frame;
        while (!BattleInfo.Ins.GameOver)
        {
            if (!Ship.Die && PVPMgr.Ins.CanSyncTrans) Send(Ship.GetTrans());
            for (float time = Time.Delta; time < GameConfig.SyncDelta; time += Time.Delta) await Wait.Frame;
            await Wait.Frame;
        }
    }

    /// <summary>Tells the server for how long the ship has been left in peace.</summary>
    protected async Routine SyncRestoreHP()
    {
        while (!BattleInfo.Ins.GameOver)
        {
            if (!Ship.Die)
            {
                Ship.Rest();
                Send(new Msg.SyncRestoreHP { PlayerID = Ship.Info.Id, QuietDur = Ship.QuietDur, ShipID = Ship.Rd.Id });
            }
            await Wait.Seconds(1);
        }
    }

    async Routine ISendEmoji()
    {
        while (!BattleInfo.Ins.GameOver)
        {
            await Wait.Seconds(Rules.BattleAiChatCd + GameRandom.Range(0, EmojiSpread));
            if (!Ship.Die && Draws(Rules.BattleAiChatRate))
                Send(new Msg.SendBattleQuickMsg { Id = Ship.Info.Id, Type = 2, Index = GameRandom.Range(1, Emojis + 1) });
        }
    }
}
