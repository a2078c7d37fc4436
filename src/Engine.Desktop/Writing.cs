using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// What Linux makes of the keys while a text is typed: the letters of any keyboard, and words that an input method puts together. The
/// window library tells of every key that goes down, also of the Enter that takes a Japanese word and the Backspace that shortens it,
/// and it names keys by their place: its Ctrl+A would be Ctrl+Q in France.
/// </summary>
static unsafe partial class Writing
{
    const string Library = "libX11.so.6", Method = "XMODIFIERS";
    const int KeyPress = 2, KeyRelease = 3, MappingNotify = 34, Control = 1 << 2, Alt = 1 << 3, PlaceOfA = 38, PlaceOfV = 55, PlaceOfEnter = 36;
    const int LastLatin = 0xff, Longest = 4096, Patience = 5, LongPatience = 200;
    const nint PressesAndReleases = 3, WithoutOwnWindows = 0x408, Escape = 0xff1b, Enter = 0xff0d, EnterPad = 0xff8d, Answered = 0;

    /// <summary>As the screen server numbers them; the second ones lie on the number pad.</summary>
    static readonly Dictionary<nint, EditKey> _editing = new()
    {
        [0xff08] = EditKey.Backspace, [0xffff] = EditKey.Delete, [0xff9f] = EditKey.Delete, [0xff51] = EditKey.Left, [0xff96] = EditKey.Left,
        [0xff53] = EditKey.Right, [0xff98] = EditKey.Right, [0xff50] = EditKey.Home, [0xff95] = EditKey.Home, [0xff57] = EditKey.End, [0xff9c] = EditKey.End,
        [Enter] = EditKey.Enter, [EnterPad] = EditKey.Enter,
    };

    /// <summary>Without a method there is still one for accents. Whenever the player comes back to the window, the other one may run.</summary>
    static nint _method, _none;

    static nint _connection, _context, _window;
    static bool _hadFocus;

    /// <summary>What the method was asked last. Its program may hang: then the answer never comes, and nobody else may use the connection.</summary>
    static Task _asked = Task.CompletedTask;

    /// <summary>The key that went down last, and when it did and was let go. In between it tells again and again that it is pressed.</summary>
    static (int Code, nint From, nint To) _held;

    /// <summary>Whether it hands on all that is typed now. Else the window library has to.</summary>
    public static bool IsOn { get; private set; }

    /// <summary>Opens a window that leaves the input method alone: it would hear every key twice.</summary>
    public static void OpenWindow(Action open)
    {
        string? usual = Environment.GetEnvironmentVariable(Method);
        if (OperatingSystem.IsLinux()) setenv(Method, "@im=none", 1);
        open();
        if (OperatingSystem.IsLinux()) _ = usual == null ? unsetenv(Method) : setenv(Method, usual, 1);
    }

    /// <param name="hasFocus">Whether the keys are for this window.</param>
    public static void Listen(Input input, bool hasFocus)
    {
        if (!_asked.IsCompleted) return;
        if (hasFocus && !_hadFocus && OperatingSystem.IsLinux()) hasFocus = Begin();
        if (!hasFocus && _hadFocus) Finish(input);
        _hadFocus = hasFocus;
        if (_context != 0 && _asked.IsCompleted) Turn(input, hasFocus && input.Focus != null);
        if (_connection != 0 && _asked.IsCompleted) Hear(input);
    }

    /// <summary>
    /// Ends the word that the method still puts together, as an Enter does. Who clicks on "Send", into another field or into another window
    /// would lose it: in Korean that is always the last syllable.
    /// </summary>
    public static void Finish(Input input)
    {
        if (!IsOn) return;
        var enter = new Event { Type = KeyPress, Connection = _connection, Window = _window, Code = PlaceOfEnter };
        _held.From = Answered;      // where there is no word the Enter comes back
        if (XFilterEvent(&enter, 0) != 0) Hear(input, LongPatience);
    }

    /// <summary>The method answers one key after the other: where frames are slow, one answer in each would leave the words seconds behind.</summary>
    /// <param name="patience">Milliseconds in which it has to answer.</param>
    static void Hear(Input input, int patience = 0)
    {
        Event next;
        while (SpinWait.SpinUntil(static () => XPending(_connection) > 0, patience))
        {
            XNextEvent(_connection, &next);
            if (next.Type == MappingNotify) XRefreshKeyboardMapping(&next);
            bool isByHand = next.Time != 0;     // words and keys that the method makes itself have no time
            if (next.Type == KeyPress && isByHand && (next.Code != _held.Code || next.Time > _held.To)) _held = (next.Code, next.Time, nint.MaxValue);
            if (next.Type == KeyRelease && next.Code == _held.Code) _held.To = next.Time;
            if (next.Type is KeyPress or KeyRelease && !IsOn) continue;
            if (XFilterEvent(&next, 0) != 0) patience = Math.Max(patience, IsOn ? Patience : 0);
            else if (next.Type == KeyPress && IsOn)
            {
                Tell(input, &next);
                patience = Math.Min(patience, Patience);
            }
        }
    }

