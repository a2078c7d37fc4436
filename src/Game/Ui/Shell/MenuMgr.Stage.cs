namespace Korvane;

/// <summary>The stage behind the panels: its views, the ship and the captain on it.</summary>
public sealed partial class MenuMgr
{
    /// <summary>How many voices the captains share, and how many lines each has.</summary>
    const int Speakers = 11, Lines = 14;

    static readonly Vector3 _overHead = new(0.2f, 2.6f, 0);

    Job? _captainTalks, _captainActs;
    Node? _view;

    /// <summary>Each holds a camera. One is on at a time.</summary>
    public required Node MainCamPanel { get; init; }
    public required Node OpenBoxCamPanel { get; init; }

    /// <summary>A camera that dialogs with models switch on.</summary>
    public required Node PCam { get; init; }

    /// <summary>The ship from all sides.</summary>
    public required Node RotateShipPanel { get; init; }

    /// <summary>The chest view's own canvas.</summary>
    public required Node OpenBoxCanvas { get; init; }

    public required Node ShipPos { get; init; }
    public required Node CaptainPos { get; init; }

    /// <summary>What the captain says.</summary>
    public required BubbleUI Bubble { get; init; }

    public Node? Ship { get; private set; }
    public Node? Captain { get; private set; }
    public int CurShipId { get; private set; }
    public int CurCaptainId { get; private set; }

    /// <summary>Whether he answers a tap.</summary>
    public bool CapainCanTouch { get; set; } = true;

    /// <summary>Puts a ship of the player's on the stage, dressed as he has dressed her: what he only tried on is off again.</summary>
    public void SetShip(int id)
    {
        if (Ship != null && CurShipId == id)
        {
            Ship.Get<ShipSkin>().ResetToMain();
            return;
        }
        Ship?.Destroy();
        CurShipId = id;
        Ship = ShipSkin.OwnShip(id);
        ShipPos.Add(Ship);
    }

    /// <summary>Dresses the ship as another one is, which the player tries skins on.</summary>
    public void ChangeShipSkin(ShipSkin ss)
    {
        if (Ship?.Get<ShipSkin>() is not { } own) return;
        (own.ShipArmorSkin, own.ShipCannonSkin, own.ShipSailSkin) = (ss.ShipArmorSkin, ss.ShipCannonSkin, ss.ShipSailSkin);
        own.UpdateSkin();
    }

    /// <summary>Only captains that the player has stand there.</summary>
    public void SetCaptain(int id)
    {
        _captainTalks?.Stop();
        bool isOwned = GameData.AllCaptains.ContainsKey(id);
        CaptainPos.Active = isOwned;
        if (!isOwned) return;

        if (Captain == null || CurCaptainId != id)
        {
            float heading = Captain?.Heading ?? CaptainPos.Heading;
            Captain?.Destroy();
            CurCaptainId = id;
            Captain = new Node("Captain") { new Body(ShipResources.CaptainPath(id)), new Puppet(), new TouchCaptainMgr() };
            CaptainPos.Add(Captain);
            Captain.Heading = heading;
            RandomPlayCaptainAnim(withSound: false);
        }
        _captainTalks = Run(ICaptainTips());
    }

    /// <summary>Back to the stage of the screen in front, or to the view of the home panel.</summary>
    public void CameraReset() => SetView(Frames.LastOrDefault(frame => frame.Stage != null)?.Stage ?? MainCamPanel);

    /// <summary>The captain does something now, and again from time to time.</summary>
    public void RandomPlayCaptainAnim(bool withSound)
    {
        if (withSound) SoundMgr.Play(SoundMgr.CaptainSound(CurCaptainId));
        _captainActs?.Stop();
        _captainActs = Run(ICaptainAction());
    }

    /// <summary>For pictures of the sea: the home panel, the top bar and the ships that go with the flagship disappear, and come back.</summary>
    public void ChangeVisible()
    {
        var groups = new[] { MainPanel.Get<Group>(), TopPanel.Get<Group>() };
        float alpha = groups[0].Alpha == 0 ? 1 : 0;
        foreach (var group in groups) group.Alpha = alpha;
        MainCamPanel.Get<Menu1Mgr>().HideShip(alpha == 1);
    }

    /// <summary>Changes to a view, one of the stage's or a screen's own.</summary>
    public void SetView(Node view)
    {
        (_view ?? MainCamPanel).Active = false;
        view.Active = true;
        _view = view;
    }

    internal bool IsSeen(Node view) => _view == view;

    internal void LetCaptainTalk()
    {
        Bubble.Node.Active = true;
        if (_captainTalks is not { IsRunning: true }) _captainTalks = Run(ICaptainTips());
    }

    internal void QuietCaptain()
    {
        _captainTalks?.Stop();
        Bubble.Node.Active = false;
    }

    async Routine ICaptainAction()
    {
        while (Captain.Exists())
        {
            if (GameRandom.Chance(0.5f)) Captain.Get<Puppet>().Greet();
            else Captain.Get<Puppet>().UseSkill();
            await Wait.Seconds(6);
        }
    }

    /// <summary>Something that this captain might say.</summary>
    public static string LineOf(int captain) => $"[[captain_speak{(captain - 1) % Speakers + 1}_{GameRandom.Range(1, Lines + 1)}]]";

    /// <summary>It appears over his head, where he is in the picture.</summary>
    public void LetCaptainSay(string words) => Say(words, CaptainPos.Position + _overHead);

    /// <param name="head">Where the speaker's is, in the world.</param>
    public void Say(string words, Vector3 head)
    {
        if (World.Seen.Camera is not { } camera) return;
        var at = camera.ToScreen(head);
        var place = new Vector2(at.X, at.Y);
        if (at.Z <= 0 || Vector2.Clamp(place, Vector2.Zero, World.Screen.Size) != place) return;
        Bubble.Node.Position = at with { Z = 0 };
        Bubble.Node.Active = true;
        Bubble.SetStr(words);
        Bubble.Show(3);
    }

    /// <summary>He says something when nothing else is going on.</summary>
    async Routine ICaptainTips()
    {
        while (true)
        {
            await Wait.Seconds(GameRandom.Range(10, 20));
            if (HasDialog || Frames.Count > 0 && Frames[^1].Node != BattleReadySceneMgr.Ins?.Node) continue;
            if (GameData.MyPlayerInfo is not { NowCaptain: > 0 and var captain }) continue;
            LetCaptainSay(LineOf(captain));
        }
    }
}
