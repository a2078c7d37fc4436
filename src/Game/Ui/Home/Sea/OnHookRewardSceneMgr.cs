using Msg;

namespace Korvane;

/// <summary>What the supply ship has gathered while the player was away: she lies at the pier, and her cargo stands on it.</summary>
public sealed partial class OnHookRewardSceneMgr : BaseDialog, IHoldsPrizes
{
    const int LastIsland = 10;
    const float Between = 0.3f, Landing = 1.5f;

    readonly List<PrizeCard> _cards = [];
    bool _isReceived;

    public required Node Cells { get; init; }
    public required Text Des { get; init; }
    public required LanguageLabel IslandName { get; init; }

    /// <summary>Unloads her.</summary>
    /// <param name="isSimple">Everything flies to its place at once; else this dialog shows it first.</param>
    public static void Collect(bool isSimple)
    {
        var menu = MenuMgr.Ins!;
        if (GameData.ClanMatchRoomId != 0 || isSimple && !menu.CanTouch) return;
        if (isSimple) SoundMgr.Play("ButtonOn");
        menu.Play(Unload(isSimple));
    }

    /// <summary>The answer has credited all of it.</summary>
    public void Init(GetOnHookRewardsA cargo)
    {
        Des.Content = GameData.GetRemainingTime(cargo.OnHookDurTime);
        IslandName.UpdateValue($"[[island_name{Math.Min(LastIsland, QuestChain.Island)}]]");
        for (int i = 0; i < cargo.Rewards.Count; i++)
        {
            Cells.Add(Widgets.Prize("Cell", PlaceOf(i, cargo.Rewards.Count), out var card));
            card.Prize = Prize.Of(cargo.Rewards[i]);
            _cards.Add(card);
        }
    }

    public IEnumerable<Prize> Held => _isReceived ? [] : _cards.Select(card => card.Prize);

    public void Receive()
    {
        if (_isReceived) return;
        _isReceived = true;
        SoundMgr.Play("ButtonOn");
        foreach (var card in _cards) card.Fly();
        Play(CloseLater());
    }

    /// <summary>On to the island of the current quest.</summary>
    public void Go()
    {
        if (_isReceived) return;
        _isReceived = true;
        SoundMgr.Play("ButtonOn");
        var menu = MenuMgr.Ins!;
        menu.ShowPurses(isChange: true);
        CloseAnim();
        menu.ChangeToAdventure();
    }

    protected override void OnDestroyed() => End();

    static async Routine Unload(bool isSimple)
    {
        var menu = MenuMgr.Ins!;
        var cargo = await menu.Busy(MainClient.Ins!.GetOnHookReward());
        if (cargo.OnHookDurTime > 0) GameData.MyPlayerInfo!.LimitHookTime = GameData.Now;       // refused, it all waits on board
        GameData.HasChanged();
        if (!isSimple && cargo.Rewards.Count > 0)
        {
            menu.ForceOpen<OnHookRewardSceneMgr>(dialog => dialog.Init(cargo));
            return;
        }
        End();
        if (MainSceneMgr.Ins is not { } home) return;
        foreach (var reward in cargo.Rewards)
        {
            menu.Fly(Prize.Of(reward), home.OnHookTips, toC: true);
            await Wait.Seconds(Between);
        }
    }

    static void End()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.OnHook } menu) menu.CheckIndex++;
    }

    async Routine CloseLater()
    {
        await Wait.Seconds(Landing);
        CloseAnim();
    }
}
