namespace Korvane;

/// <summary>One player in the lists after a battle: who he was, and what one may want to do about him.</summary>
public abstract class RecordRow : Component
{
    const float Way = 319, Seconds = 0.25f;

    public required Text Name { get; init; }
    public required Image DanImg { get; init; }
    public required Image ShipIcon { get; init; }
    public required Image CaptainIcon { get; init; }
    public required Image BG { get; init; }
    public required Node MakeFriendBtn { get; init; }

    /// <summary>Reports him; shown when the player has asked for it.</summary>
    public required Node ProsecutionIcon { get; init; }

    public long PlayerId { get; private set; }
    public long RoomId { get; private set; }

    protected bool IsOwn => PlayerId == GameData.MyPlayerInfo!.Id;

    public void ShowPlayer(PVPPlayer player, long roomId, bool mayMakeFriends)
    {
        (PlayerId, RoomId) = (player.Id, roomId);
        Name.Content = player.Name.Plain();
        if (IsOwn) Name.Color = Palette.Confirm.Mix(Palette.Gold, 0.35f).Lighter(0.25f);
        DanImg.Sprite = $"Icon/league-{GameData.GetArenaLvByScore(player.Score)}";
        ShipIcon.Sprite = player.ShipSpr;
        CaptainIcon.Sprite = ShipResources.GetCaptainAvatarById(player.CaptainCfgId);
        MakeFriendBtn.Active = mayMakeFriends && !IsOwn && !GameData.MyFriends.ContainsKey(player.Id);
        ProsecutionIcon.Active = false;
    }

    /// <summary>Comes in from the side.</summary>
    /// <param name="side">-1 from the left, 1 from the right.</param>
    public async Routine Appear(int side, float after)
    {
        float x = Node.AnchoredX;
        Node.AnchoredX = x + side * Way;
        var group = Get<Group>();
        group.Alpha = 0;
        await Wait.All(Node.SlideXTo(x, Seconds).Eased(Ease.Linear).After(after), group.FadeTo(1, Seconds).Eased(Ease.Linear).After(after));
    }

    public void ShowReport()
    {
        if (!IsOwn) ProsecutionIcon.Active = true;
    }

    public void ShowPromptDialog()
    {
        SoundMgr.Play("ButtonOn");
        var panel = Resources.Load<ProsecutionDialog>();
        Page.Add(panel.Node);
        panel.Init(this);
    }

    public void MakeFriend()
    {
        SoundMgr.Play("ButtonOn");
        MakeFriendBtn.Active = false;
        if (MainClient.Ins is { } client) Run(Ask(client));
    }

    Node Page => Node.FindAbove<ResultPage>()!.Node;

    async Routine Ask(MainClient client) => TextTipsMgr.Create(Page, MakeFriendsUIMgr.TipsOf(await client.MakeFriends(PlayerId)));
}
