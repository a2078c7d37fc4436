namespace Korvane;

/// <summary>One level of a bond, and the ships that it asks for.</summary>
public sealed class YokeSkillDetailItemUI(YokeSkillDetailMgr mgr) : Component, ICell
{
    static readonly Color _met = Palette.Confirm.Lighter(0.3f), _missed = Palette.Warn.Lighter(0.2f);

    int _level;

    public required Image Bg { get; init; }
    public required Image YokeSkillIcon { get; init; }
    public required Text YokeLvText { get; init; }
    public required (Node Slot, Image ShipIcon, Text Lv)[] Items { get; init; }

    public void ScrollCellIndex(int index)
    {
        if (mgr.ShipId == 0) return;
        _level = index + 1;
        var needs = mgr.Needs(_level);
        bool isMet = true;
        string lv = LanguagesTool.Resolve("[[lv]]");
        for (int i = 0; i < Items.Length; i++)
        {
            var (slot, icon, text) = Items[i];
            slot.Active = i < needs.Count;
            if (i >= needs.Count) continue;
            bool isReached = GameData.GetFleetLv(needs[i].Ship) >= needs[i].Lv;
            isMet &= isReached;
            icon.Sprite = ShipResources.GetShopShipSprById(needs[i].Ship);
            (text.Content, text.Color) = ($"{lv}\u00A0{needs[i].Lv}", isReached ? _met : _missed);
        }
        Bg.Mark(_level == mgr.CurLv);
        (YokeSkillIcon.Sprite, YokeSkillIcon.Material) = (ShipResources.GetYokeSkillById(mgr.YokeSkillRd.Id), isMet ? null : "grey");
        YokeLvText.Content = $"{lv}\u00A0{_level}";
    }

    public void OnClick()
    {
        SoundMgr.Play("ButtonOn");
        mgr.ChangeContentByLv(_level);
    }
}
