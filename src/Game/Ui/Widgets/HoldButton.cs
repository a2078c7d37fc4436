namespace Korvane;

/// <summary>Something that lasts as long as the finger rests on it, or the mouse.</summary>
sealed class HoldButton : Component, IPress
{
    public event Action? Pressed, Released;

    public void OnPress(Pointer pointer) => Pressed?.Invoke();
    public void OnRelease(Pointer pointer) => Released?.Invoke();
    public void OnPressLost(Pointer pointer) => Released?.Invoke();
}
