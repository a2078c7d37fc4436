using static Engine.Place;

namespace Korvane;

/// <summary>The choice of a flag: first the part of the world, then the country.</summary>
public sealed partial class ModifyInfoMgr
{
    const int Lanes = 2;
    const float EntryHeight = 78, Gap = 12;

    /// <summary>Room for the frame of the chosen one.</summary>
    const float Edge = 6;

    /// <summary>Whose countries are listed, from 1; 0 while the parts of the world are.</summary>
    int _area;

    internal void ChangeCountry()
    {
        SoundMgr.Play("ButtonOn");
        (MainPanel.Active, CountryPanel.Active) = (false, true);
        Title.Value = "[[country]]";
        ShowAreas();
    }

    void ShowAreas()
    {
        _area = 0;
        int own = Config.country.Find(_region)?.Area ?? 1;
        int last = Config.country.All.Max(country => country.Area);
        Show([.. Enumerable.Range(1, last).Select(area => Entry($"[[area{area}]]", null, area == own, () => ShowCountries(area)))], own - 1);
    }

    void ShowCountries(int area)
    {
        _area = area;
        var countries = Config.country.All.Where(country => country.Area == area).ToList();
        Show([.. countries.Select(country => Entry(LanguagesTool.Column(country), country.Flag, country.Abbr == _region, () =>
        {
            SetRegion(country.Abbr);
            ShowMain();
        }))], countries.FindIndex(country => country.Abbr == _region));
    }

    void Show(Node[] entries, int chosen)
    {
        foreach (var old in List.Content.Children) old.Destroy();
        List.Content.Add(entries);
        Run(ScrollTo(chosen));
    }

    /// <summary>The chosen one is to be seen, with what comes before it.</summary>
    async Routine ScrollTo(int chosen)
    {
        await Wait.Frame;    // until then the old ones are there too
        List.Offset = (chosen / Lanes - 1) * (EntryHeight + Gap);
    }

    static Node Entry(string text, string? flag, bool isChosen, Action choose)
    {
        var ink = isChosen ? Palette.Ink : Palette.Parchment;
        var entry = Widgets.Pressed("CountryItem", Box(456, EntryHeight), isChosen ? "Skin/RowChosen" : "Skin/Row", Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            choose();
        }), Widgets.Words("Text", Inset(flag == null ? 24 : 102, 6, 18, 6), text, Lettering.Body.At(28).In(ink), Align.Left));
        if (flag != null) entry.Add(Widgets.Picture("Flag", Box(66, 44).On(Left).At(18, 0), ShipResources.FlagSpr(flag)));
        return entry;
    }
}
