namespace Korvane;

/// <summary>One message as the debug window shows it.</summary>
/// <param name="Type">"Info", "Warning", "Error" or "Fatal".</param>
readonly record struct LogData(string Time, string Type, string Message, string StackTrace);
