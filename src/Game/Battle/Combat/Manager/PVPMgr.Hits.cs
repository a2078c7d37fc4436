namespace Korvane;

/// <summary>Hit points change when the server says so.</summary>
public partial class PVPMgr
{
    void HearHits(MsgHandlers server)
    {
        While<Msg.MainHit>(server, h => Take(new(Weapon.Guns, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth, h.IsCrit, h.ActiveSkill)));
        While<Msg.HornsHit>(server, h => Take(new(Weapon.Ram, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth, h.IsCrit, h.ActiveSkill)));
        While<Msg.SubHit>(server, h => Take(new(Weapon.Crossbow, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth, h.IsCrit, h.ActiveSkill)));
        While<Msg.SyncShotHit>(server, h => Take(new(Weapon.Flame, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth, h.IsCrit, h.ActiveSkill)));
        While<Msg.TorpedoHit>(server, h => Take(new(Ships[h.PlayerID].Rd.SubWeapon, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth, h.IsCrit, h.ActiveSkill, h.Batch)));
        While<Msg.FinalHit>(server, h => Take(new(Weapon.Wreck, h.PlayerID, h.TargetID, h.Damage, h.CurHP, h.Killed, h.Reborth)));
        While<Msg.CaptainHit>(server, OnMsgCaptainHit);
        While<Msg.PlayerHPs>(server, OnMsgPlayerHPs);
        While<Msg.Reborth>(server, news => Reborth(news.PlayerID));
        While<Msg.SyncUnFrozen>(server, news => Ships[news.PlayerID].FrozenDur -= news.ReduceTime);
    }

    void Take(HitResult hit)
    {
        var (attacker, target) = (Ships[hit.PlayerID], Ships[hit.TargetID]);
        if (attacker == MyShipControl && hit.Damage > 0) ShowOwn(hit);
        attacker.HasHit(hit);
        if (hit.Killed)
        {
            if (target == MyShipControl) BattleUI.Ins?.ShowRebirth(hit.Reborth);
            BattleUI.Ins?.AddKillUI(hit.Kind, hit.PlayerID, hit.TargetID);
            attacker.HasSunk(hit);
            if (target.Info.TeamID is 1 or 2) Info.TeamKillNum[3 - target.Info.TeamID]++;
        }

        bool wasAfloat = !target.Die;
        target.CurHP = hit.CurHP;
        if (hit.Kind == Weapon.Flame || hit.Kind.IsTorpedo) target.BeShoot();
        else if (hit.Kind is Weapon.Crossbow or Weapon.Captain && hit.Damage > 0 && wasAfloat && target.Scsd.Exists()) target.Scsd.BeShoot();
    }

    void ShowOwn(HitResult hit)
    {
        BattleUI.Ins?.AddDamage(hit.Kind, hit.Damage);
        BattleUI.Ins?.SHowShipHitedTips(hit.TargetID, hit.Damage, hit.IsCrit);
        if (hit.Killed) SoundMgr.Play(SoundMgr.KillSound(GameRandom.Range(1, 6)));
    }

    /// <summary>What a captain's blow does besides damage, unless the ship was proof against it.</summary>
    void OnMsgCaptainHit(Msg.CaptainHit hit)
    {
        var target = Ships[hit.TargetID];
        var captain = Ships[hit.PlayerID].Cap;
        captain?.ShowHit(target);
        if (!hit.ActiveSkill) captain?.HasHit(target, hit.EffectDur);
        if (hit.Killed) captain?.HasSunk();
        Take(new(Weapon.Captain, hit.PlayerID, hit.TargetID, hit.Damage, hit.CurHP, hit.Killed, hit.Reborth, ActiveSkill: hit.ActiveSkill));
    }

    void OnMsgPlayerHPs(Msg.PlayerHPs news)
    {
        foreach (var one in news.Hps)
        {
            var ship = Ships[one.PlayerID];
            bool wasAfloat = !ship.Die;
            ship.CurHP = one.Hp;
            if (one.Hp >= 1 && ship.Die) Reborth(one.PlayerID);
            // Who comes back hears only now that his ship went down while he was away.
            else if (ship == MyShipControl && wasAfloat && ship.Die) BattleUI.Ins?.ShowRebirth(Math.Max(0, GameData.GetNowTimeSpanSec(Info.ReConnMyRebirthTime)));
        }
    }

    void Reborth(long playerId)
    {
        var ship = Ships[playerId];
        ship.ReBorth();
        ship.Node.Active = true;
        if (ship == MyShipControl) BattleUI.Ins?.ShowControl();
    }
}
