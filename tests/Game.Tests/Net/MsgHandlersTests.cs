using System.Runtime.CompilerServices;

namespace Korvane.Tests;

public class MsgHandlersTests
{
    /// <summary>A whole battle hangs on its manager.</summary>
    [Fact]
    public void What_is_over_is_not_kept()
    {
        var world = new World();
        var handlers = new MsgHandlers();
        var gone = HearAndLeave(world, handlers);
        handlers.On<Msg.SyncTrans>(Enter(world), _ => { });
        GC.Collect();
        Assert.False(gone.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference HearAndLeave(World world, MsgHandlers handlers)
    {
        var listener = Enter(world);
        handlers.On<Msg.GameOver>(listener, _ => { });
        listener.Node.Destroy();
        world.Run(0.1f);
        return new WeakReference(listener);
    }

    static Group Enter(World world)
    {
        var listener = new Group();
        world.Root.Add(new Node("Listener") { listener });
        return listener;
    }
}
