using static Engine.Place;

namespace Korvane;

/// <summary>A list to choose a country from: first the part of the world, then the country.</summary>
public sealed class CountryChooser : ScrollView
{
    const float RowWidth = 756, RowHeight = 92, Gap = 12;

    /// <summary>Room for the frame of the chosen one.</summary>
    const float Edge = 6;

    string _region = "";

    /// <summary>Whose countries are listed, from 1; 0 while the parts of the world are.</summary>
    int _area;

    /// <summary>Tells what is listed.</summary>
    public required LanguageLabel Title { get; init; }

    /// <summary>The title above the parts of the world.</summary>
    public required string About { get; init; }

    public required Action<string> Chosen { get; init; }

    /// <param name="region">The one that counts until now.</param>
    public void Begin(string region)
    {
        _region = region;
        ShowAreas();
    }

    /// <summary>From the countries to the parts of the world; from there it is the screen's turn.</summary>
    public bool StepBack()
    {
        if (_area == 0) return false;
        SoundMgr.Play("ButtonOff");
        ShowAreas();
        return true;
    }

    void ShowAreas()
    {
        _area = 0;
        Title.Value = About;
        int own = Config.country.Find(_region)?.Area ?? 1, last = Config.country.All.Max(country => country.Area);
        Show([.. Enumerable.Range(1, last).Select(area => Entry($"[[area{area}]]", null, area == own, () => ShowCountries(area)))], own - 1);
    }

    void ShowCountries(int area)
    {
        _area = area;
        Title.Value = $"[[area{area}]]";
        var countries = Config.country.All.Where(country => country.Area == area).ToList();
        Show([.. countries.Select(country => Entry(LanguagesTool.Column(country), country.Flag, country.Abbr == _region, () => Chosen(country.Abbr)))],
            countries.FindIndex(country => country.Abbr == _region));
    }

    /// <summary>The chosen one is to be seen, with what comes before it.</summary>
    void Show(Node[] entries, int chosen)
    {
        foreach (var old in Content.Children)
        {
            old.Active = false;
            old.Destroy();
        }
        Content.Add(entries);
        Content.Get<Stack>().Arrange();
        Offset = (chosen - 1) * (RowHeight + Gap);
    }

    Node Entry(string text, string? flag, bool isChosen, Action choose)
    {
        var entry = Widgets.Pressed("Country", Box(RowWidth, RowHeight), isChosen ? "Skin/RowChosen" : "Skin/Row", Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            choose();
        }), Widgets.Words("Text", Inset(flag == null ? 24 : 102, 6, 18, 6), text, Lettering.Body.At(RowHeight * 0.36f).In(isChosen ? Palette.Ink : Palette.Parchment), Align.Left));
        if (flag != null) entry.Add(Widgets.Picture("Flag", Box(66, 44).On(Left).At(18, 0), ShipResources.FlagSpr(flag)));
        return entry;
    }

    public Node Build(Place place) => new("Countries", place)
    {
        this, new Node("Content", Row(0) with { Size = new(-2 * Edge, 0) }) { new Stack { Spacing = Gap, Before = Edge, After = Edge } },
    };
}
