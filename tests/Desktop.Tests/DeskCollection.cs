namespace Desktop.Tests;

/// <summary>All that draws shares the one window, one test after the other.</summary>
[CollectionDefinition("Desk")]
public class DeskCollection : ICollectionFixture<Desk>;
