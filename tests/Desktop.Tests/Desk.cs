using System.Collections.Concurrent;
using Raylib_cs;

namespace Desktop.Tests;

/// <summary>One hidden window of 200 × 200 for all tests, on a thread of its own: the graphics card listens to one alone.</summary>
public sealed class Desk : IDisposable
{
    readonly BlockingCollection<Action> _work = [];
    readonly Thread _thread;

    public Desk()
    {
        _thread = new Thread(() =>
        {
            foreach (var job in _work.GetConsumingEnumerable()) job();
        });
        _thread.Start();
        Do(() => Window = new(World, "Test", 200, 200, hidden: true));
    }

    public World World { get; } = new();
    public Window Window { get; private set; } = null!;

    public void Do(Action work)
    {
        var done = new TaskCompletionSource();
        _work.Add(() =>
        {
            try
            {
                work();
                done.SetResult();
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        });
        done.Task.GetAwaiter().GetResult();
    }

    /// <summary>Asks for the keys; again, until the system has put the window on the screen.</summary>
    public static bool TakeFocus()
    {
        if (!Raylib.IsWindowFocused()) Raylib.SetWindowFocused();
        return Raylib.IsWindowFocused();
    }

    public void Dispose()
    {
        Do(Window.Dispose);
        _work.CompleteAdding();
        _thread.Join();
    }
}
