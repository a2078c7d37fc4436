namespace Korvane;

/// <summary>Screens and dialogs by their class. Each has its template beside it, in the same class.</summary>
public sealed partial class MenuMgr
{
    readonly HashSet<string> _opening = [];

    /// <summary>
    /// Opens a screen or dialog, behind the spinner. If it is open or about to, that one is set up. Nothing opens while rewards fly
    /// to the purse, nor from a clan's battle room.
    /// </summary>
    /// <param name="setUp">Says what it is about, before it is seen.</param>
    public void Open<T>(Action<T>? setUp = null) where T : Component
    {
        if (CanTouch && !IsInRoom) ForceOpen(setUp);
    }

    /// <summary>Opens it in any case, as after a reward that came from there.</summary>
    public void ForceOpen<T>(Action<T>? setUp = null) where T : Component
    {
        if (Opened<T>() is { } open) setUp?.Invoke(open);
        else if (_opening.Add(Resources.NameOf<T>())) Play(Opening(setUp));
    }

    /// <summary>The one that is open; another may hide it.</summary>
    public T? Opened<T>() where T : Component => OpenScreen(Resources.NameOf<T>())?.Find<T>() ?? OpenDialog(Resources.NameOf<T>())?.Find<T>();

    /// <summary>Opens a small dialog at once, for who goes on with it.</summary>
    public T Show<T>() where T : Component => ShowDialog(Resources.NameOf<T>()).Get<T>();

    /// <summary>Closes a full screen. What was there before comes back.</summary>
    public void Close(Component screen)
    {
        SoundMgr.Play("ButtonOff");
        screen.Node.Destroy();
        ChangeToMain(forceBack: false);
    }

    async Routine Opening<T>(Action<T>? setUp) where T : Component
    {
        string name = Resources.NameOf<T>();
        try
        {
            if (typeof(T).IsAssignableTo(typeof(BaseDialog))) await IShowDialog(name, screen => setUp?.Invoke(screen.Get<T>()));
            else await IToSecene(name, screen => setUp?.Invoke(screen.Get<T>()));
        }
        finally
        {
            _opening.Remove(name);
        }
    }
}
