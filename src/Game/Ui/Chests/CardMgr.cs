namespace Korvane;

/// <summary>A card that a chest gives out.</summary>
public sealed class CardMgr : Component
{
    const float Hidden = 78, TurnTime = 0.1f;

    static readonly string[] _modules = ["[[armor]]", "[[cannon]]", "", "[[ram]]"];

    /// <summary>Shown alone and large. Set it before the card appears; else it lies there face down until it is turned.</summary>
    public bool IsBig { get; set; }

    public bool IsAnimationing { get; private set; }

    /// <summary>Shines behind a card that is shown alone.</summary>
    public required Node Light1 { get; init; }

    public required Image Icon { get; init; }
    public required Image SkillIcon { get; init; }
    public required LanguageLabel NameText1 { get; init; }
    public required LanguageLabel NameText2 { get; init; }
    public required Text Num { get; init; }

    /// <summary>With these pieces something can be improved.</summary>
    public required Node UpIcon { get; init; }

    public void Init(MyCard card)
    {
        bool isMoney = card.Type is MyCard.Gem or MyCard.Gold;
        Num.Content = (isMoney ? "+" : "× ") + LanguagesTool.Number(card.Num);
        UpIcon.Active = false;
        SkillIcon.Enabled = !isMoney;
        if (card.Type == MyCard.CaptainPice) ShowCaptain(card.Id);
        else if (!isMoney) ShowPart(card.Id, (Msg.ModuleType)card.Type);
    }

    /// <summary>Turns it face up after a while.</summary>
    public void StartRotation(float delayTime)
    {
        IsAnimationing = true;
        Play(TurnOver(delayTime));
    }

    protected override void OnShown()
    {
        Light1.Active = IsBig;
        if (IsBig) Light1.RollBy(-180, 16).Eased(Ease.Linear).Looping(Loop.Onward);
        else if (!IsAnimationing) Lean(Hidden);
    }

    void ShowCaptain(int id)
    {
        Icon.Sprite = ShipResources.GetCaptainCardSprById(id);
        SkillIcon.Sprite = ShipResources.GetCaptainSkillSprById(id);
        NameText1.Value = $"[[captain{id}]]";
        UpIcon.Active = GameData.AllCaptains.TryGetValue(id, out var captain) && captain.Owned && captain.HasPieces();
    }

    void ShowPart(int id, Msg.ModuleType module)
    {
        var row = Config.ships.Of(id);
        int part = (int)module;
        Icon.Sprite = ShipResources.GetShopShipSprById(id);
        SkillIcon.Sprite = ShipResources.GetShipAttrSpr(part, row.SubWeapon);
        NameText1.Value = module == Msg.ModuleType.MtTorpedo ? GameData.GetSubStrByType(row.SubWeapon) : _modules[part - 1];
        NameText2.Value = row.Name;
        if (!GameData.AllShips.TryGetValue(id, out var ship) || !ship.Builded) return;
        var plan = new ShipPlan(ship);
        UpIcon.Active = !plan.IsTopGrade && !ship.Modules[part - 1].IsActived && plan.Need(module).IsEnough;
    }

    async Routine TurnOver(float delayTime)
    {
        await Wait.Seconds(delayTime);
        await Node.Animate(TurnTime, () => t => Lean(Hidden * (1 - t))).Eased(Ease.Linear);
        IsAnimationing = false;
    }

    void Lean(float degrees) => Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
}
