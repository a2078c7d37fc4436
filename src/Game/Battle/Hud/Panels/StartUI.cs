namespace Korvane;

/// <summary>Counts down to the battle: a number a second, the last three called out, and off.</summary>
public sealed class StartUI : Component
{
    public required Text NumText { get; init; }
    public required Node Go { get; init; }

    protected override void OnShown()
    {
        NumText.Node.Active = Go.Active = false;
        Run(Count((int)(BattleInfo.Ins.BeginTime - Time.Real) - 1));
    }

    async Routine Count(int last)
    {
        for (; last > 0; last--)
        {
            if (last <= 3) SoundMgr.Play(SoundMgr.BeginBattle(last));
            await SetNum(last);
        }
        Go.Active = true;
        SoundMgr.Play("BeginBattleGo");
        Go.Scale = 0.4f;
        await Go.ScaleTo(1.15f, 0.18f);
        await Go.ScaleTo(1, 0.07f);
        await Wait.Seconds(1.25f);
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
}
