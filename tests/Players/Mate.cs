using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Korvane.Tests;

/// <summary>
/// Another player: a second copy of the whole client in this process, with statics of its own. What he does is written as a lambda that
/// captures nothing and speaks of plain values. It runs in his copy, where <see cref="World"/> is his.
/// </summary>
sealed class Mate : IDisposable
{
    static readonly Copy _there = new();

    bool _isGone;

    public Mate(ServerPorts ports, TimeProvider wall) => Run((ServerPorts to, TimeProvider clock) =>
    {
        World = new World();
        GameConfig.UseServers("127.0.0.1", to);
        World.Time.Wall = clock;
        Startup.Begin(World);
        PlayerPrefs.SetString("device_id", "mate");
    }, ports, wall);

    public static World World { get; private set; } = null!;

    public T Ask<T>(Func<T> what) => (T)Run(what)!;

    public R Ask<T, R>(Func<T, R> what, T about) => (R)Run(what, about!)!;

    public void Do(Action what) => Run(what);

    public void Frame(float seconds)
    {
        if (!_isGone) Run((float time) => World.Run(time), seconds);
    }

    /// <summary>He is gone without a word.</summary>
    public void Dispose()
    {
        if (!_isGone) Do(() => Startup.End(World));
        _isGone = true;
    }

    static object? Run(Delegate what, params object[] with)
    {
        var method = (MethodInfo)_there.LoadFromAssemblyName(what.Method.Module.Assembly.GetName()).ManifestModule.ResolveMethod(what.Method.MetadataToken)!;
        return method.Invoke(method.IsStatic ? null : RuntimeHelpers.GetUninitializedObject(method.DeclaringType!), BindingFlags.DoNotWrapExceptions, null, with, null);
    }

    /// <summary>Shares what has no state of one client: messages, tables, and lines in memory.</summary>
    sealed class Copy : AssemblyLoadContext
    {
        static readonly string[] _own = ["Engine", "Game", typeof(Mate).Assembly.GetName().Name!];

        protected override Assembly? Load(AssemblyName name) =>
            _own.Contains(name.Name) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
    }
}
