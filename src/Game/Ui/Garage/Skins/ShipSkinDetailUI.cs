using Msg;

namespace Korvane;

/// <summary>The skin that is tried on: what it adds, where it comes from, and how to get or wear it.</summary>
public sealed class ShipSkinDetailUI : Component
{
    int _shipId, _type;
    Config.ship_skin.Types.Record? _row;

    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text ContentText { get; init; }
    public required LanguageLabel FromText { get; init; }

    /// <summary>Puts it on, or leads to where it is won.</summary>
    public required Node Use { get; init; }
    public required LanguageLabel BtnText { get; init; }

    /// <summary>In place of all buttons on what she wears.</summary>
    public required Node UsingBg { get; init; }

    public required Node BuyBtn { get; init; }
    public required Text Cost { get; init; }
    public required Node TokenBtn { get; init; }
    public required Text Cost2 { get; init; }
    public required Node SkinToken { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <param name="skin">0 is the ship's own look.</param>
    public void Draw(int shipId, int type, int skin)
    {
        (_shipId, _type, _row) = (shipId, type, Config.ship_skin.Find(skin));
        bool isWorn = GameData.AllShips[shipId].Skins[type - 1] == skin, isOwn = IsOwn;
        int from = _row?.From ?? SkinSources.Gems;
        Frame.Sprite = $"Skin/Quality{_row?.Quality ?? 1}";
        Icon.Sprite = ShipChangeSkinUI.Picture(_row, shipId, type);
        (Name.Value, Name.Get<Text>().Color) = (_row?.Name ?? "[[default]]", GameConfig.ShipNameColors[(_row?.Quality ?? 1) - 1].Lighter(0.6f));
        ContentText.Content = _row == null ? "" : Bonuses(_row);
        FromText.Value = _row == null ? "" : from switch
        {
            SkinSources.Tokens => "[[skin_tokens]]",
            SkinSources.Pass => $"[[ship_skin_from1]] · {LanguagesTool.ConvertKey("bp_season", $"{PassLevel.SeasonOf(skin)}")}",
            _ => "[[ship_skin_from2]]",
        };

        UsingBg.Active = isWorn;
        Use.Active = !isWorn && (isOwn || from == SkinSources.Pass);
        BtnText.Value = isOwn ? "[[ship_skin_use]]" : "[[goto_get]]";
        BuyBtn.Active = !isWorn && !isOwn && from == SkinSources.Gems;
        TokenBtn.Active = !isWorn && !isOwn && from == SkinSources.Tokens;
        SkinToken.Active = _row != null && from == SkinSources.Tokens;
        if (_row == null) return;
        (Cost.Content, Cost2.Content) = (LanguagesTool.Number(_row.Price), LanguagesTool.Number(_row.CostToken));
        bool canExchange = Me.SkinToken >= _row.CostToken;
        TokenBtn.Get<ButtonTouch>().SetInteractable(canExchange, "[[exchange_parts_token_not_enough]]");
        TokenBtn.Get<Image>().Sprite = canExchange ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
    }

    public void BtnCallback()
    {
        SoundMgr.Play("ButtonOn");
        if (IsOwn) Run(Equip());
        else BattlePassSceneMgr.Open();
    }

    public void Buy()
    {
        if (!Menu.CheckDiamondEnough(_row!.Price)) return;
        SoundMgr.Play("ButtonOn");
        Run(IBuy());
    }

    public void Exchange()
    {
        SoundMgr.Play("ButtonOn");
        Run(IExchange());
    }

    /// <summary>Her own look is always hers.</summary>
    bool IsOwn => _row == null || GameData.AllShipSkins.TryGetValue(_row.Id, out var skin) && skin.Own;

    static string Bonuses(Config.ship_skin.Types.Record row)
    {
        (string Key, float Value)[] bonuses =
            [("bp_add_hp", row.AddHp * 100), ("bp_add_main_damage", row.AddMainDamage * 100), ("bp_add_speed", row.AddSpeed), ("bp_add_ram_damage", row.AddRamDamage * 100)];
        return string.Join('\n', bonuses.Where(bonus => bonus.Value > 0).Select(bonus => LanguagesTool.ConvertKey(bonus.Key, LanguagesTool.Number(bonus.Value))));
    }

    async Routine Equip()
    {
        var (id, shipId, type) = (_row?.Id ?? 0, _shipId, _type);
        var rlt = await Menu.Busy(MainClient.Ins!.EquipShipSkin(id, shipId, type));
        if (rlt != EquipShipSkinA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        var ship = GameData.AllShips[shipId];
        int[] skins = [.. ship.Skins];
        skins[type - 1] = id;
        ship.Skins = skins;
        GameData.HasChanged();
        if (Menu.CurShipId == shipId) Menu.Ship?.Get<ShipSkin>().ResetToMain();
    }

    async Routine IBuy()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.BuyShipSkin(_row!.Id));
        if (rlt == BuyShipSkinA.Types.Rlt.ErrGemNotEnough) Menu.ShowTips("[[dimaond_not_enough]]");
        else if (rlt != BuyShipSkinA.Types.Rlt.Success) Menu.ShowTips("[[refused]]");
    }

    async Routine IExchange()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.ExchangeShipSkin(_row!.Id));
        if (rlt != ExchangeSkinA.Types.Rlt.Success)
            Menu.ShowTips(rlt == ExchangeSkinA.Types.Rlt.ErrTokenNotEnough ? "[[exchange_parts_token_not_enough]]" : "[[refused]]");
    }
}
