using Lua;
using Lua.Standard;

namespace Korvane;

/// <summary>
/// Runs hot-fix scripts. They lie in the folder that verified packs fill, and nowhere else. A script reaches the scene
/// through the table <c>Game</c>, but no files, no system and no code of ours; one that never ends is stopped.
/// </summary>
public sealed partial class Scripts : IDisposable
{
    /// <summary>Steps of the interpreter: some tenths of a second.</summary>
    const int Longest = 2_000_000;

    static readonly string[] _unsafe = ["dofile", "loadfile", "load", "collectgarbage"];
    static readonly LuaFunction _tooLong = new("limit", (_, _) => throw new OperationCanceledException("The script takes too long."));

    readonly World _world;
    readonly string _folder;
    readonly LuaState _lua = LuaState.Create();
    readonly LuaTable _resources = new();
    readonly HashSet<string> _supplied = [];

    public Scripts(World world, string folder)
    {
        (_world, _folder) = (world, Path.GetFullPath(folder) + Path.DirectorySeparatorChar);
        _lua.OpenBasicLibrary();
        _lua.OpenMathLibrary();
        _lua.OpenStringLibrary();
        _lua.OpenTableLibrary();
        foreach (string name in _unsafe) _lua.Environment[name] = LuaValue.Nil;
        _lua.Environment["require"] = new LuaFunction("require", (call, _) => new(call.Return(Require(call.GetArgument<string>(0)))));
        _lua.Environment["Resources"] = _resources;
        _lua.Environment["Game"] = MakeGame();
    }

    /// <summary>Runs the script of a scene or a resource path, if there is one.</summary>
    public void Check(string name)
    {
        if (Read(name) is { } text) Guard(() => Execute(text));
    }

    /// <summary>Runs the one for the program as a whole, if there is one. It lies above the others.</summary>
    public void Patch()
    {
        string file = Path.Combine(_folder, "..", "patch.lua");
        if (File.Exists(file)) Guard(() => Execute(File.ReadAllText(file)));
    }

    /// <summary>The same as <see cref="Check"/>; answers what the script left in <c>Resources.Obj</c>. A script that asks for its own path gets what it replaces.</summary>
    public Node? Supply(string path)
    {
        if (!_supplied.Add(path)) return null;
        var outer = _resources["Obj"];
        _resources["Obj"] = LuaValue.Nil;
        Check(path);
        var supplied = _resources["Obj"].TryRead(out Node node) ? node : null;
        _resources["Obj"] = outer;
        _supplied.Remove(path);
        return supplied;
    }

    public void Dispose() => _lua.Dispose();

    internal void Call(LuaFunction function, params ReadOnlySpan<LuaValue> arguments)
    {
        var given = arguments.ToArray();
        Guard(() => Finished(_lua.CallAsync(function, given)));
    }

    LuaValue Require(string name)
    {
        if (_lua.LoadedModules[name] is { Type: not LuaValueType.Nil } loaded) return loaded;
        string text = Read(name) ?? throw new FileNotFoundException($"There is no script {name}.");
        return _lua.LoadedModules[name] = Execute(text) is [var module, ..] ? module : true;
    }

    LuaValue[] Execute(string text) => Finished(_lua.DoStringAsync(text, "chunk"));

    void Guard(Action run)
    {
        _lua.SetHook(_tooLong, "", Longest);
        try
        {
            run();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }

    /// <summary>No script can get out of the folder by its name.</summary>
    string? Read(string name)
    {
        string file = Path.GetFullPath(Path.Combine(_folder, name + ".lua"));
        return file.StartsWith(_folder) && File.Exists(file) ? File.ReadAllText(file) : null;
    }

    /// <summary>Scripts have nothing to wait for, so they are done when the call returns.</summary>
    static LuaValue[] Finished(ValueTask<LuaValue[]> call) => call.IsCompleted ? call.Result : throw new InvalidOperationException("A script waits.");
}
