namespace Korvane;

/// <summary>From the logo to the home screen.</summary>
static class StartWay
{
    public static async Routine Go(Pilot pilot)
    {
        await pilot.Reach("boot");
        await pilot.Picture("logo");
        await pilot.Reach("login");
        await pilot.Picture("login");
        await Wait.Until(() => pilot.Find<LoginMgr>() == null || pilot.Find<ProtocolMgr>() != null);
        if (pilot.Find<ProtocolMgr>() != null) await pilot.Tap<ProtocolMgr>("Bg/Accept");       // a new player
        await pilot.Reach("menu1");
        await Wait.Until(() => MenuMgr.Ins is { CanTouch: true });
        await Wait.Drawn;
        await pilot.Picture("home");
    }
}
