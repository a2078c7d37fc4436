using Msg;

namespace Korvane;

/// <summary>
/// The crews on duty: who serves where in each formation. What it shows is the formation that the session holds, and who changes it
/// asks the server; so nothing here has to be put right after a refusal.
/// </summary>
public sealed partial class CrewCardsPanelUI : Component, ISingle<CrewCardsPanelUI>
{
    const float FormsFade = 0.15f;

    Job? _formsFade;

    public static CrewCardsPanelUI? Ins => ISingle<CrewCardsPanelUI>.Ins;

    /// <summary>The 30 places, in order.</summary>
    public required IReadOnlyList<CrewCardBtnUI> Cards { get; init; }

    /// <summary>Where they stand, and what takes its room while somebody is to be replaced.</summary>
    public required Node CardsPanel { get; init; }
    public required CrewCardCompareUI ComparePanel { get; init; }

    public required Node SelectedIcon { get; init; }
    public required LanguageLabel FormName { get; init; }
    public required LanguageLabel LvText { get; init; }
    public required Image FormBtnArrow { get; init; }
    public required Group FormsPanel { get; init; }
    public required ListView BtnsList { get; init; }
    public required TextField RenameField { get; init; }
    public required Node RenamePanel { get; init; }

    public required CrewRightAttrUI RightAttrPanel { get; init; }
    public required CrewRightCardsUI RightCardsPanel { get; init; }
    public required CrewRightCardDetailUI RightCardDetailPanel { get; init; }

    /// <summary>The formation that is shown, from 0.</summary>
    public int CurFormIndex { get; private set; }

    /// <summary>Who serves in it, by place; 0 for nobody.</summary>
    public int[] FormCrewIds => GameData.GetCrewForm(CurFormIndex);

    /// <summary>The chosen place.</summary>
    public CrewCardBtnUI? CurCrewCard { get; private set; }

    /// <summary>The place that was last offered for gems.</summary>
    public CrewCardBtnUI? QuickOpenCrewPos { get; private set; }

    /// <summary>The list of formations is open.</summary>
    public bool IsShow { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        if (GameData.MyPlayerInfo is not { } me) return;
        int[] crew = FormCrewIds;
        for (int i = 0; i < Cards.Count; i++) Cards[i].Show(crew[i], CrewPlace.StateOf(i, crew[i], me.CrewOpenState));
        CrewBtnItemUI.Name(FormName, CurFormIndex);
        LvText.UpdateParams($"{crew.Where(id => id != 0).Sum(id => Sailors.Of(id).Level)}");
        BtnsList.Show(GameData.CrewFormList.Count);
        // A card that was dismissed meanwhile leaves its place free.
        if (RightCardDetailPanel.Node.Active && CurCrewCard is { CrewId: 0 }) SelectCard(CurCrewCard, withSound: false);
        // Who has come on duty makes way for the next.
        if (RightCardsPanel is { Node.Active: true, IsChange: false } && CurCrewCard is { CrewId: > 0 } taken)
            SelectCard(ChekNext(taken.Type, nextType: true) is >= 0 and var next ? Cards[next] : null, withSound: false);
        foreach (var side in Sides.Where(side => side.Node.Active)) side.Draw();
    }

    public void SetForm(int index)
    {
        CurFormIndex = index;
        SelectCard(null, withSound: false);
        Draw();
    }

    public void SelectCard(CrewCardBtnUI? card, bool withSound)
    {
        if (withSound)
        {
            if (IsShow) return;
            SoundMgr.Play("ButtonOn");
        }
        if (card is { State: CrewPlaceState.Next or CrewPlaceState.ForGems })
        {
            QuickOpenCrewPos = card;
            Menu.Show<QuickOpenCrewDialogMgr>().Init(card);
            return;
        }
        CurCrewCard = card;
        SelectedIcon.Active = card != null;
        card?.Node.Parent!.Add(SelectedIcon);
        if (card == null) ShowAttrPanel();
        else if (card.CrewId != 0) ShowCardDetailPanel();
        else ShowCardsPanel(card.Type, isChange: false);
    }

    public void ShowAttrPanel() => ShowSide(RightAttrPanel);

    /// <summary>Who could come on duty.</summary>
    /// <param name="type">The row, from 1; 0 for all.</param>
    /// <param name="isChange">In the place of the chosen one.</param>
    public void ShowCardsPanel(int type, bool isChange)
    {
        RightCardsPanel.Init(type, isChange ? CurCrewCard!.CrewId : 0);
        ShowSide(RightCardsPanel);
        GuideToCard();
    }

    public void ShowCardDetailPanel() => ShowSide(RightCardDetailPanel);

    public void ShowChangeCardsPanel() => ShowCardsPanel(CurCrewCard!.Type, isChange: true);

    public void HideChangeCardsPanel() => SelectCard(null, withSound: false);