    static void Tell(Input input, Event* key)
    {
        byte* letters = stackalloc byte[Longest];
        nint sign = 0;
        int length = Xutf8LookupString(_context, key, letters, Longest, ref sign, out _);
        string text = Encoding.UTF8.GetString(letters, length <= Longest ? length : 0);
        if (sign is Enter or EnterPad or Escape && !IsNew(key)) return;
        if (sign == Escape) input.PressBack();
        else if (_editing.TryGetValue(sign, out var edit)) input.Type(edit);
        else if (IsCommand('V', PlaceOfV)) input.Type(Raylib.GetClipboardText_());
        else if (IsCommand('A', PlaceOfA)) input.Type(EditKey.All);
        else if ((key->Modifiers & (Control | Alt)) == 0) input.Type(text);

        // Ctrl makes a control character of a letter. Keyboards that have only others have one in its place.
        bool IsCommand(char letter, int place) => text == $"{(char)(letter - '@')}" || ((key->Modifiers & Control) != 0 && sign > LastLatin && key->Code == place);
    }

    /// <summary>One press answers one thing, however long it lasts. Behind a word that it ends some methods send an Enter of their own.</summary>
    static bool IsNew(Event* key)
    {
        bool isHeld = key->Time == 0 ? key->Code == _held.Code : key->Time == _held.From;
        if (_held.From == Answered || !isHeld) return false;
        _held.From = Answered;
        return true;
    }

    /// <summary>The method hears only what is written: of the keys that steer a ship it would make words, too.</summary>
    static void Turn(Input input, bool isOn)
    {
        if (isOn == IsOn) return;
        IsOn = Await(isOn ? static () => XSetICFocus(_context) : static () => XUnsetICFocus(_context)) && isOn;
        Finish(input);      // a key that came back from the method after the last text was over would let the first one of this text pass it by
    }

    /// <summary>Answers false as long as the window does not have the keys.</summary>
    static bool Begin()
    {
        nint window = Display.FindFocus();
        if (window == 0) return false;
        if (_connection == 0) _connection = XOpenDisplay(0);
        if (_connection == 0) return true;
        _held = default;
        XkbSetDetectableAutoRepeat(_connection, 1, 0);
        if (_method == 0 || window != _window) Await(() => Meet(window));
        return true;
    }

    /// <summary>Answers whether the method did so in time. If not, the window library hears the keys until it has.</summary>
    static bool Await(Action question) => (_asked = Task.Run(question)).Wait(LongPatience);

    static void Meet(nint window)
    {
        if (_method == 0) _method = OpenMethod("");
        if (_method == 0 && _none == 0) _none = OpenMethod("@im=none");
        nint method = _method != 0 ? _method : _none;
        if (method == 0) return;
        if (_context != 0) XDestroyIC(_context);
        _context = XCreateIC(method, "inputStyle", WithoutOwnWindows, "clientWindow", window, "focusWindow", window, 0);
        XSelectInput(_connection, _window, 0);
        XSelectInput(_connection, window, PressesAndReleases);
        (_window, IsOn) = (window, false);
    }

    static nint OpenMethod(string name)
    {
        XSetLocaleModifiers(name);
        nint method = XOpenIM(_connection, 0, 0, 0);
        var end = new Callback { Function = &Lose };
        if (method != 0) XSetIMValues(method, "destroyCallback", &end, 0);
        return method;
    }

    /// <summary>Its program has ended. When the player comes back to the window, it may run again.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Lose(nint method, nint data, nint call) => (_method, _context, IsOn) = (0, 0, false);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(24)] public nint Connection;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(56)] public nint Time;
        [FieldOffset(80)] public int Modifiers;
        [FieldOffset(84)] public int Code;
    }

    struct Callback
    {
        public nint Data;
        public delegate* unmanaged[Cdecl]<nint, nint, nint, void> Function;
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)] private static partial int setenv(string name, string value, int isForced);
    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)] private static partial int unsetenv(string name);
    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial int XkbSetDetectableAutoRepeat(nint display, int isSo, nint canBe);
    [LibraryImport(Library)] private static partial int XSelectInput(nint display, nint window, nint kinds);
    [LibraryImport(Library)] private static partial int XPending(nint display);
    [LibraryImport(Library)] private static partial int XNextEvent(nint display, Event* next);
    [LibraryImport(Library)] private static partial int XFilterEvent(Event* next, nint window);
    [LibraryImport(Library)] private static partial int XRefreshKeyboardMapping(Event* change);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XSetLocaleModifiers(string name);
    [LibraryImport(Library)] private static partial nint XOpenIM(nint display, nint resources, nint name, nint kind);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XSetIMValues(nint method, string name, Callback* value, nint end);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XCreateIC(nint method, string name1, nint value1, string name2, nint value2, string name3, nint value3, nint end);
    [LibraryImport(Library)] private static partial void XDestroyIC(nint context);
    [LibraryImport(Library)] private static partial void XSetICFocus(nint context);
    [LibraryImport(Library)] private static partial void XUnsetICFocus(nint context);
    [LibraryImport(Library)] private static partial int Xutf8LookupString(nint context, Event* key, byte* letters, int most, ref nint sign, out int kind);
}
