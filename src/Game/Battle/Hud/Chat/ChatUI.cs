namespace Korvane;

/// <summary>Eight phrases and eleven faces for everybody in the battle. Both buttons wait together after each.</summary>
public sealed class ChatUI : Component
{
    const int Phrase = 1, Face = 2;

    float _cd, _maxCd;

    public required Node ChatBg { get; init; }
    public required Node Message { get; init; }
    public required Node Emoji { get; init; }
    public required Button MessageBtn { get; init; }
    public required Button EmojiBtn { get; init; }
    public required Image MessageBtnCdMask { get; init; }
    public required Image EmojiBtnCdMask { get; init; }
    public required Image EmojiBtnIcon { get; init; }
    public required Image EmojiCloseIcon { get; init; }

    /// <summary>The eleven faces to choose from.</summary>
    public required IReadOnlyList<(Button Button, Image Icon)> Faces { get; init; }

    public void ShowMessage() => Open(Message);
    public void ShowEmoji() => Open(Emoji);

    public void ChooseMessage(int index) => Choose(Phrase, index);
    public void ChooseEmoji(int index) => Choose(Face, index);

    /// <summary>Who does not want to see faces makes none himself.</summary>
    public void ToggleReceiving()
    {
        SoundMgr.Play("ButtonOn");
        GameData.ReceiveEmoji = !GameData.ReceiveEmoji;
        ShowReceiving();
        if (!GameData.ReceiveEmoji) HideAll(withSound: false);
    }

    public void HideAll(bool withSound)
    {
        if (withSound) SoundMgr.Play("ButtonOff");
        ChatBg.Active = false;
    }

    protected override void OnStarted()
    {
        if (!GameData.IsOnServer || GameData.IsPractice)
        {
            Node.Destroy();
            return;
        }
        _maxCd = Config.other.Row.BattleChatCd;
        ChatBg.Active = false;
        ShowReceiving();
    }

    protected override void OnFrame()
    {
        if (_cd == 0) return;
        _cd = Math.Max(0, _cd - Time.Delta);
        MessageBtnCdMask.Fill = EmojiBtnCdMask.Fill = _cd / _maxCd;
        if (_cd == 0) MessageBtn.Interactable = EmojiBtn.Interactable = true;
    }

    void Open(Node page)
    {
        if (ChatBg.Active && page.Active)
        {
            HideAll(withSound: true);
            return;
        }
        SoundMgr.Play("ButtonOn");
        ChatBg.Active = true;
        (Message.Active, Emoji.Active) = (page == Message, page == Emoji);
    }

    void Choose(int type, int index)
    {
        if (_cd > 0) return;
        SoundMgr.Play("ButtonOn");
        HideAll(withSound: false);
        PVPClient.Ins?.Send(new Msg.SendBattleQuickMsg { Id = GameData.MyPlayerInfo!.Id, Type = type, Index = index });
        _cd = _maxCd;
        MessageBtn.Interactable = EmojiBtn.Interactable = false;
    }

    void ShowReceiving()
    {
        bool isOn = GameData.ReceiveEmoji;
        string? look = isOn ? null : "grey";
        EmojiBtnIcon.Material = EmojiCloseIcon.Material = look;
        foreach (var (button, icon) in Faces) (button.Interactable, icon.Material) = (isOn, look);
    }
}
