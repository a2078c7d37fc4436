using System.Globalization;

namespace Engine;

/// <summary>One line to type into. A click gives it the focus; a click elsewhere, Enter or <see cref="Blur"/> ends the editing.</summary>
public sealed class TextField : Component, IClick, ITyping
{
    const float Blink = 0.5f, Shade = 0.3f;

    string _content = "";
    int _caret;
    float _caretWidth;
    bool _isChosen;
    double _since;

    /// <summary>Shows what is typed. When it is longer than its node's parent, it moves aside to keep the caret in sight.</summary>
    public Text? Label { get; set; }

    /// <summary>Says what belongs here while nothing is typed.</summary>
    public Text? Hint { get; set; }

    /// <summary>
    /// A thin node with an image, inside the label's one: it stands where the next letter comes, and shades the whole text while that
    /// is chosen, to be written anew.
    /// </summary>
    public Node? Caret { get; set; }

    /// <summary>Most characters that it takes.</summary>
    public int Limit { get; init; } = int.MaxValue;

    public bool Interactable { get; set; } = true;

    public string Content
    {
        get => _content;
        set
        {
            _content = Cut(value, Limit);
            (_caret, _isChosen) = (_content.Length, false);
            ShowState();
        }
    }

    public bool IsFocused => Node?.World?.Input.Focus == this;

    /// <summary>The player begins to type.</summary>
    public event Action? Began;

    /// <summary>The player has changed the text.</summary>
    public event Action<string>? Changed;

    /// <summary>The editing is over, for whatever reason.</summary>
    public event Action<string>? Ended;

    /// <summary>The player has pressed Enter.</summary>
    public event Action<string>? Submitted;

    public void Focus()
    {
        if (!Interactable || IsFocused) return;
        World.Input.Focus = this;
        _since = Time.Real;
        _caret = _content.Length;
        ShowState();
        Began?.Invoke();
    }

    public void Blur()
    {
        if (IsFocused) World.Input.Focus = null;
    }

    void IClick.OnClick(Pointer pointer) => Focus();

    void ITyping.OnTyped(string text)
    {
        var (content, caret) = _isChosen ? ("", 0) : (_content, _caret);
        text = Cut(new string([.. text.Where(letter => !char.IsControl(letter))]), Limit - content.Length);
        if (text != "") Edit(content.Insert(caret, text), caret + text.Length);
    }

    void ITyping.OnKey(EditKey key)
    {
        // What reads as one character is passed and removed as one, however many letters it is written with.
        var starts = StringInfo.ParseCombiningCharacters(_content);
        int before = _isChosen ? 0 : starts.LastOrDefault(start => start < _caret), after = starts.FirstOrDefault(start => start > _caret, _content.Length);
        if (_isChosen && key == EditKey.Delete) key = EditKey.Backspace;
        switch (key)
        {
            case EditKey.Backspace: Edit(_content.Remove(before, _caret - before), before); break;
            case EditKey.Delete: Edit(_content.Remove(_caret, after - _caret), _caret); break;
            case EditKey.Left: Edit(_content, before); break;
            case EditKey.Right: Edit(_content, after); break;
            case EditKey.Home: Edit(_content, 0); break;
            case EditKey.End: Edit(_content, _content.Length); break;
            case EditKey.All:
                (_caret, _isChosen) = (_content.Length, _content != "");
                ShowState();
                break;
            case EditKey.Enter:
                Blur();
                Submitted?.Invoke(_content);
                break;
        }
    }

    void ITyping.OnFocusLost()
    {
        _isChosen = false;
        ShowState();
        Ended?.Invoke(_content);
    }

    protected override void OnCreated()
    {
        _caretWidth = Caret?.Width ?? 0;
        ShowState();
    }

    protected override void OnHidden() => Blur();

    protected override void OnLateFrame()
    {
        if (Caret != null && IsFocused) Caret.Active = _isChosen || (Time.Real - _since) % (2 * Blink) < Blink;
    }

    void Edit(string content, int caret)
    {
        bool isNew = content != _content;
        (_content, _caret, _isChosen, _since) = (content, caret, false, Time.Real);
        ShowState();
        if (isNew) Changed?.Invoke(content);
    }

    void ShowState()
    {
        if (Label == null) return;
        Label.Content = _content;
        if (Node?.World == null) return;
        if (Hint != null) Hint.Node.Active = _content == "";
        ShowCaretsPart();
        if (Caret == null) return;
        Caret.Active = IsFocused;
        Caret.AnchoredX = _isChosen ? 0 : Label.CaretAt(_caret);
        Caret.Width = _isChosen ? Label.PreferredWidth : _caretWidth;
        Caret.Find<Image>()?.Alpha = _isChosen ? Shade : 1;
    }

    void ShowCaretsPart()
    {
        var line = Label!.Node;
        float room = line.Parent!.Width - _caretWidth, caret = IsFocused ? Label.CaretAt(_caret) : 0, length = MathF.Ceiling(Label.PreferredWidth);
        line.Width = Math.Max(line.Parent.Width, length);
        line.AnchoredX = Math.Clamp(Math.Clamp(line.AnchoredX, -caret, room - caret), Math.Min(0, room - length), 0);
    }

    /// <summary>No pair that stands for one character is cut in two.</summary>
    static string Cut(string text, int length) =>
        text.Length <= length ? text : text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];
}
