namespace Korvane;

/// <summary>What the player has not reached yet is locked.</summary>
public sealed partial class MenuMgr
{
    static int ArenaLv => GameData.MyPlayerInfo is { } me ? GameData.GetArenaLvByScore(me.BestScore) : 0;

    static Config.unlock_sys.Types.Record Unlocks => Config.unlock_sys.Row;

    /// <summary>Locks what the player has not reached. What he reaches now opens when the menu next does.</summary>
    public void CheckUnlock()
    {
        if (GameData.MyPlayerInfo is not { } me) return;
        var need = Unlocks;
        var menu = LMM.Node;
        LockUntilArena(TopMgr.ShopBtn.Node, need.Shop);
        LockUntilArena(menu.Get($"Bg/Item{LeftMenuMgr.Rank}"), need.Rank);
        Lock(menu.Get($"Bg/Item{LeftMenuMgr.Sign}"), me.FightTimes < need.Sign, "[[fight_unlock]]", $"{need.Sign}");

        if (Msm?.Node is not { } home) return;
        LockUntilLv(home.Find("Bottom/GuildBtn"), need.Guild);
        LockUntilLv(home.Find("Bottom/CrewBtn"), need.Crew);
        LockUntilArena(home.Find("Bottom/BattlePassBtn"), need.BattlePass);
        LockUntilArena(home.Find("Bottom/QuestBtn"), need.Quest);
        Node chat = home.Get("Right/ChatBtn"), film = home.Get("Right/AdPormotionBtn");
        Show(home.Get("Right/AdventureBtn"), me.FightTimes >= need.Adventure, chat, film);
        Show(film, me.ShowAdPromotion && me.FightTimes >= need.AdPromotion);
    }

    /// <summary>Where a button is not there yet, those below it move up.</summary>
    static void Show(Node button, bool isOpen, params ReadOnlySpan<Node> below)
    {
        if (button.Active == isOpen) return;
        button.Active = isOpen;
        foreach (var next in below) next.AnchoredY += isOpen ? -button.Height : button.Height;
    }

    /// <summary>Whether he has reached this league. If not, he is told that it opens there.</summary>
    public bool IsOpenFrom(int arena)
    {
        if (ArenaLv >= arena) return true;
        ShowTips("[[unlock_condition]]", LanguagesTool.GetString($"league_lv{arena}"));
        return false;
    }

    static void LockUntilArena(Node? button, int arena) =>
        Lock(button, ArenaLv < arena, "[[unlock_condition]]", LanguagesTool.GetString($"league_lv{arena}"));

    static void LockUntilLv(Node? button, int lv) =>
        Lock(button, GameData.MyPlayerInfo!.Lv < lv, "[[unlock_condition]]", LanguagesTool.GetString("lv") + lv);

    /// <summary>A locked button is grey, has a padlock and says what opens it.</summary>
    static void Lock(Node? button, bool isLocked, string tips, string param)
    {
        if (button == null) return;
        foreach (var image in button.All<Image>()) image.Material = isLocked ? "grey" : null;
        if (button.Find("Lock") is { } padlock)
        {
            padlock.Active = isLocked;
            padlock.Get<Image>().Material = null;
        }
        var touch = button.Get<ButtonTouch>();
        touch.SetInteractable(!isLocked);
        touch.SetTipsText(isLocked ? tips : "", param);
    }
}