    /// <summary>The first free place of a row, or, if it may be another one, of any; -1 if there is none.</summary>
    public int ChekNext(int type, bool nextType)
    {
        var (open, crew) = (GameData.MyPlayerInfo!.CrewOpenState, FormCrewIds);
        var free = Enumerable.Range(0, CrewPlace.Count).Where(place => CrewPlace.StateOf(place, crew[place], open) == CrewPlaceState.Free).ToList();
        int same = free.FindIndex(place => CrewPlace.RowOf(place) == type - 1);
        return same >= 0 ? free[same] : nextType && free.Count > 0 ? free[0] : -1;
    }

    /// <summary>Puts somebody into the chosen place, or into the first free one where he can serve.</summary>
    public void EquipCrewB(int id)
    {
        int place = CurCrewCard is { } card ? card.Index : ChekNext(Sailors.Of(id).Color, nextType: false) + 1;
        if (place == 0) Menu.ShowTips("[[crew_no_place]]");
        else Run(IEquip(place, id));
    }

    /// <summary>Puts somebody into the place of the chosen one.</summary>
    public void ChangeCurCrewB(int id)
    {
        if (CurCrewCard is { CrewId: > 0 } card) Run(IChange(card, id));
    }

    public void RemoveCurCrewB()
    {
        if (CurCrewCard is { CrewId: > 0 } card) Run(IChange(card, 0));
    }

    public void ClearCurFormB() => Run(IClear());

    public void ShowForms()
    {
        if (_formsFade is { IsRunning: true }) return;
        SoundMgr.Play("ButtonOn");
        _formsFade = Play(FadeForms(!IsShow));
    }

    public void FormBtnOnclick(int index)
    {
        if (index != CurFormIndex) SetForm(index);
        ShowForms();
    }

    public void ShowRename()
    {
        SoundMgr.Play("ButtonOn");
        RenamePanel.Active = true;
        RenameField.Content = GameData.CrewFormList.ElementAtOrDefault(CurFormIndex)?.Name ?? "";
        RenameField.Focus();
    }

    /// <summary>The player has typed the name.</summary>
    public void Rename()
    {
        if (!RenamePanel.Active) return;
        SoundMgr.Play("ButtonOn");
        RenameField.Blur();
        RenamePanel.Active = false;
        string name = RenameField.Content.Trim();
        if (name == "") Menu.ShowPromptDialog("[[name_empty_prompt]]", 1);
        else Run(IRename(CurFormIndex + 1, name));
    }

    protected override void OnCreated() => CurFormIndex = GameData.AllShips.GetValueOrDefault(GameData.MyPlayerInfo!.NowShip)?.CrewForm ?? 0;

    protected override void OnShown()
    {
        _formsFade?.Stop();
        SetFormsShown(false);
        (FormsPanel.Alpha, FormsPanel.Node.Active, RenamePanel.Active) = (0, false, false);
        Draw();
        SelectCard(null, withSound: false);
        if (GameData.IsGuide) Run(Guide());
    }

    IReadOnlyList<CrewSide> Sides => [RightAttrPanel, RightCardsPanel, RightCardDetailPanel];

    void ShowSide(CrewSide shown)
    {
        foreach (var side in Sides) side.Node.Active = side == shown;
        ComparePanel.Node.Active = shown == RightCardsPanel && RightCardsPanel.IsChange;
        CardsPanel.Active = !ComparePanel.Node.Active;
        shown.Draw();
    }

    async Routine IEquip(int place, int id)
    {
        if (!await Ask(place, 0, id, "EquipCrew")) return;
        if (!GameData.IsGuide) Input.AllowRepeat();     // one tap for each place of a row
        Draw();
        GuidePlaced();
    }

    async Routine IChange(CrewCardBtnUI card, int id)
    {
        if (!await Ask(card.Index, card.CrewId, id, id == 0 ? "RemoveCrew" : "EquipCrew")) return;
        Draw();
        // Who left makes room for another; who was replaced is done with.
        SelectCard(id == 0 ? card : null, withSound: false);
    }

    async Routine IClear()
    {
        if (await Ask(0, 0, 0, "RemoveCrew")) SelectCard(null, withSound: false);
    }

    async Routine<bool> Ask(int place, int before, int after, string sound)
    {
        bool ok = await Menu.Busy(MainClient.Ins!.ChangeCrewForm(CurFormIndex + 1, place, before, after));
        if (ok) SoundMgr.Play(sound);
        else Menu.ShowTips("[[refused]]");
        return ok;
    }

    async Routine IRename(int form, string name)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.ChangeCrewFormName(form, name));
        if (rlt == ChangeCrewFormNameA.Types.Rlt.ErrSensitive) Menu.ShowPromptDialog("[[name_sensitive_prompt]]", 1);
        else if (rlt != ChangeCrewFormNameA.Types.Rlt.Success) Menu.ShowTips("[[refused]]");
    }

    void SetFormsShown(bool isShown)
    {
        IsShow = isShown;
        FormBtnArrow.Sprite = isShown ? "Icon/arrow-up" : "Icon/arrow-down";
    }

    async Routine FadeForms(bool isShown)
    {
        SetFormsShown(isShown);
        FormsPanel.Node.Active = true;
        if (isShown) BtnsList.Refill(CurFormIndex);
        await FormsPanel.FadeTo(isShown ? 1 : 0, FormsFade);
        FormsPanel.Node.Active = isShown;
    }
}
