[assembly: System.Reflection.Metadata.MetadataUpdateHandler(typeof(Korvane.Reload))]

namespace Korvane;

/// <summary>The code has changed while the program runs, as it does under <c>--watch</c> after a file is saved.</summary>
static class Reload
{
    static volatile bool _isDue;

    public static void UpdateApplication(Type[]? _) => _isDue = true;

    /// <summary>True once after each change.</summary>
    public static bool TakeDue()
    {
        bool isDue = _isDue;
        _isDue = false;
        return isDue;
    }
}
