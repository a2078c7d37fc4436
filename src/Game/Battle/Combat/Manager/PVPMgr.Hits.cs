namespace Korvane;

/// <summary>Hit points change when the server says so.</summary>
public partial class PVPMgr
{
    void HearHits(MsgHandlers server)
    {
        While<Msg.MainHit>(server, hit => Take(Weapon.Guns, hit));
        While<Msg.HornsHit>(server, hit => Take(Weapon.Ram, hit));
        While<Msg.SubHit>(server, hit => Take(Weapon.Crossbow, hit));
        While<Msg.SyncShotHit>(server, hit => Take(Weapon.Flame, hit));
        While<Msg.TorpedoHit>(server, hit => Take(Ships[hit.PlayerID].Rd.SubWeapon, hit));
        While<Msg.FinalHit>(server, hit => Take(Weapon.Wreck, hit));
        While<Msg.CaptainHit>(server, OnMsgCaptainHit);
        While<Msg.PlayerHPs>(server, OnMsgPlayerHPs);
        While<Msg.Reborth>(server, news => Reborth(news.PlayerID));
        While<Msg.SyncUnFrozen>(server, news => Ships[news.PlayerID].FrozenDur -= news.ReduceTime);
    }

    void Take(Weapon weapon, Msg.IHit hit)
    {
        var (attacker, target) = (Ships[hit.PlayerID], Ships[hit.TargetID]);
        if (attacker == MyShipControl && hit.Damage > 0) ShowOwn(weapon, hit);
        attacker.HasHit(weapon, hit);
        if (weapon == Weapon.Ram) attacker.SpeedUpRemainingTime = 0;        // here the two may not have touched
        if (hit.Killed)
        {
            if (target == MyShipControl) BattleUI.Ins?.ShowRebirth(hit.Reborth);
            BattleUI.Ins?.AddKillUI(weapon, hit.PlayerID, hit.TargetID);
            attacker.HasSunk(weapon, hit);
            if (target.Info.TeamID is 1 or 2) Info.TeamKillNum[3 - target.Info.TeamID]++;
        }

        bool wasAfloat = !target.Die;
        target.CurHP = hit.CurHP;
        if (weapon == Weapon.Flame || weapon.IsTorpedo) target.BeShoot();
        else if (weapon is Weapon.Crossbow or Weapon.Captain && hit.Damage > 0 && wasAfloat && target.Scsd.Exists()) target.Scsd.BeShoot();
    }

    void ShowOwn(Weapon weapon, Msg.IHit hit)
    {
        BattleUI.Ins?.AddDamage(weapon, hit.Damage);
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
        Take(Weapon.Captain, hit);
    }

    void OnMsgPlayerHPs(Msg.PlayerHPs news)
    {
        foreach (var one in news.Hps)
        {
            var ship = Ships[one.PlayerID];
            ship.CurHP = one.Hp;
            if (one.Hp >= 1 && ship.Die) Reborth(one.PlayerID);
            // Only who comes back is told of sunk ships: his own may have gone down while he was away, even for the second time.
            if (ship == MyShipControl && ship.Die) BattleUI.Ins?.ShowRebirth(Math.Max(0, GameData.GetNowTimeSpanSec(Info.ReConnMyRebirthTime)));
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
