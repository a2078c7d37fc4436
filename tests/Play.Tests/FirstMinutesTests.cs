namespace Korvane.Tests;

/// <summary>A new player's way from the login to the chest of his training: for who does as he is told, and for who does everything else first.</summary>
public class FirstMinutesTests
{
    const int TrainingGuide = 9, FirstBattleGuide = 15, FirstChestGuide = 16;

    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(2, true)]
    public void Everybody_arrives(int form, bool isClumsy)
    {
        using var sailor = new Sailor(settings => (settings.Lesson, settings.BattleSeconds) = (form, 20));
        var pilot = new Pilot(isClumsy ? LessonWay.Stumble : LessonWay.Go);
        sailor.World.Root.Add(new Node("Pilot") { pilot });
        sailor.World.Scenes.Load("login");
        string seen = "";
        var taught = new HashSet<int>();        // since the last battle
        for (double time = 0; !pilot.HasArrived; time += 0.5)
        {
            int step = BattleGuide.Ins is SeaLesson lesson ? lesson.GetStep : Guide4MainMgr.Ins?.GetStep() ?? 0;
            if (!seen.EndsWith($" {step}")) seen += $" {time}: {step}";
            if (PVPMgr.Ins.Exists()) taught.Clear();
            else if (Guide4MainMgr.Ins is { Type: not (TrainingGuide or FirstBattleGuide or FirstChestGuide) } guide) taught.Add(guide.Type);
            Assert.True(taught.Count <= 1, $"Too much at once: {string.Join(' ', taught)}");
            Assert.True(pilot.Trouble == null && time < 3000, $"{pilot.Place} {pilot.Trouble}, by steps{seen}");
            sailor.Run(0.5);
            pilot.Station = null;
        }
        Assert.Empty(GameData.GuidSteps.Intersect([1, 2, 9, 14, 15, 16]));
        Assert.Equal(("menu1", 0), (sailor.World.Scenes.Name, GameData.GuideBattleMode));
    }
}
