namespace Korvane;

/// <summary>
/// A new player's first minutes: the lesson at sea, then what the menu's guides lead him through. He does what he is told to, or,
/// when he is clumsy, something else first each time. Both arrive.
/// </summary>
static class LessonWay
{
    /// <summary>Steps of a lesson that are worth a picture.</summary>
    static readonly int[] _shown = [1, 3, 5, 9, 12, 16, 19, 23, 27, 201, 203, 208, 212, 216, 225, 233, 239];

    public static Routine Go(Pilot pilot) => Go(pilot, isClumsy: false);

    public static Routine Stumble(Pilot pilot) => Go(pilot, isClumsy: true);

    static async Routine Go(Pilot pilot, bool isClumsy)
    {
        await Wait.Until(() => pilot.Find<ProtocolMgr>() != null);
        await pilot.Tap<ProtocolMgr>("Bg/Accept");
        await Wait.Until(() => BattleGuide.Ins is SeaLesson);
        await Learn(pilot, isClumsy);
        await pilot.Reach("menu1");
        await pilot.Picture("harbour");
        await Walk(pilot, isClumsy);
        await pilot.Picture("trained");
    }

    /// <summary>Through all that the menu's guides lead to, until he has the chest of his training.</summary>
    static async Routine Walk(Pilot pilot, bool isClumsy)
    {
        int seen = 0;
        string scene = pilot.World.Scenes.Name;
        while (GameData.MyPlayerInfo!.TranningProgress < Trainings.Done)
        {
            if (scene != pilot.World.Scenes.Name)
            {
                scene = pilot.World.Scenes.Name;
                await pilot.Picture(scene);
            }
            if (scene == "menu1" && Guide4MainMgr.Ins is { } guide)
            {
                if (guide.GetStep() != seen)
                {
                    seen = guide.GetStep();
                    await Wait.RealSeconds(1);
                    await pilot.Picture($"guide-{seen}");
                    if (isClumsy) await Stray(pilot);
                }
                if (guide.Exists()) await Follow(pilot, guide);
            }
            else if (pilot.Find<TaskBoxDialog>() is { Animationing: false } chest) await pilot.Press(chest.Bg.Get("Paper/Btn"));
            else if (EndlessWay.Next(pilot) is { Name: "FightBtn" } && pilot.Find<TrainingBtnMgr>() is { } training) await pilot.Press(training.Node);     // whose dialog he has closed
            else await EndlessWay.Step(pilot);
        }
    }

    /// <summary>What a guide in the menu says or points at.</summary>
    public static async Routine Follow(Pilot pilot, Guide4MainMgr guide)
    {
        if (guide.Talk.IsHeard) await pilot.Press(guide.Talk.Onward);
        else if (guide.Hint.Target is { IsShown: true } target && MenuMgr.Ins is { Loading.Node.Active: false }) await pilot.Press(target);
        await Wait.RealSeconds(0.4f);
    }

    /// <summary>Everywhere but where he should, and the way back.</summary>
    static async Routine Stray(Pilot pilot)
    {
        var (input, size) = (pilot.World.Input, pilot.World.Screen.Size);
        foreach (var at in (Vector2[])[new(0.05f, 0.93f), new(0.5f, 0.5f), new(0.95f, 0.93f), new(0.7f, 0.6f)])
        {
            input.Press(3, at * size);
            await Wait.Frame;
            input.Release(3, at * size);
            await Wait.RealSeconds(0.2f);
        }
        input.PressBack();
        await Wait.RealSeconds(0.5f);
    }

    /// <summary>Through one lesson at sea, to its end.</summary>
    public static async Routine Learn(Pilot pilot, bool isClumsy)
    {
        int seen = -1;
        while (BattleGuide.Ins is SeaLesson { IsOver: false } lesson)
        {
            await Wait.RealSeconds(0.3f);
            if (lesson.GetStep != seen)
            {
                seen = lesson.GetStep;
                if (_shown.Contains(seen))
                {
                    await Wait.RealSeconds(0.7f);
                    await pilot.Picture($"lesson-{seen}");
                }
                if (isClumsy) await Blunder(pilot);
            }
            if (!lesson.IsOver) await Obey(pilot, lesson);
        }
    }

    /// <summary>What the words and the hand ask for.</summary>
    static async Routine Obey(Pilot pilot, SeaLesson lesson)
    {
        var panel = lesson.Panel;
        if (panel.IsTalking)
        {
            if (panel.Talk.IsHeard) await pilot.Press(panel.Talk.Onward);
        }
        else if (panel.Way != 0) await Drag(pilot, panel.Way);
        else if (panel.Hint.Target is { } target) await Touch(pilot, lesson, target);
    }

    /// <summary>Where the finger of the hand points, as long as that stays there: a helm has to be held, a crossbow too.</summary>
    static async Routine Touch(Pilot pilot, SeaLesson lesson, Node target)
    {
        var (input, hint) = (pilot.World.Input, lesson.Panel.Hint);
        var at = target.All<Helm>().Any() ? hint.Tip : target.Middle;
        bool isHeld = target.All<Helm>().Any() || target.All<SubGunBtn>().Any();
        double until = pilot.World.Time.Now + (isHeld ? 1 : 0.1);
        input.Press(1, new(at.X, at.Y));
        await Wait.Until(() => pilot.World.Time.Now >= until || isHeld && hint.Target != target);
        input.Release(1, new(at.X, at.Y));
        await Wait.Seconds(0.2f);
    }

    static async Routine Drag(Pilot pilot, int way)
    {
        var (input, from) = (pilot.World.Input, pilot.World.Screen.Size / 2);
        input.Press(2, from);
        for (int i = 1; i <= 6; i++)
        {
            await Wait.Frame;
            input.Move(2, from + new Vector2(way * i * pilot.World.Screen.Size.X * 0.02f, 0));
        }
        input.Release(2, from + new Vector2(way * pilot.World.Screen.Size.X * 0.12f, 0));
    }

    /// <summary>All controls at once, the wrong way round, and then the anchor.</summary>
    static async Routine Blunder(Pilot pilot)
    {
        var keys = pilot.World.Input.Keys;
        Key[] wrong = [Key.W, Key.A, Key.Tab, Key.LeftShift, Key.F, Key.E, Key.Space, Key.S];
        foreach (var key in wrong)
        {
            keys.Press(key);
            await Wait.Seconds(key == Key.A ? 4 : 0.15f);
            keys.Release(key);
        }
    }
}
