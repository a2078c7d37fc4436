using System.Collections.Concurrent;

namespace Korvane;

/// <summary>Gathers what the log says, from whatever thread, and keeps the newest.</summary>
sealed class DebugLog : IDisposable
{
    public static readonly string[] Types = ["Info", "Warning", "Error", "Fatal"];

    const int Most = 500;

    readonly ConcurrentQueue<LogData> _incoming = [];

    public DebugLog() => Log.Received += Take;

    public List<LogData> Messages { get; } = [];

    /// <summary>How many there were of each type since it was cleared.</summary>
    public int[] Counts { get; } = new int[Types.Length];

    /// <summary>Fatal ones, which are failed checks, raise no alarm.</summary>
    public Color Alarm => Counts[2] > 0 ? Palette.Enemy : Counts[1] > 0 ? Palette.Gold : Color.White;

    /// <summary>Takes over what has come since the last frame; whether there was something.</summary>
    public bool Collect()
    {
        bool isNew = false;
        while (_incoming.TryDequeue(out var message))
        {
            Messages.Add(message);
            Counts[Array.IndexOf(Types, message.Type)]++;
            isNew = true;
        }
        if (Messages.Count > Most) Messages.RemoveRange(0, Messages.Count - Most);
        return isNew;
    }

    public void Clear()
    {
        Messages.Clear();
        Array.Clear(Counts);
    }

    public void Dispose() => Log.Received -= Take;

    void Take(string text, string trace, LogKind kind) => _incoming.Enqueue(new(DateTime.Now.ToString("HH:mm:ss"), kind switch
    {
        LogKind.Error or LogKind.Exception => "Error",
        LogKind.Assert => "Fatal",
        LogKind.Warning => "Warning",
        _ => "Info",
    }, text, trace));
}
