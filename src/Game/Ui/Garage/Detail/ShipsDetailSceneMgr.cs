namespace Korvane;

/// <summary>One ship in the dock: her modules, her skins and her coatings, all of them to be seen on her.</summary>
public sealed partial class ShipsDetailSceneMgr : Component, IDraws, ISingle<ShipsDetailSceneMgr>
{
    const int Skins = 1, Coatings = 2;
    const float SlideTime = 0.15f;

    /// <summary>Where the way to the ship before stands, from the left.</summary>
    const float BesideEdge = 48, BesideSlots = 168;

    /// <summary>How far the sides of a page slide out of the picture.</summary>
    static readonly Vector2 _leftOut = new(0, -480), _rightOut = new(560, 0);

    bool _isOther;

    public static ShipsDetailSceneMgr? Ins => ISingle<ShipsDetailSceneMgr>.Ins;

    public required LanguageLabel Name { get; init; }
    public required CountUp PrValue { get; init; }
    public required Choice Tabs { get; init; }

    /// <summary>A skin is new.</summary>
    public required Node SkinDot { get; init; }

    /// <summary>By tab, what lies on the left and below, and what stands on the right.</summary>
    public required (Node Left, Node Right)[] Pages { get; init; }

    public required ShipModules Modules { get; init; }
    public required PartPointer[] Pointers { get; init; }
    public required ShipFigures Figures { get; init; }
    public required ShipChangeSkinUI Wardrobe { get; init; }
    public required ShipCoatingListUI Bench { get; init; }

    /// <summary>Sells the day's pieces for her.</summary>
    public required Node ShopBtn { get; init; }

    public required CameraRotateByDrag RotateImg { get; init; }

    /// <summary>The way to the ship before.</summary>
    public required Node Pre { get; init; }

    public int CurShipId { get; private set; }
    public MyShip CurMyShip => GameData.AllShips[CurShipId];
    public ShipState State => Plan.State;

    /// <summary>The open tab.</summary>
    public int ShowingState { get; private set; }

    /// <summary>Something moves to its place: no orders until it is there.</summary>
    public bool IsAnimation { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    ShipPlan Plan => new(CurMyShip);
    ShipStand Stand => Get<ScreenFrame>().Stage!.Get<ShipStand>();

    public void Init(int shipId)
    {
        SetShip(shipId);
        ShipLessons.Begin(Modules, CurMyShip);
    }

    public void SetShip(int id)
    {
        if (IsAnimation || id == CurShipId) return;
        CurShipId = id;
        _isOther = true;
        var ship = ShipSkin.OwnShip(id);
        ship.Add(new TouchShipMgr());
        Stand.Show(ship);
        Modules.Arrange(ship);
        if (RotateImg.Stand == null) RotateImg.Stand = Stand;
        else LookAtAll();
        foreach (var pointer in Pointers) pointer.Stand = Stand;
        if (!Plan.IsLocked && !CurMyShip.IsLoked)
        {
            GameData.SaveLooked(1, id);
            CurMyShip.IsLoked = true;
        }
        Menu.SetShip(id);
        Wardrobe.Init(id);
        Bench.Init(id);
        TryOnCoating();
        Draw();
    }

    /// <summary>To the ship beside her in the garage; after the last comes the first.</summary>
    public void ChangeShip(bool next)
    {
        if (IsAnimation) return;
        SoundMgr.Play("ButtonOn");
        SetShip(ShipsViewSceneMgr.Beside(CurShipId, next ? 1 : -1));
    }

    public void ChangeShowingState(int state)
    {
        if (IsAnimation || state == ShowingState) return;
        SoundMgr.Play("ButtonOn");
        Play(Animate(Slide(state)));
    }

    /// <summary>While something is on its way it stands still; then it catches up.</summary>
    public void Draw()
    {
        if (CurShipId == 0 || IsAnimation) return;
        var plan = Plan;
        (Name.Value, Name.Get<Text>().Color) = (plan.Row.Name, plan.NameColor);
        PrValue.Show(GameData.GetShipPR(plan.Ship, ignoreLv: false), _isOther);
        SkinDot.Active = GameData.HasNewShipSkin(CurShipId);
        Modules.Draw(plan, _isOther);
        Figures.Draw(plan, _isOther);
        Wardrobe.Draw();
        Bench.Draw();
        ShopBtn.Active = plan.SellsDailyParts;
        _isOther = false;
    }

    public void BackMain()
    {
        Menu.SetShip(GameData.MyPlayerInfo!.NowShip);
        Menu.Close(this);
        ShipLessons.End();
    }

    /// <summary>Takes no orders meanwhile, and then shows how things stand.</summary>
    async Routine Animate(Routine work)
    {
        IsAnimation = true;
        try
        {
            await work;
        }
        finally
        {
            IsAnimation = false;
        }
        Draw();
    }

    async Routine Slide(int to)
    {
        var (old, page) = (Pages[ShowingState], Pages[to]);
        ShowingState = Tabs.Open = to;
        if (to == Skins) Wardrobe.TryOn();
        else Stand.Ship!.Get<ShipSkin>().ResetToMain();
        TryOnCoating();
        Stand.IsOnSide = to == Coatings;
        LookAtAll();
        _ = Pre.SlideXTo(to == Skins ? BesideSlots : BesideEdge, 2 * SlideTime);
        await Wait.All(old.Left.SlideTo(_leftOut, SlideTime), old.Right.SlideTo(_rightOut, SlideTime));
        (old.Left.Active, old.Right.Active) = (false, false);
        (page.Left.Anchored, page.Right.Anchored) = (_leftOut, _rightOut);
        (page.Left.Active, page.Right.Active) = (true, true);
        await Wait.All(page.Left.SlideTo(Vector2.Zero, SlideTime), page.Right.SlideTo(Vector2.Zero, SlideTime));
    }
}
