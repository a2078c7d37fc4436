namespace Korvane;

/// <summary>Counts down to the battle: a number a second, the last three called out, and off. Both sides meet at that moment.</summary>
public sealed class StartUI : Component
{
    /// <summary>From where the panels come in.</summary>
    const float Away = 1300;

    public required Text NumText { get; init; }
    public required Node Go { get; init; }

    /// <summary>The own side and the other one, with who leads them.</summary>
    public required Node Panel1 { get; init; }

    /// <inheritdoc cref="Panel1"/>
    public required Node Panel2 { get; init; }

    public required Image Icon1 { get; init; }
    public required Image Icon2 { get; init; }

    protected override void OnShown()
    {
        NumText.Node.Active = Go.Active = Panel1.Active = Panel2.Active = false;
        Run(Count((int)Remaining - 1));
    }

    double Remaining => BattleInfo.Ins.BeginTime - Time.Real;

    /// <summary>After a stall of more than a second it leaves numbers out: the battle begins on time.</summary>
    async Routine Count(int last)
    {
        for (; last > 0; last = Math.Min(last, (int)Math.Ceiling(Remaining)) - 1)
        {
            if (last <= 3) SoundMgr.Play(SoundMgr.BeginBattle(last));
            await SetNum(last);
        }
        SoundMgr.Play("BeginBattleGo");
        await PlayStart();
        await Wait.Seconds(1.1f);
        BattleUI.Ins!.ShowControl();
    }

    async Routine SetNum(int n)
    {
        NumText.Content = $"{n}";
        NumText.Node.Active = true;
        NumText.Node.Scale = 3.5f;
        await NumText.Node.ScaleTo(1.5f, 0.5f).Eased(Ease.Linear);
        await Wait.Seconds(0.4f);
        NumText.Node.Active = false;
        await Wait.Seconds(0.1f);
    }

    /// <summary>The panels rush together, and the sign bursts between them.</summary>
    async Routine PlayStart()
    {
        var own = BattleInfo.Ins.MyInfo;
        Icon1.Sprite = ShipResources.GetCaptainSprById(own.CaptainCfgId);
        Icon2.Sprite = BattleInfo.Ins.Players.Find(player => player.TeamID != own.TeamID) is { } other ? ShipResources.GetCaptainSprById(other.CaptainCfgId) : null;
        Go.Active = Panel1.Active = Panel2.Active = true;
        Go.Scale = 0;
        (float left, float right) = (Panel1.AnchoredX, Panel2.AnchoredX);
        (Panel1.AnchoredX, Panel2.AnchoredX) = (left - Away, right + Away);
        await Wait.All(Panel1.SlideXTo(left, 0.15f), Panel2.SlideXTo(right, 0.15f));
        await Go.ScaleTo(1.15f, 0.18f);
        await Go.ScaleTo(1, 0.07f);
    }
}
