namespace Korvane;

/// <summary>One ship in the dock: her modules, her skins and her coatings, all of them to be seen on her.</summary>
public sealed partial class ShipsDetailSceneMgr : Component, IDraws, ISingle<ShipsDetailSceneMgr>
{
    const int Skins = 1, Coatings = 2;
    const float SlideTime = 0.15f;

    /// <summary>How far the sides of a page slide out of the picture.</summary>
    static readonly Vector2 _leftOut = new(0, -480), _rightOut = new(560, 0);

    /// <summary>Where the way to the ship before stands, from the left.</summary>
    const float BesideEdge = 48, BesideSlots = 168;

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
        Guide();
    }

    public void SetShip(int id)
    {
        if (IsAnimation || id == CurShipId) return;
        CurShipId = id;
        _isOther = true;
        var ship = ShipSkin.OwnShip(id);
        ship.Add(new TouchShipMgr());
        Stand.Show(ship);
        if (RotateImg.Stand == null) RotateImg.Stand = Stand;
        else RotateImg.GlideTo(Views[ShowingState]);
        foreach (var pointer in Pointers) pointer.Stand = Stand;
        TryOnCoating();
        if (!Plan.IsLocked && !CurMyShip.IsLoked)
        {
            GameData.SaveLooked(1, id);
            CurMyShip.IsLoked = true;
        }
        Menu.SetShip(id);
        Wardrobe.Init(id);
        Bench.Init(id);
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
        Play(Slide(state));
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
        ShopBtn.Active = plan.State == ShipState.Modules && GameData.MyArenaLv() >= CfgMgr.GetTable<Config.unlock_sys>().Row.DailyParts;
        _isOther = false;
    }

    /// <summary>Brings a module close.</summary>
    public void ShowPart(Msg.ModuleType module)
    {
        SoundMgr.Play("ButtonOn");
        var home = Views[ShowingState];
        var at = ShipParts.Place(Stand.Ship!, module) - Stand.ShipPos.Position;
        bool isClose = _shownPart == module;
        _shownPart = isClose ? 0 : module;
        RotateImg.GlideTo(isClose ? home : home with { Pitch = 14, Distance = home.Distance * 0.5f, Middle = at });
    }

    public void BackMain()
    {
        Menu.SetShip(GameData.MyPlayerInfo!.NowShip);
        Menu.Close(this);
        Guide4MainMgr.StepOn(UpgradeEnds, null);
    }

    Msg.ModuleType _shownPart;

    /// <summary>How each page looks at her: as near as her masts allow.</summary>
    Orbit[] Views
    {
        get
        {
            var home = Stand.Home;
            float height = Stand.Ship!.Get<Body>().Skeleton.High.Y;
            return
            [
                home, home with { Distance = home.Distance * Math.Clamp(height / 42, 0.84f, 1.1f), Middle = new(0, height * 0.24f - 3, 0) },
                home with { Pitch = 11, Distance = home.Distance * Math.Clamp(height / 52, 0.74f, 0.95f), Middle = new(0, height * 0.2f - 4, 0) },
            ];
        }
    }

    /// <summary>On the bench's tab a bare ship tries on what is chosen there.</summary>
    void TryOnCoating()
    {
        bool isCoated = CurMyShip.CoatingId > 0 && CurMyShip.CoatingOverTime > GameData.Now;
        Stand.Ship!.Get<ShipSkin>().SetCoatingId(ShowingState == Coatings ? Bench.CurCoating : isCoated ? CurMyShip.CoatingId : 0);
    }

    void TryOnSkin(int skin, int type)
    {
        var worn = Stand.Ship!.Get<ShipSkin>();
        switch (type)
        {
            case 1: worn.ShipArmorSkin = skin; break;
            case 2: worn.ShipCannonSkin = skin; break;
            case 3: worn.ShipSailSkin = skin; break;
            case 4: worn.ShowHorn(skin); return;
        }
        worn.UpdateSkin();
    }

    async Routine Slide(int to)
    {
        IsAnimation = true;
        var (old, page) = (Pages[ShowingState], Pages[to]);
        ShowingState = Tabs.Open = to;
        if (to != Skins) Stand.Ship!.Get<ShipSkin>().ResetToMain();
        TryOnCoating();
        _shownPart = 0;
        Stand.IsOnSide = to == Coatings;
        RotateImg.GlideTo(Views[to]);
        _ = Pre.SlideXTo(to == Skins ? BesideSlots : BesideEdge, 2 * SlideTime);
        await Wait.All(old.Left.SlideTo(_leftOut, SlideTime), old.Right.SlideTo(_rightOut, SlideTime));
        (old.Left.Active, old.Right.Active) = (false, false);
        (page.Left.Anchored, page.Right.Anchored) = (_leftOut, _rightOut);
        (page.Left.Active, page.Right.Active) = (true, true);
        await Wait.All(page.Left.SlideTo(Vector2.Zero, SlideTime), page.Right.SlideTo(Vector2.Zero, SlideTime));
        IsAnimation = false;
        Draw();
    }
}
