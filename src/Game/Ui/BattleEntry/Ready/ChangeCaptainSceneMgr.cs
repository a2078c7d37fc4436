namespace Korvane;

/// <summary>The captains who could take the chosen ship out, and what each of them can do.</summary>
public sealed class ChangeCaptainSceneMgr : Component
{
    /// <summary>A cell of the grid. Pressed, it calls <see cref="OnClickItem"/>.</summary>
    public required Func<Node> Item { get; init; }

    public required Node Panel { get; init; }
    public required Node SelectIcon { get; init; }
    public required LanguageLabel CaptainName { get; init; }
    public required Image CaptainIcon { get; init; }
    public required Image SkillIcon { get; init; }
    public required LanguageLabel SkillName { get; init; }
    public required LanguageLabel SkillDes { get; init; }

    public List<CaptainItemUI> Items { get; } = [];
    public CaptainItemUI? CurSelectedItem { get; private set; }

    static BattleReadySceneMgr Ready => BattleReadySceneMgr.Ins!;

    public void OnClickItem(CaptainItemUI cell)
    {
        if (cell == CurSelectedItem) return;
        ChangeSelectItem(cell);
        SoundMgr.Play(SoundMgr.CaptainSound(cell.Captain.CfgId));
    }

    /// <summary>Puts him on board.</summary>
    public void Hire()
    {
        if (CurSelectedItem is not { Captain.CfgId: var id } || Ready.IsUIAnimationing) return;
        SoundMgr.Play("ButtonOn");
        if (Ready.Fleet.Pool.Count > 0) Ready.ExchangeCaptain(id);
        else if (Ready.FromTraining) Take(id);
        else Run(Save(id));
    }

    protected override void OnStarted()
    {
        var fleet = Ready.Fleet;
        foreach (var captain in fleet.Captains.Values.Where(captain => fleet.Pool.Count > 0 ? fleet.Pool.ContainsKey(captain.CfgId) : captain.Owned))
        {
            var cell = Item();
            Panel.Add(cell);
            var item = cell.Get<CaptainItemUI>();
            item.Init(captain);
            Items.Add(item);
        }
        if (Items.Count > 0) ChangeSelectItem(Items[0]);
    }

    void ChangeSelectItem(CaptainItemUI cell)
    {
        CurSelectedItem = cell;
        cell.Node.Add(SelectIcon);
        SelectIcon.ToBack();
        SelectIcon.Active = true;
        int id = cell.Captain.CfgId, lv = cell.Captain.Lv;
        CaptainName.Value = $"[[captain{id}]]";
        CaptainIcon.Sprite = ShipResources.GetCaptainCardSprById(id);
        SkillIcon.Sprite = ShipResources.GetCaptainSkillSprById(id);
        SkillName.Value = $"[[captain_skill_name{id}]]";
        SkillDes.Value = $"[[captain_skill_des{id}]]";
        SkillDes.UpdateParams(Figure(cell.Rd.Sp1), Figure(cell.Rd.Sp2), Figure(cell.Rd.Sp3));

        string Figure(IReadOnlyList<float> strengths) => LanguagesTool.Number(strengths.ElementAtOrDefault(lv));
    }

    void Take(int id)
    {
        Ready.CurSelectedItem!.Ship.CaptainId = id;
        MenuMgr.Ins!.SetCaptain(id);
        Ready.BackFromChangeCaptain(isChange: true);
    }

    /// <summary>If the server refuses, the old one stays on board.</summary>
    async Routine Save(int id)
    {
        if (await MenuMgr.Ins!.Busy(MainClient.Ins!.ChangeCaptain4Ship(Ready.CurSelectedItem!.Ship.CfgId, id))) Take(id);
    }
}
