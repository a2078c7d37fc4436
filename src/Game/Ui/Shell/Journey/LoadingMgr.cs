namespace Korvane;

/// <summary>
/// The way into a battle: it enters the room, shows what is to come, and loads the battle's scene meanwhile. If anything fails
/// it leads back to the menu; a room that fails is not entered again.
/// </summary>
public sealed partial class LoadingMgr : Component
{
    const float ShortestStay = 5, ShortestStayInTraining = 3, LongestStay = 20, TipTime = 8;
    const int Tries = 5;

    /// <summary>Seconds between two tries to connect.</summary>
    const float Pause = 0.5f;

    /// <summary>The room to which no way could be found last time.</summary>
    static long _unreachable;

    float _stay, _stage;

    public required LanguageLabel TipText { get; init; }
    public required Voyage Process { get; init; }

    protected override void OnCreated() => _stay = GameData.IsTraning2 ? ShortestStayInTraining : ShortestStay;

    protected override void OnStarted()
    {
        // A guide in the menu that has led here is over: only the lessons about weapons are battles of their own.
        if (GameData.GuideBattleMode == 0) GameData.IsGuide = false;
        bool isReplay = GameData.GameOverDataTmp != null;
        if (!BattleInfo.Ins.Exists() && !isReplay) World.Root.Add(new Node("PvPBase") { new BattleInfo() });
        if (!GameData.IsGuide)
        {
            SoundMgr.PlayMusic(SoundMgr.BattleBGM);
            SoundMgr.Play("Fight");
        }

        if (IsBackToBattle) TipText.Value = "[[back_battle_tips]]";
        else Run(ChangeTips());
        Run(UpdateProcess());
        Run(Loading());
        Run(Watch());
    }

    static bool IsBackToBattle => GameData.IsReconnectBattle && GameData.IsOnServer;

    async Routine Loading()
    {
        double since = Time.Real;
        if (GameData.IsOnServer && GameData.GameOverDataTmp == null)        // one that has ended without him is only shown
        {
            if (!await EnterRoom()) return;
            since = Time.Real;
        }
        else if (GameData.BattleMode == BattleMode.Pve && !await PreparePve())
        {
            World.Scenes.Load("menu1");
            return;
        }
        await Wait.RealSeconds(Math.Max(0, _stay - (Time.Real - since) - 0.5));

        if (World.Scenes.LoadAsync(BattleScene()) is not { } load)
        {
            GiveUp();
            return;
        }
        while (true)
        {
            _stage = 0.8f + 0.2f * load.Progress;
            await Wait.Frame;
        }
    }

    /// <summary>False: he is on his way back. A battle that ended before he was there leaves its result in <see cref="GameData"/>.</summary>
    async Routine<bool> EnterRoom()
    {
        var client = PVPClient.Ins!;
        if (GameData.IsTraning)
        {
            MainClient.Ins!.PlayerActionToS(PlayAcionType.BeginTraining);
            await MainClient.Ins.JoinTrainingMatch();
        }
        client.Disconnect();        // a battle that was left may still hold the line, and this one may be elsewhere
        for (int i = 0; i < Tries && !client.Connected; i++)
        {
            if (i > 0) await Wait.RealSeconds(Pause);
            await client.Connect();
        }
        _stage = 0.5f;
        if (!client.Connected)
        {
            // The menu sends the player back here while the server says that the battle runs: once is enough.
            if (_unreachable == GameData.RoomID) GameData.BadRooms.Add(GameData.RoomID);
            _unreachable = GameData.RoomID;
            World.Scenes.Load("menu1");
            return false;
        }

        bool isIn;
        client.OnDisconnected += GiveUp;
        try
        {
            isIn = await client.Ready();
        }
        finally
        {
            client.OnDisconnected -= GiveUp;
        }
        if (!isIn)
        {
            if (await MainClient.Ins!.Insist(main => main.HasResult())) return true;       // it has ended meanwhile
            GiveUp();
            return false;
        }
        BattleInfo.Ins.ProcessingData();
        _stage = 0.7f;
        return true;
    }

    void GiveUp()
    {
        GameData.BadRooms.Add(GameData.RoomID);
        World.Scenes.Load("menu1");
    }

    async Routine Watch()
    {
        await Wait.RealSeconds(LongestStay);
        GiveUp();
    }

    async Routine ChangeTips()
    {
        int count = Config.game_config.Row.TipsNum;
        while (true)
        {
            TipText.Value = $"[[tips{GameRandom.Range(1, count + 1)}]]";
            await Wait.Seconds(TipTime);
        }
    }

    /// <summary>The first four fifths pass with the time, the last one with what has been reached.</summary>
    async Routine UpdateProcess()
    {
        float rate = GameData.IsTraning ? 0.1f : 1 / (_stay - 0.5f);
        while (true)
        {
            Process.Part = _stage < 0.8f && Process.Part < 0.8f ? Process.Part + rate * Time.Delta : 0.8f + 0.2f * _stage;
            await Wait.Frame;
        }
    }

    static string BattleScene()
    {
        if (GameData.GameOverDataTmp != null) return "battle_gameover_b";
        if (GameData.IsGuide) return "battle_guide2";
        if (GameData.BattleMode == BattleMode.Boss) return "battle_boss";
        if (GameData.BattleMode == BattleMode.Normal) return $"battle{GameData.Mode}_{GameData.MapID}";
        int chapter = GameData.PveInfo?.PveIndex ?? 0;
        return chapter == Campaign.EndlessChapter ? "battle_pve5" : $"battle_pve{Config.pve.All.FirstOrDefault(row => row.Area == chapter)?.MapId ?? 1}";
    }
}
