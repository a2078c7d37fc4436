namespace Engine;

/// <summary>Takes what is typed while it has the focus: see <see cref="Input.Focus"/>.</summary>
public interface ITyping
{
    void OnTyped(string text);
    void OnKey(EditKey key);

    /// <summary>Another one takes the focus, or nobody.</summary>
    void OnFocusLost();
}
