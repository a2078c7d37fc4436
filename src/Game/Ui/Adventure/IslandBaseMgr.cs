using static Engine.Place;

namespace Korvane;

/// <summary>An island's mark on the chart: that it is done, or when it opens.</summary>
public sealed class IslandBaseMgr : Component
{
    public required int Id { get; init; }

    /// <summary>How far before the island's middle it stands, in metres.</summary>
    public required float Shore { get; init; }

    public required Node CompletedIcon { get; init; }
    public required Node LockItem { get; init; }
    public required LanguageLabel LockText { get; init; }

    public static IslandBaseMgr Build(int id)
    {
        const int volcano = 4;
        var text = new LanguageLabel();
        var mark = new IslandBaseMgr
        {
            Id = id, Shore = id == volcano ? 62 : 38, LockText = text,
            CompletedIcon = new Node("CompletedIcon", Fill) { Widgets.Picture("Disc", Fill, "Skin/MarkDone"), Widgets.Icon("Icon", Box(50, 50), "check") },
            LockItem = new Node("LockItem", Fill)
            {
                Widgets.Picture("Disc", Fill, "Skin/MarkShut"), Widgets.Icon("Icon", Box(50, 50), "lock"),
                Widgets.Label("Text", Box(260, 44).On(Bottom).Around(Top), text, Lettering.Title.At(34)),
            },
        };
        _ = new Node($"Island{id}", Box(84, 84).On(BottomLeft).Around(Middle)) { mark, mark.CompletedIcon, mark.LockItem };
        return mark;
    }

    /// <param name="current">The island of the current quest.</param>
    /// <param name="isLookedAt">Then a finished one needs no mark.</param>
    public void ChangeState(int current, bool isLookedAt)
    {
        string? reason = WhyShut(current);
        LockItem.Active = reason != null;
        if (reason != null) LockText.UpdateValue(reason);
        CompletedIcon.Active = Id < current && !isLookedAt && reason == null;
    }

    /// <summary>The lock grows, shakes and is gone.</summary>
    public async Routine PlayerUnlockAnim()
    {
        LockItem.Active = true;
        LockText.UpdateValue("");
        await LockItem.ScaleTo(1.5f, 0.5f);
        await LockItem.ScaleTo(1, 0.15f);
        foreach (var (roll, seconds) in ((float, float)[])[(15, 0.04f), (-30, 0.08f), (30, 0.08f), (-30, 0.08f), (15, 0.04f)]) await LockItem.RollBy(roll, seconds).Eased(Ease.Linear);
        LockItem.Active = false;
    }

    /// <summary>What is still to be done before it opens; nothing when it is open.</summary>
    string? WhyShut(int current)
    {
        var (me, island) = (GameData.MyPlayerInfo!, Config.island.Of(Id));
        if (me.Lv < island.UnlockPlayerLv) return $"[[lv]]\u00A0{island.UnlockPlayerLv}";
        if (GameData.GetArenaLvByScore(me.BestScore) < island.UnlockArenaLv) return $"[[league_lv{island.UnlockArenaLv}]]";
        if (Id <= current) return null;
        return Id == current + 1 ? "[[unlock_soon]]" : "";
    }
}
