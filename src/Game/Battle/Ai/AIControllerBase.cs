namespace Korvane;

/// <summary>
/// A bot: sails a ship and sends the orders that a player's client would send. Runs on the one client that the server
/// chose. A mode says where its bots want to go and how well they fight.
/// </summary>
public abstract class AIControllerBase : Component;
