namespace Korvane;

/// <summary>
/// Answers that shall fail. An answer is named as in the protocol ("PlayerInfoA"), on the update server by its question
/// ("check_alive"); "update", "main" and "battle" name the servers themselves, which then turn new clients away.
/// </summary>
public sealed class Faults
{
    /// <summary>Lets the next answers of that name fail.</summary>
    public void Add(string answer, Fault fault, int times = 1) { }
}
