using static Engine.Place;

namespace Korvane;

/// <summary>The choice of a flag: first the part of the world, then the country.</summary>
public sealed partial class ModifyInfoMgr
{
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
        int own = CfgMgr.GetTable<Config.country>().GetRecordByAbbr(_region)?.Area ?? 1;
        int last = CfgMgr.GetTable<Config.country>().Records.Max(country => country.Area);
        Show(Enumerable.Range(1, last).Select(area => Entry($"[[area{area}]]", null, area == own, () => ShowCountries(area))));
    }

    void ShowCountries(int area)
    {
        _area = area;
        var name = typeof(Config.country.Types.Record).GetProperty(GameData.Language)!;
        Show(CfgMgr.GetTable<Config.country>().Records.Where(country => country.Area == area).Select(country =>
            Entry((string)name.GetValue(country)!, country.Flag, country.Abbr == _region, () =>
            {
                SetRegion(country.Abbr);
                ShowMain();
            })));
    }

    void Show(IEnumerable<Node> entries)
    {
        foreach (var old in List.Content.Children) old.Destroy();
        List.Content.Add(entries);
        List.Offset = 0;
    }

    static Node Entry(string text, string? flag, bool isChosen, Action choose)
    {
        var ink = isChosen ? Palette.Ink : Palette.Parchment;
        var entry = Widgets.Pressed("CountryItem", Box(456, 78), isChosen ? "Skin/RowChosen" : "Skin/Row", Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            choose();
        }), Widgets.Words("Text", Inset(flag == null ? 24 : 102, 6, 18, 6), text, Lettering.Body.At(28).In(ink), Align.Left));
        if (flag != null) entry.Add(Widgets.Picture("Flag", Box(66, 44).On(Left).At(18, 0), ShipResources.FlagSpr(flag)));
        return entry;
    }
}
