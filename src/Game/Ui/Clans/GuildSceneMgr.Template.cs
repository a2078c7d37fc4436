using static Engine.Place;

namespace Korvane;

public sealed partial class GuildSceneMgr
{
    [Template("Scenes/GuildPanel")]
    static Node Build()
    {
        GuildSceneMgr clan = null!;
        clan = new GuildSceneMgr
        {
            Title = new LanguageLabel(),
            Tabs = new Choice(), ClanlessTabs = new Choice(),
            Panels = [GuildChatMgr.Build(), GuildMainMgr.Build(), SearchMgr.Build(), GuildBattleMgr.Build()],
            ChatDot = Widgets.Dot(), BattleDot = Widgets.Dot(), Dusk = new Image { Color = Palette.DeepInk },
        };
        Node tabs = Widgets.Choice("Tabs", Area(540, 42, 732, 66, Top), clan.Tabs, "[[home_chat]]", "[[clan_ours]]", "[[search]]", "[[clan_battles]]");
        tabs.Get("Page1").Add(clan.ChatDot);
        tabs.Get("Page4").Add(clan.BattleDot);
        return Widgets.Screen(clan, clan.Title, () => MenuMgr.Ins!.Close(clan), new ScreenFrame { Scenery = _ => Scenery() },
            new Node("Dusk", Fill) { clan.Dusk }, new Node("Pages", Fill) { clan.Panels },
            tabs, Widgets.Choice("ClanlessTabs", Area(684, 42, 552, 66, Top), clan.ClanlessTabs, "[[search]]", "[[clan_found]]"));
    }
}
