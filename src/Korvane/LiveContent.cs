using System.Diagnostics;

namespace Korvane;

/// <summary>Under <c>--watch</c> texts and tables that are saved reach the running stage too, checked and packed as a build does it.</summary>
sealed class LiveContent : IDisposable
{
    static readonly string _home = Path.GetFullPath(Path.Combine(Pack.Folder, "..", ".."));
    static readonly string _content = Path.Combine(_home, "content"), _packer = Path.Combine(_home, "src", "Content", "bin", "Debug", "net10.0", "Content.dll");

    readonly FileSystemWatcher _files = new(_content) { IncludeSubdirectories = true, Filters = { "*.tsv", "*.json" } };
    DateTime _packedAt;

    public LiveContent()
    {
        _files.Changed += (_, file) => Take(file.FullPath);
        _files.Renamed += (_, file) => Take(file.FullPath);
        _files.EnableRaisingEvents = true;
    }

    public void Dispose() => _files.Dispose();

    /// <summary>What is wrong, the packer says with file and line; then all stays as it was.</summary>
    void Take(string saved)
    {
        if (File.GetLastWriteTimeUtc(saved) <= _packedAt) return;        // one saving is told several times
        _packedAt = DateTime.UtcNow;
        var packed = Directory.CreateTempSubdirectory();
        using (var packing = Process.Start(new ProcessStartInfo("dotnet", [_packer, _content, packed.FullName]) { Environment = { ["TABLE_KEY"] = CfgMgr.Key } })!)
        {
            packing.WaitForExit();
            if (packing.ExitCode == 0)
            {
                foreach (var table in packed.EnumerateFiles("*", SearchOption.AllDirectories).Where(file => CfgMgr.ContainsTable(file.Name)))
                    CfgMgr.SaveTable(table.Name, File.ReadAllBytes(table.FullName));
                Reload.UpdateApplication(null);
            }
        }
        packed.Delete(recursive: true);
    }
}
