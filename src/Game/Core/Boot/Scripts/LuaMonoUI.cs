using Lua;

namespace Korvane;

/// <summary>The same for what is touched. Its hooks get the finger's place on the screen.</summary>
public sealed class LuaMonoUI : LuaMono, IPress, IClick, IDrag
{
    internal static readonly string[] Hooks = ["OnPointerDownEvent", "OnPointerUpEvent", "OnPointerClickEvent", "OnDragEvent"];

    internal LuaMonoUI(Scripts scripts, LuaTable hooks) : base(scripts, hooks) { }

    void IPress.OnPress(Pointer pointer) => Tell("OnPointerDownEvent", pointer);
    void IPress.OnRelease(Pointer pointer) => Tell("OnPointerUpEvent", pointer);
    void IClick.OnClick(Pointer pointer) => Tell("OnPointerClickEvent", pointer);
    void IDrag.OnDrag(Pointer pointer) => Tell("OnDragEvent", pointer);

    void Tell(string hook, Pointer pointer) => Call(hook, pointer.Position.X, pointer.Position.Y);
}
