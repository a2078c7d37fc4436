using static Engine.Place;

namespace Korvane;

/// <summary>What is said in a team's room: name and words in one line, as there is little space.</summary>
public sealed class TeamBattleChatTextItemUI : Component
{
    const float Lowest = 42;

    public required Text Content { get; init; }

    protected override void OnShown() => Fit();

    protected override void OnLateFrame() => Fit();

    void Fit()
    {
        float height = Math.Max(Lowest, Content.PreferredHeight + 6);
        if (Node.Height != height) Node.Height = height;
    }

    public static Node Make(ChatText said, MyTeamBattleChat line)
    {
        string colour = line.SenderId == GameData.MyPlayerInfo!.Id ? "#FFD34A" : "#8FD3F0";
        var words = new Text(Lettering.Body.At(28).In(Palette.Parchment))
        {
            Content = $"<color={colour}>{said.Name.Plain()}:</color> {said.Words.Plain()}", Align = Align.TopLeft, Shrinks = false,
        };
        return new("Line", Row(Lowest))
        {
            new TeamBattleChatTextItemUI { Content = words }, Widgets.Icon("LvIcon", Box(36, 36).On(TopLeft).At(0, -2), $"league-{said.League}"),
            Widgets.Picture("Flag", Box(36, 24).On(TopLeft).At(45, -8), said.Flag),
            new Node("Words", Inset(93, 0, 105, 3)) { words },
            new Node("Time", Box(90, 36).On(TopRight)) { new Text(Lettering.Small) { Content = ChatText.TimeOf(line.SendAt), Align = Align.Right } },
        };
    }
}
