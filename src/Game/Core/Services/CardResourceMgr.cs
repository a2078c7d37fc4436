namespace Korvane;

/// <summary>The rewards that the chest view turns over next. Who asks for a chest empties it first.</summary>
public sealed class CardResourceMgr : Component, ISingle<CardResourceMgr>
{
    public static CardResourceMgr? Ins => ISingle<CardResourceMgr>.Ins;

    public List<MyCard> Cards { get; } = [];

    public void ClearCards() => Cards.Clear();
}
