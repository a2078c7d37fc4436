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

    /// <summary>A battle without a server, whose scene takes the stage's place.</summary>
    /// <param name="set">Says who fights whom.</param>
    /// <param name="then">What happens when its display has been there for <paramref name="after"/> seconds.</param>
    public static Node Battle(string scene, Action<BattleInfo> set, float after, Action then)
    {
        var stage = new Node("Stage");
        stage.Add(new Opener(() =>
        {
            var (world, battle) = (stage.World!, new BattleInfo());
            world.Root.Add(new Node("PvPBase") { battle });
            set(battle);
            world.Scenes.Load(scene);
            world.Scenes.Changed += Enter;

            void Enter(string _, string entered)
            {
                world.Scenes.Changed -= Enter;
                if (entered == scene) world.Scenes.Current!.Add(new Node("Then") { new Joining(Ready(after), then) });
            }
        }));
        return stage;
    }

    static async Routine Ready(float after)
    {
        await Wait.Until(() => BattleUI.Ins != null);
        await Wait.Seconds(after);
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
