namespace Korvane;

/// <summary>The steps of the first lesson's second form, as the table of guides numbers them.</summary>
enum NewGuideStep
{
    Welcom = 201, Welcom2, Move1, SpeedUp, UseAnchor, Move1Complete, Move2, DragScreen, Move2Complete, MainFireTalk1, MainFireTalk2, RotateShipToLock,
    RotateShipToLockComplete, Fire2, Fire2Complete, YuLei1, WaitForYuLei1Compelete, YuLei1Complete, YuLeiTalk, YuLei2, YuLei2Complete, FindTargetShip, WaitTorpedo,
    ReceiveCaptain, UseShield, WaitTorpedoHit, UseShieldComplete, ShieldTalk, CounterAttack, CounterAttackComplete, FindTreasure, MoveToTreasure, FindShipInTreasure,
    RotateShip, AttackShipInTreasure, AttackShipInTreasureComplete, ContinueMoveToTreasure, ContinueMoveToTreasureComplete, WaitProgress, ProgressComplete,
    WaitProgressComplete, Finish,
}
