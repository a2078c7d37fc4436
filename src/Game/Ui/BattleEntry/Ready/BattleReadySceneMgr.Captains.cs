namespace Korvane;

/// <summary>Another captain for the chosen ship: the captains come where the fleet was.</summary>
public sealed partial class BattleReadySceneMgr
{
    const float FadeOut = 0.12f, FadeIn = 0.45f;

    /// <summary>The fleet, the ship's attributes and the large button.</summary>
    public required Group ShipView { get; init; }

    public required Group CaptainView { get; init; }

    public required LanguageLabel CaptainName { get; init; }

    public bool IsChoosingChaptain { get; private set; }

    public void ChangeCaptain()
    {
        if (IsUIAnimationing) return;
        if (IsChoosingChaptain)
        {
            ChangeCaptainBack();
            return;
        }
        SoundMgr.Play("ButtonOn");
        IsChoosingChaptain = true;
        Menu.CapainCanTouch = false;
        ForceHideForms();
        Play(Swap(ShipView, CaptainView));
    }

    public void ChangeCaptainBack()
    {
        if (IsUIAnimationing) return;
        SoundMgr.Play("ButtonOff");
        BackFromChangeCaptain(isChange: false);
    }

    /// <param name="isChange">The chosen ship has a new captain.</param>
    public void BackFromChangeCaptain(bool isChange)
    {
        if (isChange) ShowCaptain(CurSelectedItem!);
        IsChoosingChaptain = false;
        Play(Swap(CaptainView, ShipView));
    }

    /// <summary>Gives the chosen ship a captain of the pool. Who had him gets hers.</summary>
    public void ExchangeCaptain(int id)
    {
        var chosen = CurSelectedItem!;
        int old = chosen.Ship.CaptainId;
        foreach (var item in Items.Where(item => item.Ship.CaptainId == id).ToList()) Assign(item, old);
        Assign(chosen, id);
        Menu.SetCaptain(id);
        BackFromChangeCaptain(isChange: true);
    }

    void Assign(BattleShipItemUI item, int captain)
    {
        item.Ship.CaptainId = captain;
        ShowCaptain(item);
    }

    void ShowCaptain(BattleShipItemUI item)
    {
        item.SetCaptain(Fleet.Captains.GetValueOrDefault(item.Ship.CaptainId));
        if (item == CurSelectedItem) ShowCaptainName();
    }

    void ShowCaptainName() => CaptainName.Value = CurSelectedItem is { Ship.CaptainId: > 0 and var id } ? $"[[captain{id}]]" : "";

    async Routine Swap(Group leaving, Group coming)
    {
        IsUIAnimationing = true;
        await leaving.FadeTo(0, FadeOut);
        (leaving.Node.Active, coming.Node.Active, coming.Alpha) = (false, true, 0);
        await coming.FadeTo(1, FadeIn);
        IsUIAnimationing = false;
        Menu.CapainCanTouch = !IsChoosingChaptain;
    }
}
