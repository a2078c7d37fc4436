namespace Korvane;

/// <summary>Letters from the harbour and from friends, with the gifts in them.</summary>
public sealed partial class MailSceneMgr : BaseDialog, ISingle<MailSceneMgr>, IDraws
{
    const int Friends = 1;
    const long All = -1;

    /// <summary>Not seen before this visit, by kind.</summary>
    readonly HashSet<long>[] _new = [[], []];

    /// <summary>Letters keep their places while one reads, until a new one comes.</summary>
    List<long> _order = [];

    public static MailSceneMgr? Ins => ISingle<MailSceneMgr>.Ins;

    /// <summary>Harbour or friends, each with a dot while something waits there.</summary>
    public required Choice Tabs { get; init; }
    public required IReadOnlyList<Node> Dots { get; init; }

    public required ListView ListView { get; init; }
    public required Node NoMailText { get; init; }
    public required Node ChooseMailText { get; init; }
    public required MailContentUI ContentUI { get; init; }
    public required Button ReceiveAllBtn { get; init; }

    /// <summary>Of the open tab.</summary>
    public IReadOnlyList<Letter> Letters { get; private set; } = [];

    /// <summary>The open letter, or -1.</summary>
    public long CurId { get; private set; } = -1;

    bool IsFriends => Tabs.Open == Friends;

    IEnumerable<Letter> Box => IsFriends ? GameData.FriendMails.Values : GameData.Mails.Values;

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    public void Draw()
    {
        Look();
        if (Box.Any(letter => !_order.Contains(letter.Id))) Sort();
        Letters = [.. Box.OrderBy(letter => _order.IndexOf(letter.Id))];
        ListView.Show(Letters.Count);
        var open = Letters.FirstOrDefault(letter => letter.Id == CurId);
        if (open == null) CurId = -1;
        ContentUI.Show(open);
        (NoMailText.Active, ChooseMailText.Active) = (Letters.Count == 0, Letters.Count > 0 && open == null);
        bool canTake = Letters.Any(letter => letter.HasGifts);
        ReceiveAllBtn.Get<ButtonTouch>().SetInteractable(canTake);
        ReceiveAllBtn.Get<Image>().Sprite = canTake ? "Skin/ButtonConfirm" : "Skin/ButtonDisabled";
        Dots[0].Active = GameData.Mails.Values.Any(mail => !mail.IsLooked);
        Dots[1].Active = GameData.FriendMails.Values.Any(mail => !mail.IsLooked);
    }

    /// <summary>What one hasn't seen or read yet comes first, then what still has gifts, then the latest.</summary>
    void Sort() => _order =
    [
        .. Box.OrderByDescending(IsNew).ThenBy(letter => letter.IsRead).ThenByDescending(letter => letter.IsRead && letter.HasGifts)
            .ThenByDescending(letter => letter.SendAt).ThenByDescending(letter => letter.Id).Select(letter => letter.Id),
    ];

    internal bool IsNew(Letter letter) => _new[Tabs.Open].Contains(letter.Id);

    /// <summary>What the open tab shows counts as seen from now on, and as new for the rest of this visit.</summary>
    void Look()
    {
        if (Box.All(letter => letter.IsLooked)) return;
        _new[Tabs.Open].UnionWith(Box.Where(letter => !letter.IsLooked).Select(letter => letter.Id));
        GameData.SaveMailLooked(IsFriends);
    }

    protected override void OnCreated() => Tabs.Changed += page =>
    {
        SoundMgr.Play("ButtonOn");
        Show(page);
    };

    internal void Show(int page)
    {
        (Tabs.Open, CurId, _order) = (page, -1, []);
        Draw();
        ListView.Refill();
    }

    /// <summary>Opens a letter; what is read for the first time, the server hears.</summary>
    internal void OnClickItem(long id)
    {
        SoundMgr.Play("ButtonOn");
        if (Letters.First(letter => letter.Id == id).IsRead) Open(id);
        else Run(Read(id));
    }

    internal void Open(long id)
    {
        CurId = id;
        _new[Tabs.Open].Remove(id);
        GameData.HasChanged();
    }

    async Routine Read(long id)
    {
        if (await Menu.Busy(IsFriends ? Client.ReadFriendMail(id) : Client.ReadMail(id))) Open(id);
        else Menu.ShowPromptDialog("[[read_mail_err]]", 1);
    }

    internal void Receive()
    {
        if (Letters.FirstOrDefault(letter => letter.Id == CurId) is not { HasGifts: true } letter) return;
        SoundMgr.Play("ButtonOn");
        Menu.Play(Receive(letter));
    }

    async Routine Receive(Letter letter)
    {
        bool isSwap = letter.IsSwap;
        var cards = ContentUI.Cards.Where(card => card.Node.IsShown).ToArray();
        if (!await Menu.Busy(IsFriends ? Client.ReceveiFriendMailReward(letter.Id) : Client.ReceveiMailReward(letter.Id)))
        {
            Menu.ShowTips("[[taken_already]]");
            await Menu.Busy(Renew());
            return;
        }
        if (isSwap) Menu.ShowTips("[[send_gold_tips]]");
        foreach (var card in cards)
            if (card.Exists()) card.Fly();
    }

    /// <summary>What the server sees otherwise than this list is fetched anew: then the purse is right too.</summary>
    async Routine Renew()
    {
        if (IsFriends) await Client.FriendMailRecords();
        else await Client.MailRecords();
        await Client.GetPlayerInfo();
    }

    internal void Delete()
    {
        SoundMgr.Play("ButtonOff");
        if (CurId != -1) Menu.Play(Delete(CurId));
    }

    /// <summary>A friend's letter leaves the box by being taken.</summary>
    async Routine Delete(long id)
    {
        if (IsFriends) await Menu.Busy(Client.ReceveiFriendMailReward(id));
        else await Menu.Busy(Client.DeleteEmail(id));
    }

    internal void ReceiveAll()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(TakeAll());
    }

    async Routine TakeAll()
    {
        bool isSwap = IsFriends && Letters.Any(letter => letter is { HasGifts: true, IsSwap: true });
        if (!await Menu.Busy(IsFriends ? Client.ReceveiFriendMailReward(All) : Client.ReceveiMailReward(All)))
        {
            Menu.ShowTips("[[refused]]");
            await Menu.Busy(Renew());
        }
        else Menu.ShowTips(isSwap ? "[[send_gold_tips]]" : "[[receive_success]]");
    }
}
