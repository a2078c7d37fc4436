using static Engine.Place;

namespace Korvane;

/// <summary>Somebody comes by with a question: he floats on the upper edge of the plate on which it stands.</summary>
public abstract class TeamCall : BaseDialog
{
    /// <summary>Names who asks.</summary>
    public required LanguageLabel Content { get; init; }

    protected static MenuMgr Menu => MenuMgr.Ins!;

    protected abstract Routine Answer();

    void Agree()
    {
        SoundMgr.Play("ButtonOn");
        Run(Answer());
    }

    /// <param name="visitor">Placed from the middle of his water line.</param>
    protected static Node Make(TeamCall call, string yes, params Node[] visitor) => Widgets.Dialog(call, Area(420, 624, 1080, 372, Middle), new Image("Skin/DialogPlate"),
        new Node("Visitor", Box(0, 0).On(Top).At(0, 15)) { visitor },
        Widgets.Picture("Waves", new(TopLeft, TopRight, Middle, new(0, -10), new(-15, 75)), "Skin/WavesNear"),
        new Node("Paper", Inset(30, 144, 30, 66)) { new Image("Skin/Card"), Widgets.Label("Content", Inset(36, 9, 36, 6), call.Content, Lettering.Chapter.At(50)) },
        Widgets.TextButton("Close", Spot(30, 246, 498, 96), "[[not_now]]", Widgets.On(() => call.CloseAnim("ButtonOff")), size: 42),
        Widgets.TextButton("Agree", Spot(552, 246, 498, 96), yes, Widgets.On(call.Agree), "Action", size: 46));
}
