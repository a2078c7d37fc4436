using Msg;

namespace Korvane;

/// <summary>The player himself: who he is, what he is shown, what he does.</summary>
public sealed partial class MainClient
{
    /// <summary>Tells the server what a new player does, for its statistics. Nobody waits for it.</summary>
    public void PlayerActionToS(PlayAcionType type)
    {
        var action = CfgMgr.GetTable<Config.player_action>().GetRecordById((int)type);
        if (action != null && GameData.MyPlayerInfo?.BestScore < action.MaxScore) Play(TriggerPlayerAction((int)type));
    }

    public async Routine TriggerPlayerAction(int actionId) =>
        await DoRequest<TriggerPlayerActionA>(new TriggerPlayerActionR { PlayerActionId = actionId });
}
