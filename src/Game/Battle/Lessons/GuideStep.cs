namespace Korvane;

/// <summary>The steps of the first lesson, as the table of guides numbers them.</summary>
enum GuideStep
{
    Welcom = 1, Welcom2, Move, ToDrive, SpeedUp, UseAnchor, AutoMove, FoundRight, ToRight, ToFire, UseTorpedo, GoodKill, FoundLeft, ToLeft, WaitTorpedo, UseSkill,
    WaitTorpedo2, ToKill1Prompt, UseTorpedo2, WaitUseTorpedo2, ToKill1, FoundShip, NewCaptainTalkRules, NewCaptainTalk2, UseSkill2, ToKill2, WaitProgress, GoodJob, Over,
}
