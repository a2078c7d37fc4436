using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>
/// The league in which the player sails: first the chart of all of them, then the regatta of his own, and when that is over the chest that it
/// has earned.
/// </summary>
public sealed class LeagueSceneMgr : Component, ISingle<LeagueSceneMgr>, IDraws
{
    int _shown = -1;

    public static LeagueSceneMgr? Ins => ISingle<LeagueSceneMgr>.Ins;

    /// <summary>By the state of the league.</summary>
    public required IReadOnlyList<Node> Panels { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        int state = Me.LeagueState is >= LeagueStates.Chart and < LeagueStates.Over ? Me.LeagueState : LeagueStates.Over;
        if (state == _shown) return;
        _shown = state;
        for (int i = 0; i < Panels.Count; i++) Panels[i].Active = i == state;
        Get<ScreenFrame>().Show(state is LeagueStates.Chart or LeagueStates.Members ? OpenSea.Sky(3) : LeagueReef());
    }

    /// <summary>To the regatta of one's own league.</summary>
    internal static void SetSail() => SetState(LeagueStates.Members, "ButtonOn");

    /// <summary>The time is over.</summary>
    internal static void End() => SetState(LeagueStates.Over, "");

    internal static void ReceiveReward()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IOpenBox());
    }

    internal static void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<LeagueRulesMgr>();
    }

    static void SetState(int state, string sound)
    {
        if (sound != "") SoundMgr.Play(sound);
        Me.LeagueState = state;
        GameData.HasChanged();
    }

    static async Routine IOpenBox()
    {
        CardResourceMgr.Ins!.ClearCards();
        if (await Menu.Busy(MainClient.Ins!.PickLeagueChest()) == PickLeagueChestA.Types.Rlt.Success)
            ChestOpening.Show(Config.game_config.Row.LeagueBoxId);
        else Menu.ShowTips("[[taken_already]]");
    }

    /// <summary>The tide has left the chest on the reef.</summary>
    static Node LeagueReef()
    {
        var chest = new Node("Chest") { new Body(ShipResources.GetChestSpr(3, isForCaptains: false)), new WonChest { IsForSale = true } };
        (chest.Position, chest.Heading, chest.Scale) = (new(0, 2.3f, -4), 12, 3.5f);
        return new Node("Reef")
        {
            new Surroundings { Weather = Weather.Fair with { Clouds = 2, Swell = 0.6f } },
            Vista.Eye(new(new(0, 17, -78), new(0, 12, 20), Angle: 34)), new Node("Land") { new Body("Scenery/LeagueReef") }, chest,
        };
    }

    [Template("Scenes/LeaguePanel")]
    static Node Build()
    {
        var league = new LeagueSceneMgr { Panels = [LeagueState1Mgr.Build(), LeagueState2Mgr.Build(), LeagueState3Mgr.Build(), LeagueState4Mgr.Build()] };
        foreach (var page in league.Panels) page.Active = false;
        return Widgets.Screen(league, "[[home_league]]", () => Menu.Close(league), new ScreenFrame { Scenery = _ => OpenSea.Sky(3), HasVeil = false },
            new Node("Pages", Fill) { league.Panels });
    }
}
