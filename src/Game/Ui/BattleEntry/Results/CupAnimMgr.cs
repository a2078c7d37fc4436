namespace Korvane;

/// <summary>The trophy with the change of the player's score. It swells in the middle and then flies to its place at the foot.</summary>
public sealed class CupAnimMgr : Component
{
    public required LanguageLabel Title { get; init; }
    public required Text Num { get; init; }
    public required Node Light { get; init; }
    public required Image Cup { get; init; }

    public void Show(bool isWon)
    {
        Title.Value = isWon ? "[[win]]" : "[[lose]]";
        Cup.Material = isWon ? null : "grey";
        Light.Active = isWon;
    }

    /// <param name="foot">Shows the figure from then on.</param>
    public async Routine PlayAnim(Node foot)
    {
        var group = Get<Group>();
        (Node.Active, Node.Scale, group.Alpha) = (true, 0.4f, 0);
        _ = Light.RollBy(-180, 30).Eased(Ease.Linear).Looping(Loop.Onward);
        await Wait.All(Node.ScaleTo(1.1f, 0.25f), group.FadeTo(1, 0.2f));
        await Node.ScaleTo(1, 0.12f);
        await Wait.Seconds(1.2f);
        await Wait.All(Node.MoveTo(foot.Position, 0.6f), Node.ScaleTo(0.25f, 0.6f), group.FadeTo(0, 0.2f).After(0.4f));
        (foot.Active, foot.Scale) = (true, 0.8f);
        await foot.ScaleTo(1.2f, 0.2f);
        await foot.ScaleTo(1, 0.3f);
    }
}
