using static Engine.Place;

namespace Korvane;

/// <summary>A mode's pointer is the template "Scenes/ModePointer" with its number.</summary>
static class GoalPointers
{
    const float Size = 84;

    [Template("Scenes/ModePointer1")]
    static Node Stronghold()
    {
        var tip = Tip();
        var cue = new FootholdCueUI
        {
            ArrImage = Turning(tip), Tip = tip, FlagProcess = new Image("Skin/MedalFull") { FillKind = FillKind.Radial },
            FlagOk = new Node("FlagOk", Box(40, 40).On(BottomRight)) { new Image("Icon/check") },
        };
        return new Node("FootholdCue")
        {
            new Group { TakesTouches = false }, cue, cue.ArrImage,
            new Node("Medal", Box(Size, Size))
            {
                new Image("Skin/Medal"), new Node("Fill", Fill) { cue.FlagProcess }, new Node("Flag", Box(42, 42)) { new Image("Skin/GoalFlag") }, cue.FlagOk,
            },
        };
    }

    [Template("Scenes/ModePointer3")]
    static Node Escort()
    {
        var tip = Tip();
        var cue = new Mode3ArrowUI { ArrImage = Turning(tip), Tip = tip, Bg = new Image("Skin/MarkDot"), Arrow = new Image() };
        return new Node("Mode3Arrow")
        {
            new Group { TakesTouches = false }, cue, cue.ArrImage, new Node("Bg", Box(Size, Size)) { cue.Bg, new Node("Arrow", Box(54, 54)) { cue.Arrow } },
        };
    }

    static Image Tip() => new("Skin/MarkArrow");

    /// <summary>The tip stands below the pointer's middle and turns about it.</summary>
    static Node Turning(Image tip) => new("ArrImage", Box(0, 0)) { new Node("Tip", Box(40, 28).At(0, -Size / 2 - 20)) { tip } };
}
