namespace Korvane;

/// <summary>One of the player's crews in a list.</summary>
public sealed class CrewBtnItemUI : Component, ICell
{
    int _index;

    public required Image Bg { get; init; }
    public required LanguageLabel Label { get; init; }
    public required Node Check { get; init; }

    /// <summary>Writes the name that the player gave a crew, or its number.</summary>
    public static void Name(LanguageLabel label, int index)
    {
        string own = GameData.CrewFormList.ElementAtOrDefault(index)?.Name ?? "";
        label.Value = own == "" ? "[[default_crew_name]]" : own.Plain();
        label.Params = [$"{index + 1}"];
    }

    public void ScrollCellIndex(int index)
    {
        _index = index;
        if (BattleReadySceneMgr.Ins?.CurSelectedItem is not { } chosen) return;
        bool isOwn = index == BattleReadySceneMgr.FormOf(chosen.Ship);
        Bg.Sprite = isOwn ? "Skin/RowChosen" : "Skin/Row";
        Label.Get<Text>().Color = isOwn ? Palette.Ink : Palette.Parchment;
        Check.Active = isOwn;
        Name(Label, index);
    }

    public void Onclick() => BattleReadySceneMgr.Ins?.FormBtnOnclick(_index);
}
