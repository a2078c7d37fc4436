namespace Korvane;

/// <summary>Which of the player's crews goes on board.</summary>
public sealed partial class BattleReadySceneMgr
{
    const float FormsFade = 0.15f;

    Job? _formsFade;

    /// <summary>All that is about crews; they come with a level.</summary>
    public required Node CrewArea { get; init; }

    public required Group FormsPanel { get; init; }
    public required ListView BtnsList { get; init; }
    public required LanguageLabel FormName { get; init; }

    /// <summary>Points at the list when it is shut, and down when it is open.</summary>
    public required Image FormsArrow { get; init; }

    /// <summary>The best of those on duty look over the button until the list covers them.</summary>
    public required Node Company { get; init; }

    public required Image[] Faces { get; init; }

    public bool IsShowForms { get; private set; }

    /// <summary>The crew of a ship, from 0. What the server knows counts, not the copy.</summary>
    public static int FormOf(MyShip ship) => GameData.AllShips[ship.CfgId].CrewForm;

    public void ShowForms()
    {
        if (_formsFade is { IsRunning: true } || IsUIAnimationing) return;
        SoundMgr.Play("ButtonOn");
        _formsFade = Play(FadeForms(!IsShowForms));
    }

    public void FormBtnOnclick(int index)
    {
        if (index == FormOf(CurSelectedItem!.Ship)) ShowForms();
        else Run(ISetForm(index));
    }

    void InitFormBtnsName()
    {
        CrewArea.Active = GameData.MyPlayerInfo!.Lv >= Config.unlock_sys.Row.Crew;
        BtnsList.Count = GameData.CrewFormList.Count;
        BtnsList.Refill();
    }

    void SetForm(int index)
    {
        BtnsList.Redraw();
        CrewBtnItemUI.Name(FormName, index);
        var onDuty = GameData.GetCrewForm(index).Where(id => id > 0).Select(Sailors.Of).OrderByDescending(sailor => sailor.Level).Take(Faces.Length).ToList();
        foreach (var (i, face) in Faces.Index())
        {
            face.Node.Active = i < onDuty.Count;
            if (face.Node.Active) face.Sprite = "CrewCards/" + onDuty[i].IconName;
        }
    }

    void ForceHideForms()
    {
        _formsFade?.Stop();
        SetFormsShown(false);
        (FormsPanel.Alpha, FormsPanel.Node.Active) = (0, false);
    }

    void SetFormsShown(bool isShown)
    {
        IsShowForms = isShown;
        Company.Active = !isShown;
        FormsArrow.Sprite = isShown ? "Icon/arrow-down" : "Icon/arrow-up";
    }

    async Routine FadeForms(bool isShown)
    {
        SetFormsShown(isShown);
        FormsPanel.Node.Active = true;
        if (isShown) BtnsList.Refill(FormOf(CurSelectedItem!.Ship));
        await FormsPanel.FadeTo(isShown ? 1 : 0, FormsFade);
        FormsPanel.Node.Active = isShown;
    }

    async Routine ISetForm(int index)
    {
        SoundMgr.Play("ButtonOn");
        if (!await Menu.Busy(Client.ChangeCrewForm4Ship(CurSelectedItem!.Ship.CfgId, index + 1))) return;
        SetForm(index);
        ShowForms();
    }
}
