using static Engine.Place;

namespace Korvane;

/// <summary>Every clan has hung its banner on the line. One looks for a name, or by size and score, or lets the server choose.</summary>
public sealed class SearchMgr : Component, IDraws
{
    const int Lanes = 5, ScoreStep = 500, HighestScore = 50000;
    const float FoldTime = 0.15f;

    bool _isSearching;
    int _min = 1, _max = ClanEntry.MostMembers, _score;

    public required TextField NameInput { get; init; }
    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    /// <summary>What the found clans must be like, folded away until it is asked for.</summary>
    public required Node ConditionBg { get; init; }

    public required Text MemberNumMin { get; init; }
    public required Text MemberNumMax { get; init; }
    public required Text LeastCup { get; init; }

    /// <summary>Down and up, of each of the three.</summary>
    public required IReadOnlyList<Button> Steps { get; init; }

    public required LanguageLabel Range { get; init; }
    public required Node QuickJoinBtn { get; init; }

    public void Draw()
    {
        ListView.Show((GameData.Clans.Count + Lanes - 1) / Lanes);
        EmptyText.Active = GameData.Clans.Count == 0 && !_isSearching;
        QuickJoinBtn.Active = GameData.MyPlayerInfo!.ClanTag == "";
    }

    /// <summary>It opens on clans that would take the player.</summary>
    protected override void OnShown()
    {
        ConditionBg.Active = false;
        ShowCriteria();
        Search(recommend: true);
    }

    public void Search(bool recommend)
    {
        if (ConditionBg.Active) Run(Fold(isOpen: false));
        GameData.Clans.Clear();
        Run(ISearch(recommend));
    }

    async Routine ISearch(bool recommend)
    {
        _isSearching = true;
        GameData.HasChanged();
        try
        {
            await MenuMgr.Ins!.Busy(MainClient.Ins!.SearchClan(NameInput.Content.Trim(), _min, _max, _score, recommend));
        }
        finally
        {
            _isSearching = false;
            GameData.HasChanged();
        }
    }

    /// <summary>The smaller one never passes the larger one: it pushes it.</summary>
    public void ChangeMemberNumMin(bool toNext) => SetRange(min: _min + (toNext ? 1 : -1), max: null);

    /// <inheritdoc cref="ChangeMemberNumMin"/>
    public void ChangeMemberNumMax(bool toNext) => SetRange(min: null, max: _max + (toNext ? 1 : -1));

    public void ChangeLeastCup(bool toNext)
    {
        _score = Math.Clamp(_score + (toNext ? ScoreStep : -ScoreStep), 0, HighestScore);
        ShowCriteria();
    }

    void SetRange(int? min, int? max)
    {
        _min = Math.Clamp(min ?? Math.Min(_min, max!.Value), 1, ClanEntry.MostMembers);
        _max = Math.Clamp(max ?? Math.Max(_max, min!.Value), 1, ClanEntry.MostMembers);
        ShowCriteria();
    }

    void ShowCriteria()
    {
        (MemberNumMin.Content, MemberNumMax.Content, LeastCup.Content) = ($"≥ {_min}", $"≤ {_max}", $"≥ {LanguagesTool.Number(_score)}");
        Range.UpdateParams($"{_min}", $"{_max}");
        bool[] isOpen = [_min > 1, _min < ClanEntry.MostMembers, _max > 1, _max < ClanEntry.MostMembers, _score > 0, _score < HighestScore];
        for (int i = 0; i < isOpen.Length; i++) Stepper.Enable(Steps[i], isOpen[i]);
    }

    void ShowCondition()
    {
        SoundMgr.Play("ButtonOn");
        Run(Fold(!ConditionBg.Active));
    }

    async Routine Fold(bool isOpen)
    {
        ConditionBg.StopTweens();
        ConditionBg.Active = true;
        await ConditionBg.ScaleTo(isOpen ? 1 : 0, FoldTime);
        ConditionBg.Active = isOpen;
    }

    static void Pressed(Action act)
    {
        SoundMgr.Play("ButtonOn");
        act();
    }

    public static Node Build()
    {
        SearchMgr search = null!;
        var values = Enumerable.Range(0, 3).Select(_ => new Text(Lettering.Number.At(40))).ToArray();
        var steps = new Button[6];
        Node min = Stepper.Make("Min", Box(444, 108).On(Top).At(0, -30), "[[clan_members]]",
            new Node("Value") { values[0] }, out steps[0], out steps[1], up => search.ChangeMemberNumMin(up)),
            max = Stepper.Make("Max", Box(444, 108).On(Top).At(0, -150), "[[clan_members]]",
                new Node("Value") { values[1] }, out steps[2], out steps[3], up => search.ChangeMemberNumMax(up)),
            cup = Stepper.Make("Cup", Box(444, 108).On(Top).At(0, -270), "[[clan_search_score]]",
                new Node("Value") { values[2] }, out steps[4], out steps[5], up => search.ChangeLeastCup(up));
        search = new SearchMgr
        {
            NameInput = new TextField { Limit = 16 }, ListView = new ListView { Cell = GuildItemUI.Line, Spacing = 24 },
            EmptyText = Widgets.Words("EmptyText", Fill, "[[clan_search_none]]", Lettering.Title),
            ConditionBg = new Node("ConditionBg", Area(486, 516, 504, 408, BottomLeft).Around(Bottom)) { new Image("Skin/DialogPlate"), min, max, cup },
            MemberNumMin = values[0], MemberNumMax = values[1], LeastCup = values[2], Steps = steps,
            Range = new LanguageLabel { Value = "[[clan_members_range]]" },
            QuickJoinBtn = Widgets.TextButton("QuickJoin", Area(1260, 918, 624, 126, BottomRight), "[[clan_join_now]]", Widgets.On(ClanEntry.JoinAny), "Action", "flag", 52),
        };
        search.ConditionBg.AnchoredX += 252;
        search.NameInput.Submitted += _ => search.Search(recommend: false);
        return new("Search", Fill)
        {
            search, new Follows(search.Draw),
            new Node("List", Inset(0, 174, 0, 132)) { search.ListView }, new Node("Nothing", Inset(0, 174, 0, 132)) { search.EmptyText },
            Widgets.Field("NameInput", Area(36, 945, 384, 78, BottomLeft), search.NameInput, "[[clan_name]]"),
            Widgets.RoundButton("SearchBtn", Area(432, 942, 84, 84, BottomLeft), "search", Widgets.On(() => Pressed(() => search.Search(recommend: false)))),
            Widgets.TextButton("Filter", Area(540, 936, 396, 102, BottomLeft), search.Range, Widgets.On(() => search.ShowCondition()), icon: "filter", size: 32),
            Widgets.RoundButton("Recommend", Area(954, 942, 84, 84, BottomLeft), "refresh", Widgets.On(() => Pressed(() => search.Search(recommend: true)))),
            search.QuickJoinBtn, search.ConditionBg,
        };
    }
}
