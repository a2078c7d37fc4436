namespace Korvane;

/// <summary>How a connection reaches its other end. What happens there goes into the connection's event list.</summary>
interface IWire
{
    bool IsOpen { get; }
    int Percent { get; }
    void Send(byte[] body);
    void Close();
}
