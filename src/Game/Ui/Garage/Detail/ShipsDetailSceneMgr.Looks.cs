using Msg;

namespace Korvane;

/// <summary>How one looks at the ship, and what she tries on.</summary>
public sealed partial class ShipsDetailSceneMgr
{
    /// <summary>Seen from near; none when all of her is.</summary>
    ModuleType _shownPart;

    /// <summary>Brings a module close; once more, and all of her is seen again.</summary>
    public void ShowPart(ModuleType module)
    {
        SoundMgr.Play("ButtonOn");
        var home = Views[ShowingState];
        var at = ShipParts.Place(Stand.Ship!, module) - Stand.ShipPos.Position;
        if (_shownPart == module) LookAtAll();
        else
        {
            _shownPart = module;
            RotateImg.GlideTo(home with { Pitch = 14, Distance = home.Distance * 0.5f, Middle = at });
        }
    }

    void LookAtAll()
    {
        _shownPart = 0;
        RotateImg.GlideTo(Views[ShowingState]);
    }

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
}
