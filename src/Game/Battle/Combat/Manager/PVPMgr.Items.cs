namespace Korvane;

/// <summary>What floats on the water to be picked up.</summary>
public partial class PVPMgr
{
    /// <summary>By the server's ids.</summary>
    public OrderedDictionary<long, Node> Items { get; } = [];

    void HearItems(MsgHandlers server)
    {
        server.On<Msg.ItemSync>(this, OnMsgItemSync);
        server.On<Msg.PickupItem>(this, OnMsgPickupItem);
    }

    /// <summary>The list is always whole.</summary>
    void OnMsgItemSync(Msg.ItemSync news)
    {
        foreach (var (id, item) in Items.Where(item => news.Items.All(listed => listed.ItemID != item.Key)).ToArray())
        {
            item.Destroy();
            Items.Remove(id);
        }
        foreach (var listed in news.Items)
        {
            if (Items.ContainsKey(listed.ItemID)) continue;
            var item = BattleResources.Ins.ItemIns(listed.Type);
            item.Get<Item>().Init(listed.X, listed.Z);
            Items.Add(listed.ItemID, item);
        }
    }

    void OnMsgPickupItem(Msg.PickupItem news)
    {
        if (!Ships.TryGetValue(news.PlayerId, out var ship)) return;
        if (Items.Remove(news.ItemID, out var item)) item.Get<Item>().BeCatche(ship);
        if (news.Type != BattleItems.Gems) ship.PickItem(news.Type);
        else if (ship == MyShipControl) BattleUI.Ins?.ShowTip(news.Param < 1 ? "[[today_max_num]]" : $"[[diamond]]+{news.Param}");
    }
}
