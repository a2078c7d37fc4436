namespace Korvane.Tests;

/// <summary>A player's finger. It presses what it can reach, as he would.</summary>
static class Hand
{
    /// <summary>In the middle of it.</summary>
    public static void Tap(World world, Node on)
    {
        var at = MiddleOf(on);
        world.Input.Press(0, at);
        world.Input.Release(0, at);
    }

    /// <summary>Presses the button that says this, or tells that there is none to press.</summary>
    /// <param name="key">As its label has it, such as "[[join]]".</param>
    public static bool Press(World world, string key)
    {
        var button = Reachable(world).LastOrDefault(button => LabelsOf(button).Contains(key));
        if (button == null) return false;
        Tap(world, button.Node);
        return true;
    }

    /// <summary>Presses the button that this is, is part of, or has on it, if he can reach it.</summary>
    public static bool Press(World world, Node node)
    {
        var button = node.FindAbove<Button>() ?? node.All<Button>().FirstOrDefault();
        if (!Reachable(world).Contains(button)) return false;
        Tap(world, button!.Node);
        return true;
    }

    /// <summary>All that could be pressed now, for who wonders why something can't.</summary>
    public static string Choices(World world) => string.Join(' ', Reachable(world).SelectMany(LabelsOf));

    /// <summary>All buttons that he could press now.</summary>
    public static IEnumerable<Button> Reachable(World world) => world.Root.All<Button>()
        .Where(button => button is { Enabled: true, Interactable: true, Node.IsShown: true } && world.Input.Pick(MiddleOf(button.Node))?.FindAbove<Button>() == button);

    static IEnumerable<string?> LabelsOf(Button button) => button.Node.All<LanguageLabel>().Where(label => label.Node.IsShown).Select(label => label.Value);

    /// <summary>Nothing greets the player or teaches him any more.</summary>
    public static void DismissGreetings()
    {
        GameData.GuidSteps.Clear();
        MenuMgr.Ins!.SkipGreetings();
    }

    /// <summary>Starts something that a screen would.</summary>
    public static void Do(World world, Routine routine) => world.Root.Add(new Node("Doer") { new Doer(routine) });

    static Vector2 MiddleOf(Node node)
    {
        var at = node.Middle;
        return new(at.X, at.Y);
    }

    sealed class Doer(Routine routine) : Component
    {
        protected override void OnCreated() => Run(routine);
    }
}
