using Lua;

namespace Korvane;

/// <summary>
/// Lets a script act in a node: <c>Game.behave(node, { UpdateEvent = function() … end })</c>. Each of the component's
/// steps calls the hook of its name, if the script has given one.
/// </summary>
public class LuaMono : Component
{
    readonly Scripts _scripts;
    readonly LuaTable _hooks;

    protected LuaMono(Scripts scripts, LuaTable hooks) => (_scripts, _hooks) = (scripts, hooks);

    /// <summary>One that takes touches only if the script asks for them.</summary>
    internal static LuaMono Make(Scripts scripts, LuaTable hooks) =>
        LuaMonoUI.Hooks.Any(hook => hooks[hook].Type != LuaValueType.Nil) ? new LuaMonoUI(scripts, hooks) : new LuaMono(scripts, hooks);

    protected override void OnCreated() => Call("AwakeEvent");
    protected override void OnShown() => Call("OnEnableEvent");
    protected override void OnStarted() => Call("StartEvent");
    protected override void OnStep() => Call("FixedUpdateEvent");
    protected override void OnFrame() => Call("UpdateEvent");
    protected override void OnLateFrame() => Call("LateUpdateEvent");
    protected override void OnHidden() => Call("OnDisableEvent");
    protected override void OnDestroyed() => Call("OnDestroyEvent");

    protected void Call(string hook, params ReadOnlySpan<LuaValue> arguments)
    {
        if (_hooks[hook].TryRead(out LuaFunction function)) _scripts.Call(function, arguments);
    }
}
