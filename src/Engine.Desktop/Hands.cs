using Raylib_cs;

namespace Desktop;

/// <summary>Hands mouse, wheel and keys on to the game.</summary>
sealed class Hands(Input input, Screen screen)
{
    /// <summary>The mouse is the finger 0. Keys that hold a control take other numbers.</summary>
    const int Mouse = 0;

    static readonly Key[] _keys = Enum.GetValues<Key>();

    static readonly (KeyboardKey Key, EditKey Edit)[] _editing =
    [
        (KeyboardKey.Backspace, EditKey.Backspace), (KeyboardKey.Delete, EditKey.Delete), (KeyboardKey.Left, EditKey.Left), (KeyboardKey.Right, EditKey.Right),
        (KeyboardKey.Home, EditKey.Home), (KeyboardKey.End, EditKey.End),
    ];

    static readonly KeyboardKey[] _commanding = [KeyboardKey.LeftControl, KeyboardKey.RightControl, KeyboardKey.LeftSuper];

    Vector2 _at;
    bool _isPressed, _isCommanding;
    int _missed;
    MouseCursor _pointer;

    public bool HasFocus { get; set; } = true;

    public void Listen()
    {
        int presses = Display.CountPresses();       // first, so that the window library knows no less
        Writing.Listen(input, Raylib.IsWindowFocused());
        Raylib.PollInputEvents();
        var at = Raylib.IsWindowMinimized() ? _at : Locate();
        bool pressed = Raylib.IsMouseButtonDown(MouseButton.Left);
        if (pressed && !_isPressed) Press(at);
        else if (!pressed && _isPressed) input.Release(Mouse, at);
        else if (pressed && at != _at) input.Move(Mouse, at);
        _missed += presses - (pressed && !_isPressed ? 1 : 0);
        if (!pressed && !Display.IsPressed) MakeUp(at);
        (_at, _isPressed, input.Mouse) = (at, pressed, at);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) input.Wheel(notches, at);
        ListenToKeys();
        ShowPointer(pressed);
    }

    /// <summary>Where the mouse is. Nobody can tell in a minimised window, which on Windows has no size.</summary>
    Vector2 Locate()
    {
        var at = Raylib.GetMousePosition() * new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        return at with { Y = screen.Size.Y - at.Y };
    }

    /// <summary>Clicks that were over before anybody looked. Those into a window that lies above this one are not meant.</summary>
    void MakeUp(Vector2 at)
    {
        for (; _missed > 0 && Raylib.IsCursorOnScreen() && Raylib.IsWindowFocused(); _missed--)
        {
            Press(at);
            input.Release(Mouse, at);
        }
        _missed = 0;
    }

    void Press(Vector2 at)
    {
        Writing.Finish(input);
        input.Press(Mouse, at);
    }

    /// <summary>A hand over what can be pressed. It does not change while something is held.</summary>
    void ShowPointer(bool pressed)
    {
        if (pressed) return;
        var pointer = input.Under switch { TextField => MouseCursor.IBeam, Button { Interactable: true } or Toggle => MouseCursor.PointingHand, _ => MouseCursor.Default };
        if (pointer == _pointer) return;
        _pointer = pointer;
        Raylib.SetMouseCursor(pointer);
    }

    void ListenToKeys()
    {
        // The list has those too that were let go again since the last look.
        bool isDone = false, wasCommanding = _isCommanding;
        _isCommanding = Array.Exists(_commanding, key => Raylib.IsKeyDown(key));
        bool isCommand = _isCommanding || wasCommanding;
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            isCommand |= _commanding.Contains((KeyboardKey)code);
            Press((KeyboardKey)code, isCommand);
            isDone |= (KeyboardKey)code is KeyboardKey.Enter or KeyboardKey.KpEnter;
        }
        foreach (var key in _keys)
            if (Raylib.IsKeyReleased((KeyboardKey)key)) input.Keys.Release(key);
        if (Writing.IsOn) return;
        foreach (var (key, edit) in _editing)
            if (Raylib.IsKeyPressedRepeat(key)) input.Type(edit);
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed()) input.Type(char.ConvertFromUtf32(letter));
        if (isDone) input.Type(EditKey.Enter);      // letters of the same frame belong to what he sends
    }

    void Press(KeyboardKey key, bool isCommand)
    {
        if (Enum.IsDefined((Key)key)) input.Keys.Press((Key)key);
        if (Raylib.IsKeyUp(key)) input.Keys.Release((Key)key);
        if (Writing.IsOn) return;
        if (key == KeyboardKey.Escape) input.PressBack();
        foreach (var (editing, edit) in _editing)
            if (editing == key) input.Type(edit);
        if (isCommand && key == KeyboardKey.V) input.Type(Raylib.GetClipboardText_());
        if (isCommand && key == KeyboardKey.A) input.Type(EditKey.All);
    }
}
