namespace Korvane;

/// <summary>The lessons at sea, each at a step that has something to show.</summary>
static class LessonStages
{
    [Template("Stages/Lesson")]
    static Node Talk() => Open("battle_guide", (int)GuideStep.Welcom);

    [Template("Stages/LessonSail")]
    static Node Sail() => Open("battle_guide", (int)GuideStep.Move);

    [Template("Stages/LessonLook")]
    static Node Look() => Open("battle_guide", (int)GuideStep.ToRight);

    [Template("Stages/LessonShield")]
    static Node Shield() => Open("battle_guide", (int)GuideStep.UseSkill);

    [Template("Stages/LessonAim")]
    static Node Aim() => Open("battle_guide", (int)GuideStep.UseTorpedo2);

    [Template("Stages/LessonTurn")]
    static Node Turn() => Open("battle_guide_2", (int)NewGuideStep.RotateShipToLock);

    [Template("Stages/LessonCrossbow")]
    static Node Crossbow() => Open("battle_guide2", 4, weapon: 1);

    [Template("Stages/LessonRam")]
    static Node Ram() => Open("battle_guide2", 4, weapon: 2);

    [Template("Stages/LessonFlame")]
    static Node Flame() => Open("battle_guide2", 8, weapon: 3);

    static Node Open(string scene, int step, int weapon = 0) => new("Stage") { new Opener(scene, step, weapon) };

    sealed class Opener(string scene, int step, int weapon) : Component
    {
        protected override void OnStarted() => Run(Open());

        /// <summary>What has been set for the lesson is not to stay for the next stage.</summary>
        protected override void OnDestroyed() => (GameData.IsGuide, GameData.GuideBattleMode) = (false, 0);

        async Routine Open()
        {
            SamplePlayer.BeginAnew();
            GameData.SetBattleKind();
            (GameData.IsGuide, GameData.GuideBattleMode) = (true, weapon);
            Node.Add(new Node("Room") { new BattleInfo() });
            Node.Add(World.Templates.Make(scene)!);
            await Wait.Frame;
            await Wait.Frame;
            ((SeaLesson)BattleGuide.Ins!).GoTo(step);
        }
    }
}
