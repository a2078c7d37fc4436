namespace Korvane;

/// <summary>
/// Shows how a battle ended, one page after another: everybody's records, the best player among the winners' ships, what the
/// player gets. Then it leads home.
/// </summary>
public sealed class GameOverUI : Component
{
    Playing? _resultSound;
    Node? _ownShip;

    /// <summary>The page whose button comes next, from 1.</summary>
    public int Index { get; private set; } = 1;

    public Msg.GameOver? Mgo { get; private set; }

    /// <summary>What is shown now.</summary>
    public ResultPage? Page { get; private set; }

    static Node? Podium => PVPMgr.Ins.Exists() ? PVPMgr.Ins.GameOverShips : GameOverBMgr.Ins?.GameOverShips;

    /// <summary>The look at the sea on the first page.</summary>
    static Node? View => CameraCenter.Ins is { } centre ? centre.Node : GameOverBMgr.Ins?.View;

    public void GameOver(Msg.GameOver mgo)
    {
        Mgo = mgo;
        SoundMgr.StopMusic();
        _resultSound = SoundMgr.Play(mgo.WinTeam == BattleInfo.Ins.MyInfo.TeamID ? "Win" : "Lose");
        Play(PlayMusic());
        CameraCenter.Ins?.HideCamGray();
        Show(GameData.Mode == Modes.FreeForAll ? "1_1" : "1");
        if (CameraCenter.Ins is { } centre) Play(LookUp(centre.Cam.Node));
    }

    public void Continue()
    {
        if (Index == 1 && !GameData.IsTraning2 && Page is not { IsUIAnimationing: false }) return;
        SoundMgr.Play("ButtonOn");
        if (Index == 3 || GameData.IsTraning2) World.Scenes.Load("to_menu");
        else if (++Index == 2) ShowBest();
        else ShowRewards();
    }

    void ShowBest()
    {
        _resultSound?.Stop();
        if (View is { } view) view.Active = false;
        if (Podium is { } podium) podium.Active = true;
        Show("2");
    }

    void ShowRewards()
    {
        if (Podium is { } podium)
        {
            podium.Active = false;
            _ownShip = ResultShips.Homecoming(BattleInfo.Ins.MyInfo);
            (_ownShip.Position, _ownShip.Heading) = (podium.Position, podium.Heading + 180);
            World.Scenes.Current!.Add(_ownShip);
        }
        Show("3");
    }

    void Show(string page)
    {
        Page?.Node.Destroy();
        var node = Resources.Load("Scenes/GameOverStep" + page)!;
        Node.Add(node);
        Page = node.Get<ResultPage>();
        Page.GameOver(Mgo!);
    }

    async Routine PlayMusic()
    {
        await Wait.Until(() => _resultSound is not { IsPlaying: true });
        SoundMgr.PlayMusic("GameOverBGM");
    }

    /// <summary>The battle was watched from above; now the eye goes up to the horizon.</summary>
    static async Routine LookUp(Node camera)
    {
        const float above = -0.1f;
        await Wait.Seconds(1);
        var level = Quaternion.CreateFromYawPitchRoll(0, above, 0);
        await camera.Animate(1.5f, () => { var from = camera.LocalRotation; return t => camera.LocalRotation = Quaternion.Slerp(from, level, t); });
    }
}
