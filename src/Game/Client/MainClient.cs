using Msg;

namespace Korvane;

/// <summary>
/// The connection to the main server, which lasts as long as the program. Its requests, one file a subject, say what is sent
/// and what the answer changes in <see cref="GameData"/>.
/// </summary>
public sealed partial class MainClient : ServerLink, ISingle<MainClient>
{
    const float UsualPatience = 15, LongPatience = 120, LongestAnswer = 30;

    public static MainClient? Ins => ISingle<MainClient>.Ins;

    /// <summary>Seconds of silence until the line is given up.</summary>
    public float NetTimeOut { get; set; } = UsualPatience;

    static MyPlayer Me => GameData.MyPlayerInfo!;

    protected override (string Host, int Port) Server => (GameConfig.MainServerHost, GameConfig.MainServerPort);
    protected override float Patience => NetTimeOut;
    protected override float AnswerPatience => Math.Min(NetTimeOut, LongestAnswer);

    /// <summary>A sign-in loads much at once, and gets more time.</summary>
    public void ReSetNetTimeOut(bool toLong) => NetTimeOut = toLong ? LongPatience : UsualPatience;

    protected override void OnUnknown(MsgType type) => Log.Info($"无法处理操作码  {type}");

    protected override void OnCreated()
    {
        HearPushes();
        World.Scenes.Changed += ChangeScene;
    }

    protected override void OnDestroyed() => World.Scenes.Changed -= ChangeScene;
}
