namespace Korvane;

/// <summary>Rewards fly to where they are kept, and the amounts there count up as they arrive.</summary>
public sealed partial class MenuMgr
{
    const float Rate = GameConfig.AnimationTimeRate;
    const int Batch = 10, MostBatches = 3;

    /// <summary>How far icons scatter, in canvas units.</summary>
    const float Scatter = 110;

    int _countUps;

    /// <summary>Coins fly from there to the purse, which counts up to what the player has.</summary>
    /// <param name="toC">By way of the middle of the screen.</param>
    public void AnimationGetGold(Node fromT, bool toC) =>
        CountUp(TopMgr.Gold, GameData.MyPlayerInfo!.Gold, new("gold", fromT, toC), "GoldChange");

    /// <param name="gemNum">So many more than are shown; 0 counts up to what the player has.</param>
    /// <inheritdoc cref="AnimationGetGold"/>
    public void AnimationGetDiamond(Node fromT, int gemNum, bool toC) =>
        CountUp(TopMgr.Gem, gemNum > 0 ? TopMgr.Gem.Value + gemNum : GameData.MyPlayerInfo!.Gem, new("gems", fromT, toC), "DiamondChange");

    /// <summary>Flies what the player has got to where it is kept. He has it already.</summary>
    /// <inheritdoc cref="AnimationGetGold"/>
    public void Fly(Prize prize, Node from, bool toC = false)
    {
        switch (prize.Kind)
        {
            case PrizeKind.Gold: AnimationGetGold(from, toC); break;
            case PrizeKind.Gem: AnimationGetDiamond(from, 0, toC); break;
            default:
                var icon = new Node("Prize", Engine.Place.Box(110, 110)) { new Image(prize.Sprite) };
                MainCanvas.Add(icon);
                icon.Position = from.Middle;
                if (Msm is { Node.IsShown: true } home && Front == null) Play(FlyItem(icon, home.Node.Get("Bottom/" + ButtonOf(prize.Kind)), toC));
                else Play(Rise(icon));
                break;
        }
    }

    static string ButtonOf(PrizeKind kind) => kind switch
    {
        PrizeKind.CrewToken or PrizeKind.Sailor => "CrewBtn",
        PrizeKind.CaptainPieces => "TavernBtn",
        _ => "DockBtn",
    };

    /// <summary>Where its button is not to be seen, it rises and is gone.</summary>
    static async Routine Rise(Node icon)
    {
        await icon.ScaleTo(1.4f, 0.3f * Rate);
        await Wait.Seconds(0.5f * Rate);
        SoundMgr.Play("NumChanged");
        await Wait.All(icon.SlideYTo(icon.AnchoredY + 160, 0.5f * Rate), icon.Get<Image>().FadeTo(0, 0.5f * Rate));
        icon.Destroy();
    }

    void CountUp(Amount shown, long target, Flight flight, string sound)
    {
        long gain = target - shown.Value;
        if (gain <= 0)
        {
            Set(shown, target, sound);
            return;
        }
        for (int i = Math.Min((int)Math.Log10(gain), MostBatches); i > 0; i--) Launch(Batch);
        Launch((int)(gain % Batch));
        Play(CountUp(shown, target, Math.Min(gain, Batch) * 0.1f * Rate));

        void Launch(int icons)
        {
            for (int i = 0; i < icons; i++) Play(Fly(flight, i * 0.1f * Rate));
        }
    }

    async Routine CountUp(Amount shown, long target, float seconds)
    {
        if (_countUps++ == 0) RaisePurses(true);
        try
        {
            await Wait.Seconds(2.1f * Rate);
            long from = shown.Value;
            await shown.Node.Animate(seconds, () => t => shown.Value = from + (long)((target - from) * (double)t));
            await Wait.Seconds(0.5f * Rate);
        }
        finally
        {
            if (--_countUps == 0) RaisePurses(false);
        }
    }

    /// <summary>While they count, they are in front of dialogs, and keep no touch from those.</summary>
    void RaisePurses(bool isRaised)
    {
        CanTouch = TopPanel.Get<Group>().TakesTouches = !isRaised;
        TopPanel.Index = (isRaised ? DialogPanel : LeftMenuPanel).Index;
        ShowWhatIsInFront();
    }

    /// <summary>The screen or dialog that hides the home panel.</summary>
    Node? Front
    {
        get
        {
            var screen = Frames.LastOrDefault()?.Node;
            return DialogPanel.Children.Reverse().TakeWhile(dialog => dialog != screen).FirstOrDefault(IsAlone) ?? screen;
        }
    }

    /// <summary>Most large screens have purses of their own, and so have dialogs in which one spends.</summary>
    Purses? FrontPurses => Front?.Find<Purses>() is { Gold.Active: true } purses ? purses : null;

    Node PurseOf(string icon) => FrontPurses is { } purses
        ? (icon == "gold" ? purses.Gold : purses.Gems).Get("Icon")
        : TopMgr.Node.Get($"Right/{(icon == "gold" ? "GoldBtn" : "DiamondBtn")}/Image");

    async Routine Fly(Flight flight, float delay)
    {
        var icon = new Node("Icon", Engine.Place.Box(64, 64)) { new Image("Icon/" + flight.Icon) };
        MainCanvas.Add(icon);
        icon.Position = flight.From.Middle;
        var stop = (flight.ToMiddle ? MainPanel : flight.From).Middle + Scattered(Scatter);
        await Wait.All(icon.MoveTo(stop, 0.8f * Rate).After(delay), icon.ScaleTo(1.5f, 0.8f * Rate).After(delay));
        await Wait.Seconds(0.8f * Rate);
        await Wait.All(icon.MoveTo(PurseOf(flight.Icon).Middle, 0.5f * Rate), icon.ScaleTo(1, 0.5f * Rate));
        SoundMgr.Play("NumChanged");
        icon.Destroy();
    }

    /// <summary>Some icons jump up from one place of a screen and gather at another.</summary>
    public void Gather(string icon, int count, Node from, Node goal)
    {
        for (int i = 0; i < count; i++) Play(FlyOver(icon, i * 0.1f * Rate, from, goal));
    }

    async Routine FlyOver(string icon, float delay, Node from, Node goal)
    {
        var flying = new Node("Icon", Engine.Place.Box(64, 64)) { new Image("Icon/" + icon) };
        MainCanvas.Add(flying);
        flying.Position = from.Middle;
        await flying.MoveTo(from.Middle + Scattered(Scatter), 0.2f * Rate).After(delay);
        await Wait.Seconds(0.1f * Rate);
        if (goal.Exists()) await flying.MoveTo(goal.Middle, 0.5f * Rate);
        flying.Destroy();
    }

    async Routine FlyItem(Node icon, Node goal, bool toC)
    {
        float size = icon.Scale;
        if (toC) await Wait.All(icon.ScaleTo(1.15f * size, Rate), icon.MoveTo(MainPanel.Middle + Scattered(2 * Scatter), Rate));
        else await icon.ScaleTo(1.15f * size, 0.5f * Rate);
        await Wait.Seconds(0.8f * Rate);
        await Wait.All(icon.MoveTo(goal.Middle, Rate), icon.ScaleTo(0.5f * size, Rate));
        SoundMgr.Play("NumChanged");
        icon.Destroy();
    }

    Vector3 Scattered(float distance) =>
        new Vector3(GameRandom.Range(-distance, distance), GameRandom.Range(-distance, distance), 0) * MainCanvas.Get<Canvas>().Factor;

    readonly record struct Flight(string Icon, Node From, bool ToMiddle);
}
