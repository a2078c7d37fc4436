using Quest = Config.adventure.Types.Record;

namespace Korvane;

/// <summary>The quests of the island that is looked at: what is to be done, how far it is, and what it brings.</summary>
public sealed partial class AdventureUIMgr : Component
{
    /// <summary>Steps of the guide that shows the first quest: open the chart, take the reward.</summary>
    const int TouchAdventureBtn = 1102, ReceiveAdventure = 1103;

    const float SlideTime = 0.3f, Edge = 40;

    int _island;
    List<Quest> _quests = [];
    QuestStone[] _stones = [];
    bool _isAnimationing;
    float _home;

    /// <summary>With all that slides in and out.</summary>
    public required Node Panel { get; init; }

    public required Node Stones { get; init; }
    public required Image Way { get; init; }
    public required LanguageLabel NameText { get; init; }
    public required LanguageLabel TaskName { get; init; }
    public required LanguageLabel TaskContent { get; init; }
    public required Image Progressbar { get; init; }
    public required Text ProgressText { get; init; }
    public required Node ProgressGroup { get; init; }
    public required Node UnlockIcon { get; init; }
    public required Node RewardBg { get; init; }
    public required Button ReceiveBtn { get; init; }
    public required LanguageLabel ReceiveText { get; init; }
    public required Node CompletedText { get; init; }

    /// <summary>Brings the quests back while they are away.</summary>
    public required Node Arrow { get; init; }

    public required IslandTips Tips { get; init; }

    public bool IsShow { get; private set; }
    public int CurSelectedIndex { get; private set; }

    static AdventureMapMgr Map => AdventureMapMgr.Ins!;

    Quest Selected => _quests[CurSelectedIndex];

    /// <summary>Comes in with the quests of an island.</summary>
    public void Show(int id)
    {
        Init(id);
        Arrow.Active = false;
        Tips.Show(id);
        Play(SlideIn());
    }

    /// <summary>Goes, and the map shows all its islands again.</summary>
    /// <param name="newIsland">Then the next one opens; <paramref name="newWait"/>, once the chest over the map is closed.</param>
    public void Hide(bool newIsland, bool newWait)
    {
        Tips.Hide();
        Play(SlideOut());
        Map.BackSmall(newIsland, newWait);
    }

    public void ArrowBtnOnclick()
    {
        if (_isAnimationing || Map.IsAnimationing) return;
        SoundMgr.Play("ButtonOn");
        if (IsShow) Hide(newIsland: false, newWait: false);
        else Map.ShowUIById(Map.CurTaskIslandId);
    }

    public void ChangTo(bool toNext)
    {
        SoundMgr.Play("ButtonOn");
        ChangeSelected(Math.Clamp(CurSelectedIndex + (toNext ? 1 : -1), 0, _quests.Count - 1));
    }

    public void Draw()
    {
        if (_quests.Count == 0) return;
        int current = GameData.CurAdventure!.Id, now = _quests.FindIndex(quest => quest.Id == current);
        for (int i = 0; i < _stones.Length; i++) _stones[i].Show(i + 1, _quests[i].Id.CompareTo(current), _quests[i].IconColor, i == CurSelectedIndex);
        Way.Fill = _quests.Count < 2 ? 0 : now < 0 ? _quests[0].Id < current ? 1 : 0 : now / (_quests.Count - 1f);
        DrawProgress(Selected, current);
    }

    protected override void OnCreated() => _home = Panel.AnchoredX;

    void Init(int id)
    {
        if (id != _island)
        {
            (_island, _quests) = (id, QuestChain.Of(id));
            foreach (var stone in Stones.Children) stone.Destroy();
            _stones = [.. _quests.Select((_, i) => QuestStone.Build(PlaceOf(i)))];
            foreach (var stone in _stones) Stones.Add(stone.Node);
        }
        NameText.UpdateValue($"[[island_name{id}]]");
        ChangeSelected(Math.Max(0, _quests.FindIndex(quest => quest.Id == GameData.CurAdventure!.Id)));
    }

    void ChangeSelected(int index)
    {
        CurSelectedIndex = index;
        var quest = Selected;
        TaskName.UpdateValue($"[[quest]] {index + 1}");
        TaskContent.UpdateParams(Values(quest));
        TaskContent.UpdateValue($"[[adventure_content{quest.QuestType}]]");
        ShowRewards(quest);
        Draw();
    }

    void DrawProgress(Quest quest, int current)
    {
        bool isCurrent = quest.Id == current, isDone = quest.Id < current;
        int reached = isDone ? quest.Condition : isCurrent ? Math.Min(QuestChain.Progress, quest.Condition) : 0;
        (UnlockIcon.Active, ProgressGroup.Active) = (!isCurrent && !isDone, isCurrent || isDone);
        ProgressText.Content = $"{reached}/{quest.Condition}";
        Progressbar.Fill = reached / (float)quest.Condition;
        Progressbar.Sprite = reached == quest.Condition ? "Skin/BarConfirm" : "Skin/BarOwn";
        (ReceiveBtn.Node.Active, CompletedText.Active) = (!isDone, isDone);
        ReceiveBtn.Enable(isCurrent);
        ReceiveText.UpdateValue(isCurrent && reached < quest.Condition ? "[[todo]]" : "[[receive]]");
    }

    static string[] Values(Quest quest)
    {
        string condition = LanguagesTool.Number(quest.Condition);
        if (quest.Param.Count < 4) return ["", condition];
        string ship = Config.ships.Find(quest.Param[0])?.Name ?? "";
        return ["", condition, LanguagesTool.Resolve(ship), LanguagesTool.ConvertKey($"captain{quest.Param[1]}"), $"{quest.Param[2]}", $"{quest.Param[3]}"];
    }

    async Routine SlideIn()
    {
        _isAnimationing = true;
        await Panel.SlideXTo(_home, SlideTime);
        (IsShow, _isAnimationing) = (true, false);
        Guide4MainMgr.StepOn(TouchAdventureBtn, ReceiveBtn.Node);
    }

    async Routine SlideOut()
    {
        _isAnimationing = true;
        await Panel.SlideXTo(_home + Panel.Width + Edge, SlideTime);
        (IsShow, _isAnimationing) = (false, false);
        Arrow.Active = true;
    }
}
