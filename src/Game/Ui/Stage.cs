using static Engine.Place;

namespace Korvane;

/// <summary>
/// Sets things up to be looked at alone. A template named "Stages/NAME" is opened by <c>./run --stage NAME</c>:
/// <c>[Template("Stages/Tip")] static Node Tip() => Stage.Flat(…);</c>
/// </summary>
static class Stage
{
    /// <summary>Gives the player of a live stage an account on servers of its own, so that its buttons work.</summary>
    public static Func<Routine>? Join { get; set; }

    /// <summary>Flat things on a plain sea.</summary>
    public static Node Flat(params Node[] contents) => new("Stage")
    {
        new Node("Canvas") { new Canvas(), new Node("Backdrop", Fill) { new Image("Skin/Backdrop") }, contents },
    };

    /// <summary>The menu, with a player in it.</summary>
    /// <param name="set">Says who he is and what he has.</param>
    /// <param name="then">What happens next.</param>
    public static Node Menu(Action set, Action<MenuMgr>? then = null)
    {
        var stage = new Node("Stage");
        stage.Add(new Opener(() =>
        {
            set();
            if (Join == null) Raise();
            else stage.Add(new Node("Joining") { new Joining(Join(), Raise) });
        }));
        return stage;

        void Raise()
        {
            stage.Add(stage.World!.Templates.Make("menu1")!);
            stage.Add(new Node("Then") { new Opener(() =>
            {
                MenuMgr.Ins!.SkipGreetings();
                then?.Invoke(MenuMgr.Ins);
            }) });
        }
    }

    sealed class Joining(Routine join, Action end) : Component
    {
        protected override void OnStarted() => Run(Go());

        async Routine Go()
        {
            await join;
            end();
        }
    }

    sealed class Opener(Action open) : Component
    {
        protected override void OnStarted() => open();
    }
}
