using static Engine.Place;

namespace Korvane;

/// <summary>Friends at their berths, and through the glass those who may become some.</summary>
public sealed class FriendsSceneMgr : Component, ISingle<FriendsSceneMgr>
{
    public static FriendsSceneMgr? Ins => ISingle<FriendsSceneMgr>.Ins;

    public required Choice Tabs { get; init; }

    /// <summary>Friends, and the search.</summary>
    public required IReadOnlyList<Node> Panels { get; init; }

    protected override void OnCreated() => Tabs.Changed += Turn;

    protected override void OnStarted() => Show(Tabs.Open);

    internal void Turn(int page)
    {
        SoundMgr.Play("ButtonOn");
        Show(page);
    }

    internal void Show(int page)
    {
        Tabs.Open = page;
        Get<ScreenFrame>().Show(page == 0 ? FriendsPier.Build() : SpyGlass.Build());
        for (int i = 0; i < Panels.Count; i++) Panels[i].Active = i == page;
    }

    [Template("Scenes/FriendsPanel")]
    static Node Build()
    {
        FriendsSceneMgr friends = null!;
        friends = new FriendsSceneMgr { Tabs = new Choice(), Panels = [FriendsUIMgr.Build(), MakeFriendsUIMgr.Build()] };
        friends.Panels[1].Active = false;
        return Widgets.Screen(friends, "[[friends_title]]", () => MenuMgr.Ins!.Close(friends), new ScreenFrame { HasVeil = false },
            Widgets.Picture("DepthTop", Row(240), "Skin/DepthTop"), new Node("Panels", Fill) { friends.Panels },
            Widgets.Choice("Tabs", Area(684, 42, 552, 66, Top), friends.Tabs, "[[friends_title]]", "[[friends_find]]"));
    }
}
