namespace Korvane.Tests;

/// <summary>A new player's first lesson in both its forms, for who does as he is told and for who first does everything else.</summary>
public class FirstMinutesTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(2, true)]
    public void The_first_lesson_ends_in_the_harbour(int form, bool isClumsy)
    {
        using var sailor = new Sailor(settings => settings.Lesson = form);
        var pilot = new Pilot(isClumsy ? LessonWay.Stumble : LessonWay.Go);
        sailor.World.Root.Add(new Node("Pilot") { pilot });
        sailor.World.Scenes.Load("login");
        string seen = "";
        for (double time = 0; !pilot.HasArrived; time += 0.5)
        {
            if (BattleGuide.Ins is SeaLesson { GetStep: var step } && !seen.EndsWith($" {step}")) seen += $" {time}: {step}";
            Assert.True(pilot.Trouble == null && time < 600, $"{pilot.Place} {pilot.Trouble}, by steps{seen}");
            sailor.Run(0.5);
            pilot.Station = null;
        }
        Assert.DoesNotContain(1, GameData.GuidSteps);
        Assert.Equal(("menu1", 0), (sailor.World.Scenes.Name, GameData.GuideBattleMode));
    }
}
