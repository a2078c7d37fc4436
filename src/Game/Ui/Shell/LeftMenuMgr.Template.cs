using static Engine.Place;

namespace Korvane;

partial class LeftMenuMgr
{
    const float EntryHeight = 78, Gap = 6, Edge = 24;

    [Template("Scenes/LeftMenu")]
    static Node Build()
    {
        (int Item, string Icon, string Text, Action<MenuMgr> Open)[] entries =
        [
            (LeftMenuMgr.Profile, "captains", "[[menu_profile]]", menu => menu.ShowRename()),
            (LeftMenuMgr.Mail, "mail", "[[mail_title]]", Open<MailSceneMgr>),
            (LeftMenuMgr.Achievement, "achievements", "[[achievement_title]]", Open<AchievementSceneMgr>),
            (LeftMenuMgr.Rank, "ranking", "[[ranks_title]]", Open<RankSceneMgr>),
            (LeftMenuMgr.Sign, "calendar", "[[sign_title]]", menu => menu.Open<SignSceneMgr>()),
            (LeftMenuMgr.Vip, "crown", "[[home_vip]]", menu => menu.ToVipShop()),
            (LeftMenuMgr.Share, "share", "[[share]]", menu => menu.ShowShare()),
            (LeftMenuMgr.Setting, "settings", "[[profile_settings]]", menu => menu.ShowSetting()),
        ];
        var vip = new Image("Icon/crown");
        var bg = new Node("Bg", Box(372, entries.Length * (EntryHeight + Gap) - Gap + 2 * Edge).On(TopLeft).At(0, -153)) { new Image("Skin/Plate") };
        var menu = new LeftMenuMgr { Bg = bg, VipIcon = vip };
        for (int i = 0; i < entries.Length; i++)
        {
            var (item, icon, text, open) = entries[i];
            bg.Add(Widgets.WithPadlock(Widgets.Pressed($"Item{item}",
                Row(EntryHeight).At(0, -Edge - i * (EntryHeight + Gap)) with { Size = new(-2 * Edge, EntryHeight) }, "Skin/Row",
                Widgets.On(() =>
                {
                    open(MenuMgr.Ins!);
                    menu.Hide();
                }),
                new Node("Icon", Box(60, 60).On(Left).At(18, 0)) { item == LeftMenuMgr.Vip ? vip : new Image("Icon/" + icon) },
                Widgets.Words("Text", Inset(96, 6, 24, 6), text, Lettering.Title.At(32), Align.Left),
                Widgets.Dot()), Box(42, 42).On(Left).Around(Middle).At(70, -18)));
        }
        var root = new Node("LeftMenu", Fill) { menu, bg };
        root.Active = false;
        return root;
    }

    static void Open<T>(MenuMgr menu) where T : Component
    {
        SoundMgr.Play("ButtonOn");
        menu.Open<T>();
    }
}
