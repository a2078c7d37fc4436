namespace Korvane;

/// <summary>What the chosen captain can do, what he could do one level higher, and what that takes.</summary>
public sealed class CaptainInfoUI : Component
{
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel SkillName { get; init; }
    public required LanguageLabel SkillCd { get; init; }
    public required LanguageLabel SkillDes { get; init; }
    public required LanguageLabel SkillUpDes { get; init; }

    /// <summary>In the colour of his quality.</summary>
    public required Image NameBg { get; init; }
    public required Image SkillIcon { get; init; }
    public required Image SkillBg { get; init; }

    /// <summary>On its shield, which is hidden while he is locked. Then the score that opens his league stands there.</summary>
    public required Text Lv { get; init; }
    public required Node Unlock { get; init; }
    public required Text UnlockScore { get; init; }

    public required Text ProgressText { get; init; }
    public required Image Progress { get; init; }

    /// <summary>Hires or promotes him.</summary>
    public required Button Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }
    public required Text CostValue { get; init; }

    /// <summary>In its place at the highest level: pieces are of no more use to him.</summary>
    public required Node Spare { get; init; }
    public required Button SellBtn { get; init; }

    public required SkillFilm Film { get; init; }

    int _captain;

    /// <summary>The player has chosen him. At the first look at somebody new, his skill is shown by itself.</summary>
    public void Open(CaptainItemUI cell)
    {
        _captain = cell.Captain.CfgId;
        Film.Close(atOnce: true);
        if (cell.IsLocked || cell.Captain is { Owned: true } or { IsLoked: true }) return;
        GameData.SaveLooked(2, _captain);
        cell.Captain.IsLoked = true;
        Film.Open(_captain);
    }

    public void Show(CaptainItemUI cell)
    {
        var (captain, row, lv) = (cell.Captain, cell.Rd, cell.Captain.Lv);
        bool isLocked = cell.IsLocked, canLevel = lv < row.Sp1.Count - 1;

        Name.Value = $"[[captain{row.Id}]]";
        NameBg.Sprite = $"Skin/Quality{row.Quality}";
        Lv.Node.Parent!.Active = !isLocked;
        Lv.Content = $"{lv}";
        Unlock.Active = isLocked;
        UnlockScore.Content = LanguagesTool.Number(Config.arena.Of(row.UnlockArena).Score);

        SkillIcon.Sprite = ShipResources.GetCaptainSkillSprById(row.Id);
        SkillBg.Sprite = ShipResources.GetCaptainSkillBgSprByQ(row.Quality);
        SkillName.Value = $"[[captain_skill_name{row.Id}]]";
        SkillCd.UpdateParams(LanguagesTool.Number(row.Cd[lv]));
        SkillDes.Value = $"[[captain_skill_des{row.Id}]]";
        SkillDes.UpdateParams(LanguagesTool.Number(row.Sp1[lv]), LanguagesTool.Number(row.Sp2[lv]), LanguagesTool.Number(row.Sp3[lv]));
        SkillUpDes.Value = canLevel ? $"[[captain_skill_up_des{row.Id}]]" : "[[captain_skill_up_top]]";
        if (canLevel) SkillUpDes.UpdateParams(LanguagesTool.Number(row.Sp1[lv + 1]), LanguagesTool.Number(row.Sp2[lv + 1]), LanguagesTool.Number(row.Sp3[lv + 1]),
            LanguagesTool.Number(row.Sp1[lv + 1] - row.Sp1[lv]), LanguagesTool.Number(row.Sp2[lv + 1] - row.Sp2[lv]), LanguagesTool.Number(row.Sp3[lv + 1] - row.Sp3[lv]),
            LanguagesTool.Number(row.Cd[lv + 1]), LanguagesTool.Number(Math.Abs(row.Cd[lv + 1] - row.Cd[lv])));

        var price = captain.NextPrice();
        bool isEnough = captain.Pices >= price?.Pieces;
        ProgressText.Content = price is { Pieces: var need } ? PieceNeed.Of(captain.Pices, need) : $"{captain.Pices}";
        Progress.Fill = price is { Pieces: > 0 and var all } ? Math.Min(1, captain.Pices / (float)all) : 1;
        Progress.Sprite = isEnough ? "Skin/BarConfirm" : "Skin/BarOwn";

        Btn.Node.Active = canLevel;
        Btn.Enable(isEnough && !isLocked, isLocked ? "[[captain_locked]]" : "[[pieces_not_enough]]");
        BtnText.Value = captain.Owned ? "[[upgrade]]" : "[[recruiting]]";
        CostValue.Content = price is { Gold: var gold } ? LanguagesTool.Number(gold) : "";
        Spare.Active = !canLevel;
        SellBtn.Enable(captain.Pices > 0, "[[pieces_not_enough]]");
    }

    public void ButtonOnClick()
    {
        SoundMgr.Play("ButtonOn");
        if (Film.IsOpen) Film.Close();
        else Film.Open(_captain);
    }

    public void SellParts()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<SellCaptainPartsMgr>().Init(GameData.AllCaptains[_captain]);
    }

    public void ExChangeParts()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<ExchangeCaptainPartsMgr>();
    }
}
