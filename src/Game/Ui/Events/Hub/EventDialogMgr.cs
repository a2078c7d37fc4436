using static Engine.Place;

namespace Korvane;

/// <summary>An event that greets the player. When it closes, the chain of pop-ups goes on.</summary>
sealed class EventDialogMgr : BaseDialog
{
    const float FarewellTime = 1.6f;

    public required EventKind Event { get; init; }

    /// <summary>Where it stands in the chain.</summary>
    public required TPopWindowsType Step { get; init; }

    /// <summary>Where the event's picture belongs.</summary>
    public required Node Pos { get; init; }

    /// <summary>It has sent the player to the shop.</summary>
    public bool LeadsAway { get; set; }

    public void Close() => CloseAnim("ButtonOff");

    /// <summary>A greeting that has given its gift goes by itself, but not while the player reads about another one.</summary>
    public static async Routine Farewell(Node greeting)
    {
        await Wait.Seconds(FarewellTime);
        await Wait.Until(() => MenuMgr.Ins!.TopDialog == greeting);
    }

    protected override void OnCreated()
    {
        Node.Get("Head/Title/Text").Get<LanguageLabel>().UpdateParams("");
        Event.Open(Pos);
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is not { } menu || menu.CheckIndex != (int)Step) return;
        if (LeadsAway) menu.PauseChain();
        else menu.CheckIndex++;
    }

    [Template("Scenes/NewSignDialog")]
    static Node NewSign() => Build(EventKind.NewSign, TPopWindowsType.NewSign, hasPlate: true);

    [Template("Scenes/AnniversaryDialog")]
    static Node Anniversary() => Build(EventKind.Anniversary, TPopWindowsType.Anniversary);

    [Template("Scenes/TimeLimitSignDialog")]
    static Node Festival() => Build(EventKind.Festival, TPopWindowsType.TimeLimitSign);

    [Template("Scenes/TopUpDialog")]
    static Node TopUp() => Build(EventKind.TopUp, TPopWindowsType.TopUpDialog);

    [Template("Scenes/CustomizePackDialog")]
    static Node OwnPack() => Build(EventKind.OwnPack, TPopWindowsType.CustomizePackDialog);

    [Template("Scenes/GiveSkinTokenDialog")]
    static Node SkinTokens() => Build(EventKind.SkinTokens, TPopWindowsType.GiveSkinToken);

    [Template("Scenes/NewPlayerScoreDialog")]
    static Node Score() => Build(EventKind.Score, TPopWindowsType.NewPlayerScore);

    /// <param name="hasPlate">Under what is no thing of its own.</param>
    static Node Build(EventKind kind, TPopWindowsType step, bool hasPlate = false)
    {
        var dialog = new EventDialogMgr { Event = kind, Step = step, Pos = new Node("Pos", hasPlate ? Inset(24, 18, 24, 18) : Inset(48, 24, 48, 174)) };
        return Widgets.Showcase(dialog, $"[[{kind.Title}]]", dialog.Close, new ScreenFrame(),
            hasPlate ? new Node("Plate", Inset(288, 24, 288, 174)) { new Image("Skin/Plate"), dialog.Pos } : dialog.Pos);
    }
}
