namespace Korvane;

/// <summary>
/// Leads the player through something new in the menu, from one button to the next. The screens on the way tell it what he has
/// done, by the number of the step: guide and step in one, so that 1502 is the second step of guide 15.
/// </summary>
public sealed partial class Guide4MainMgr : Component, ISingle<Guide4MainMgr>
{
    /// <summary>What the server hears of a guide that begins.</summary>
    const int Begun = 10_000;

    /// <summary>
    /// Seconds without getting on after which it lets the player go: the button won't come any more, or has been pressed in vain. The
    /// time that an answer takes is no part of them.
    /// </summary>
    const float Patience = 6;

    /// <summary>Seconds in which the player sees what he has done.</summary>
    const float Moment = 1.2f;

    /// <summary>Pixels after which a press has become a drag.</summary>
    const float Slip = 8;

    const int MousePointer = 0;

    float _waited;
    Vector2? _pressedAt;
    bool _isAsking, _isTried, _leadsToSea;

    public static Guide4MainMgr? Ins => ISingle<Guide4MainMgr>.Ins;

    public required Spotlight Light { get; init; }
    public required Talk Talk { get; init; }
    public required Hint Hint { get; init; }
    public required Sentence Tips { get; init; }

    /// <summary>The ship or captain that it is about.</summary>
    public int ShipId { get; set; }
    public int CaptainId { get; set; }

    /// <summary>What a later step points at.</summary>
    public Node? TempTarget { get; set; }

    /// <summary>Its number in the table of guides.</summary>
    public int Type { get; private set; }

    public Node? Target { get; private set; }

    /// <summary>Its rows that are in use, and the one that is due.</summary>
    public IReadOnlyList<Config.guide.Types.Record> Records { get; private set; } = [];

