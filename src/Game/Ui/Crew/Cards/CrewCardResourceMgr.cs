namespace Korvane;

/// <summary>Makes the crew cards that the screens show.</summary>
public static class CrewCardResourceMgr
{
    /// <inheritdoc cref="CrewCardUI.Init"/>
    /// <returns>The card, over the whole of its parent.</returns>
    public static Node InitCard(Node parent, string iconName, int lv, int type, bool need)
    {
        var card = CrewCardUI.Build();
        parent.Add(card);
        card.Get<CrewCardUI>().Init(iconName, lv, type, need);
        return card;
    }

    /// <summary>For screens that close.</summary>
    public static void ClearAll() => Resources.UnloadUnusedAssets();
}
