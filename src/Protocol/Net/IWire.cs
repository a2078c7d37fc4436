namespace Korvane;

/// <summary>How a connection reaches its other end. What happens there goes into the connection's event list.</summary>
interface IWire
{
    bool IsOpen { get; }

    /// <summary>How much of the body under way has arrived; null between bodies.</summary>
    int? Percent { get; }

    void Send(byte[] body);
    void Close();
}
