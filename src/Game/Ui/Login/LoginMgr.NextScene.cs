namespace Korvane;

/// <summary>Where the player goes: back into a battle that runs, to the result of one that has ended, to school, or home.</summary>
public sealed partial class LoginMgr
{
    const int FirstGuide = 1;

    static string School => GameData.GuideMode == 2 ? "battle_guide_2" : "battle_guide";

    /// <summary>The player has accepted the terms. Was the line lost over them, the login that runs again leads on by itself.</summary>
    public void ToNextScene()
    {
        if (_isThere) _login = Run(IToNextScene());
    }

    async Routine IToNextScene()
    {
        FaceBookPlugin.Activate();
        AttributionMediator.Init();
        await Client.LeaveTeamBattleRoom(0);        // the room's screen is gone, and his friends would wait for him
        string scene = await Client.InBattle() || await Client.HasResult() ? "loading" : await NeedsSchool() ? GoToSchool() : "menu1";
        var load = World.Scenes.LoadAsync(scene)!;
        while (true)
        {
            _stage = 0.9f + 0.1f * load.Progress;
            await Wait.Frame;
        }
    }

    /// <summary>Whether the first guide is still open. If he has played its battle, only the server does not know yet.</summary>
    async Routine<bool> NeedsSchool()
    {
        if (GameData.GuidSteps is not [FirstGuide, ..] || App.IsBatchMode) return false;
        if (GameData.LoadGuideBattle(0) != 1) return true;
        await Client.CompleteGuide(FirstGuide);
        return false;
    }

    string GoToSchool()
    {
        GameData.IsGuide = true;
        GameData.SetBattleKind();
        World.Root.Add(new Node("PvPBase") { new BattleInfo() });
        return School;
    }
}
