namespace Korvane;

/// <summary>The way back from a lesson, learned or skipped.</summary>
public abstract partial class SeaLesson
{
    /// <summary>Guides by the battle that belongs to them: the first one, crossbow, ram and flame.</summary>
    static readonly int[] _guides = [1, 12, 13, 17];

    /// <summary>It is over, and its scene about to be left.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Into the harbour. Where the server can't be told now, the device remembers it, and the login tells it.</summary>
    public void Leave()
    {
        if (IsOver) return;
        IsOver = true;
        Panel.Cover();
        Run(GoHome());
    }

    async Routine GoHome()
    {
        int battle = Math.Clamp(GameData.GuideBattleMode, 0, _guides.Length - 1);
        GameData.SaveGuideBattle(battle);
        var client = MainClient.Ins!;
        if (client.Connected)
        {
            var report = Run(client.CompleteGuide(_guides[battle]));
            await Wait.Until(() => !report.IsRunning || !client.Connected);
        }
        // Nothing of it is left for the next battle, whether or not the server has answered.
        (GameData.IsGuide, GameData.GuideBattleMode) = (false, 0);
        World.Scenes.LoadAsync(client.Connected ? "menu1" : "login");
    }
}
