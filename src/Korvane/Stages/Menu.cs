/*
 * Opens the menu for a made-up player and, if asked, brings up a dialog or the left menu in it.
 * Scene fills GameData first and returns a node with Play, which makes the menu, waits a frame and
 * then calls Then.
 */
using Engine;

namespace Korvane;

/// <summary>The menu's frame with a player, and the dialogs that stand in it.</summary>
static class Menu
{
    [Template("Stages/Menu")]
    static Node Build() => Scene();

    [Template("Stages/Prompt")]
    static Node Prompt() => Scene(menu =>
    {
        menu.ShowPromptDialog("[[gold_not_enough]]", 2).SetBtn1Text("[[goto_shop]]");
        menu.ShowTips("[[make_friends_tips]]");
    });

    [Template("Stages/LeftMenu")]
    static Node LeftMenu() => Scene(menu => menu.ShowLeftMenu());

    static Node Scene(Action<MenuMgr>? then = null)
    {
        GameData.MyPlayerInfo = new MyPlayer { Id = 1_234_567, Name = "Juniper", Region = "GB", Lv = 12, Score = 486, BestScore = 512, Gold = 12_480, Gem = 345, NowShip = 1, NowCaptain = 1, FightTimes = 300 };
        return new Node("Stage") { new Play { Then = then } };
    }

    sealed class Play : Component
    {
        public Action<MenuMgr>? Then { get; init; }

        protected override void OnStarted() => Run(Begin());

        async Routine Begin()
        {
            Node.Add(World.Templates.Make("menu1")!);
            // Then works on MenuMgr.Ins, which has to be set by the time this frame is over.
            await Wait.Frame;
            Then?.Invoke(MenuMgr.Ins!);
        }
    }
}
