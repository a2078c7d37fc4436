using Msg;

namespace Korvane;

/// <summary>The captains, hired or not, and the chosen one in person. Here they are hired and promoted.</summary>
public sealed partial class CaptainsSceneMgr : Component, IDraws, ISingle<CaptainsSceneMgr>
{
    /// <summary>Steps of the guides for hiring a captain and for promoting one.</summary>
    const int TouchToHire = 502, ChooseToHire = 503, TouchHire = 504, TouchToPromote = 602, ChooseToPromote = 603, TouchPromote = 604;

    const string Tavern = "TavernSound";

    public static CaptainsSceneMgr? Ins => ISingle<CaptainsSceneMgr>.Ins;

    public required CardGrid Cards { get; init; }
    public required Node SelectIcon { get; init; }
    public required CaptainInfoUI InfoUI { get; init; }

    /// <summary>In the order in which they are shown.</summary>
    public List<CaptainItemUI> Items { get; } = [];

    public CaptainItemUI? CurSelectedItem { get; private set; }

    /// <summary>First those whom the player has, then those who come first.</summary>
    public static IReadOnlyList<MyCaptain> Captains =>
        [.. GameData.AllCaptains.Values.OrderByDescending(captain => captain.Owned).ThenBy(captain => captain.Row().UnlockArena).ThenBy(captain => captain.CfgId)];

    static MenuMgr Menu => MenuMgr.Ins!;

    CaptainStand? Stand => Get<ScreenFrame>().Stage?.Find<CaptainStand>();

    public void Draw()
    {
        foreach (var item in Items) item.ChangeState();
        if (CurSelectedItem is not { } chosen) return;
        InfoUI.Show(chosen);
        Stand?.Show(chosen.Captain.CfgId, chosen.IsLocked);
    }

    public void OnClickItem(CaptainItemUI cell)
    {
        if (cell == CurSelectedItem) return;
        ChangeSelectItem(cell);
        Stand?.Speak();
    }

    /// <summary>The player taps the captain on the podium.</summary>
    public void TouchCaptain() => Stand?.Speak();

    /// <summary>Hires the chosen captain, or promotes him.</summary>
    public void ToLvUp()
    {
        if (CurSelectedItem is not { Captain: var captain }) return;
        SoundMgr.Play("ButtonOn");
        if (captain.NextPrice() is { } price && Menu.CheckGoldEnough(price.Gold)) Run(captain.Owned ? IUpgradeCaptain(captain) : IHire(captain));
    }

    public void BackMain() => Menu.Close(this);

    protected override void OnCreated()
    {
        foreach (var captain in Captains)
        {
            var cell = Cell();
            Cards.Node.Add(cell);
            Items.Add(cell.Get<CaptainItemUI>());
            Items[^1].Init(captain);
        }
    }

    protected override void OnShown()
    {
        if (!SoundMgr.IsPlaying(Tavern)) SoundMgr.Play(Tavern);
    }

    protected override void OnHidden() => SoundMgr.Stop(Tavern);

    protected override void OnStarted()
    {
        int guided = (Guide4MainMgr.At(TouchToHire) ?? Guide4MainMgr.At(TouchToPromote)) is { } guide ? Items.FindIndex(item => item.Captain.CfgId == guide.CaptainId) : -1;
        // The guided player is to choose his captain himself.
        if (CurSelectedItem == null && Items.ElementAtOrDefault(guided == 0 ? 1 : 0) is { } first) ChangeSelectItem(first);
        Cards.Come(guided);
    }

    void ChangeSelectItem(CaptainItemUI cell)
    {
        CurSelectedItem = cell;
        cell.Node.Get("Press").Add(SelectIcon);
        SelectIcon.ToBack();
        SelectIcon.Active = true;
        InfoUI.Open(cell);
        Draw();
        (Guide4MainMgr.At(ChooseToHire) ?? Guide4MainMgr.At(ChooseToPromote))?.NextStep(InfoUI.Btn.Node, 1);
    }

    async Routine IHire(MyCaptain captain)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.HireCaptain(captain.CfgId));
        if (!IsDone(rlt == HireCaptainA.Types.Rlt.Success, rlt == HireCaptainA.Types.Rlt.ErrNotEnoughPice, "BuyCaptain")) return;
        Guide4MainMgr.At(TouchHire)?.SendOverToServer();
        Stand?.Speak();
    }

    async Routine IUpgradeCaptain(MyCaptain captain)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.UpgradeCaptain(captain.CfgId));
        if (!IsDone(rlt == UpgradeCaptainA.Types.Rlt.Success, rlt == UpgradeCaptainA.Types.Rlt.ErrNotEnoughPice, "CaptainLvUp")) return;
        Guide4MainMgr.At(TouchPromote)?.SendOverToServer();
        PlayLvupAnim(captain);
    }

    /// <summary>The answer has changed his record already. Refused, he stays as he is, and the player hears why.</summary>
    static bool IsDone(bool isSuccess, bool isShortOfPieces, string sound)
    {
        if (isSuccess) SoundMgr.Play(sound);
        else Menu.ShowTips(isShortOfPieces ? "[[pieces_not_enough]]" : "[[refused]]");
        return isSuccess;
    }

    static void PlayLvupAnim(MyCaptain captain)
    {
        Menu.Bubble.Hide();
        Menu.Show<CaptainLvUpMgr>().Init(captain.CfgId, captain.Lv);
    }
}