    public int Step { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public int GetStep() => Step < Records.Count ? Type * 100 + Records[Step].Step : 0;

    /// <summary>The guide that stands at this step, if there is one.</summary>
    public static Guide4MainMgr? At(int step) => Ins is { } guide && guide.GetStep() == step ? guide : null;

    /// <summary>Goes one step on if a guide stands at this one.</summary>
    public static void StepOn(int step, Node? target) => At(step)?.NextStep(target, 1);

    /// <param name="target">What its first pointing step is about.</param>
    public void Begin(int type, Node? target)
    {
        (Type, Target, Step) = (type, target, 0);
        Records = [.. Config.guide.All.Where(row => row.Type == type && row.Active == 1)];
        if (Records.Count == 0)
        {
            GiveUp();
            return;
        }
        GameData.IsGuide = true;
        Show();
        Run(MainClient.Ins!.CompleteGuideStep(GetStep() + Begun));
    }

    /// <summary>The player has done what the step asks for.</summary>
    /// <param name="target">What the next one points at.</param>
    /// <param name="steps">Rows that it goes on: some may have been done before.</param>
    public void NextStep(Node? target, int steps)
    {
        if (_isAsking) return;
        if (_lessons.TryGetValue(GetStep(), out int battle))
        {
            GoToGuide(battle);
            return;
        }
        if (_tails.Contains(GetStep()))
        {
            Node.Destroy();
            return;
        }
        if (_ends.Contains(GetStep()))
        {
            SendOverToServer();
            return;
        }
        Step += steps;
        if (_silent.Contains(GetStep()))
        {
            SendOverToServer();
            return;
        }
        Target = _waysBack.Contains(GetStep()) ? WayBack() : target;
        Show();
    }

    /// <summary>Something has to be done once more.</summary>
    public void PreStep(Node? target, int steps)
    {
        (Target, Step) = (target, Math.Max(0, Step - steps));
        Show();
    }

    /// <summary>The player has done what it teaches: the server is told, and it ends, or closes with a word.</summary>
    public void SendOverToServer()
    {
        if (!_isAsking) Play(GuideOver());
    }

    protected override void OnFrame()
    {
        if (Step >= Records.Count || _isAsking) return;
        // A question that nobody has foreseen goes first.
        bool isAsked = Menu.TopDialog?.Find<PromptDialogMgr>() != null;
        Node.Get<Group>().Alpha = isAsked ? 0 : 1;
        Node.Get<Group>().TakesTouches = !isAsked && Light.Node.Active;
        // The screen that he leaves may still be there for a moment.
        if (_waysBack.Contains(GetStep()) && Target is not { IsShown: true } && WayBack() is { IsShown: true } back)
        {
            Target = back;
            Show();
        }
        if (!isAsked && !Menu.Loading.Node.Active && Look == StepLook.Points) CheckPatience();
        if (!isAsked && Talk.TakeAnswer()) Tap();
    }

    /// <summary>
    /// Who has pressed what lies in the light, and is no further, can't do it, for whatever reason. Who has only dragged there, or
    /// slipped off it, has pressed nothing yet; who pressed before the light stood meant something else.
    /// </summary>
    void CheckPatience()
    {
        if (Light.IsStanding && Input.Touched is { } at) _pressedAt = Input.Pick(at)?.FindAbove<Guide4MainMgr>() == null ? Input.Mouse : null;
        if (_pressedAt is { } from)
        {
            bool isHeld = Input.IsPressed(MousePointer);
            if (!isHeld) _isTried = true;
            if (!isHeld || Vector2.Distance(Input.Mouse, from) > Slip) _pressedAt = null;
        }
        _waited = _isTried || Target is not { IsShown: true } || !Target.Exists() ? _waited + Time.RealDelta : 0;
        if (_waited > Patience) GiveUp();
    }

    /// <summary>A guide that has been left comes again. The battle that it leads to is a lesson until its end.</summary>
    protected override void OnDestroyed()
    {
        if (!_leadsToSea) GameData.IsGuide = false;
        if (MenuMgr.Ins is { } menu && !menu.HasDialog && MainSceneMgr.Ins is { Node.IsShown: true } home) home.Run(CheckNext(home));
    }

    /// <summary>Its place has to be free first.</summary>
    static async Routine CheckNext(MainSceneMgr home)
    {
        await Wait.Frame;
        home.CheckGuide();
    }

    /// <summary>It comes again when the server next tells which guides are open; until then he does what he likes.</summary>
    void GiveUp()
    {
        GameData.GuidSteps.Remove(Type);
        Node.Destroy();
    }

    void Show()
    {
        Node.ToFront();
        (_waited, _pressedAt, _isTried) = (0, null, false);
        string words = $"[[guide{Type}_{Records[Step].Step}]]";
        Talk.Hush();
        Hint.Hide();
        Tips.Say(Look == StepLook.Tells ? words : "");
        (Light.Node.Active, Light.IsDusk) = (Look != StepLook.Tells, _greetings.Contains(GetStep()));
        Light.Lit = Look == StepLook.Points ? Target : null;
        if (Look == StepLook.Talks) Talk.Say(words);
        else if (Look == StepLook.Points && Target != null) Hint.Point(Target, words, legend: Target.FindAbove<ShipModules>()?.Node ?? Target.FindAbove<OpenBoxDialogMgr>()?.TimeValue.Node);
    }

    void Tap()
    {
        if (Look == StepLook.Talks && Talk.IsHeard) NextStep(Target, 1);
    }

    async Routine GuideOver()
    {
        _isAsking = true;
        (Light.Node.Active, int type) = (false, Type);
        Talk.Hush();
        Hint.Hide();
        // Whoever sails meanwhile has been heard all the same.
        var report = MainClient.Ins!.Run(MainClient.Ins.CompleteGuide(type));
        await Menu.Busy(Answered(report));
        _isAsking = false;
        GameData.IsGuide = false;
        if (!_keyActions.Contains(GetStep()))
        {
            Node.Destroy();
            return;
        }
        Step++;
        if (Step >= Records.Count)
        {
            // Once the harbour is free, its greetings go on.
            await Wait.Until(() => !Menu.HasDialog);
            Node.Destroy();
            return;
        }
        await Celebrated();
        Target = _waysBack.Contains(GetStep()) ? WayBack() : null;
        Show();
    }

    /// <summary>What the player has just achieved is his moment: nothing is said over it, and nothing pressed by mistake.</summary>
    async Routine Celebrated()
    {
        _isAsking = Light.Node.Active = true;
        Light.Lit = null;
        Node.Get<Group>().Alpha = 0;
        await Wait.Seconds(Moment);
        await Wait.Until(() => ShipsDetailSceneMgr.Ins is not { IsAnimation: true } && Menu.Opened<CaptainLvUpMgr>() == null);
        Node.Get<Group>().Alpha = 1;
        _isAsking = false;
    }

    static async Routine Answered(Job report) => await Wait.Until(() => !report.IsRunning || !MainClient.Ins!.Connected);

    /// <param name="battle">1 crossbow, 2 ram, 3 flame.</param>
    void GoToGuide(int battle)
    {
        _leadsToSea = true;
        GameData.SetBattleKind();
        (GameData.IsGuide, GameData.GuideBattleMode, GameData.IsReconnectBattle) = (true, battle, false);
        World.Scenes.LoadAsync("loading");
    }

    /// <summary>Each screen has a button of its own for it.</summary>
    Node? WayBack()
    {
        if (TempTarget is { IsShown: true }) return TempTarget;
        return Menu.OtherLayer.Children.LastOrDefault(screen => screen.Active)?.Find("Head/Back") ?? TempTarget;
    }
}
