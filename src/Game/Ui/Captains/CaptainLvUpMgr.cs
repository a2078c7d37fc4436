using static Engine.Place;

namespace Korvane;

/// <summary>A captain has been promoted: the crew carries him on their shoulders, and all caps fly.</summary>
public sealed class CaptainLvUpMgr : Component
{
    const float Hold = 0.8f, Fade = 0.2f, Carry = 0.9f;

    /// <summary>From left to right: where from the middle, how large, how far turned.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] _caps =
    [
        (-810, 138, 120, 24), (-738, 390, 90, -38), (-570, 12, 144, -20), (-540, 258, 108, 52), (-390, 462, 78, -14),
        (324, 420, 84, 30), (420, 138, 120, -28), (534, 336, 96, 12), (636, 0, 144, 28), (738, 210, 108, -48), (852, 414, 84, 20),
    ];

    public required Image Icon { get; init; }
    public required Node Rays { get; init; }
    public required Node Caps { get; init; }
    public required Node[] Crowd { get; init; }

    public int NewLv { get; private set; }

    public void Init(int captain, int newLv)
    {
        Icon.Sprite = ShipResources.GetCaptainCardSprById(captain);
        NewLv = newLv;
    }

    protected override void OnStarted() => Play(Present());

    async Routine Present()
    {
        var group = Get<Group>();
        group.Alpha = 0;
        _ = Rays.RollBy(-360, 60).Eased(Ease.Linear).Looping(Loop.Onward);
        for (int i = 0; i < Crowd.Length; i++) _ = Crowd[i].SlideYTo(Crowd[i].AnchoredY + 24 + i % 3 * 8, 0.24f + i % 4 * 0.03f).Looping(Loop.PingPong);
        for (int i = 0; i < Caps.Children.Length; i++) Throw(Caps.Children[i], i);
        var captain = Icon.Node;
        float rest = captain.AnchoredY;
        captain.AnchoredY = rest - 420;
        _ = captain.SlideYTo(rest, Carry * 0.6f);
        await group.FadeTo(1, Fade);
        await Wait.Seconds(Carry * 0.5f);
        await ShowLevel();
        await Wait.Seconds(Hold);
        await group.FadeTo(0, Fade);
        Node.Destroy();
    }

    /// <summary>Up from the crowd, to where it turns in the air.</summary>
    static void Throw(Node cap, int index)
    {
        float rest = cap.AnchoredY;
        cap.AnchoredY = rest - 600;
        cap.SlideYTo(rest, 0.7f).After(index * 0.05f);
        cap.RollBy(index % 2 == 0 ? 360 : -360, 5).Eased(Ease.Linear).Looping(Loop.Onward);
    }

    async Routine ShowLevel()
    {
        var banner = Resources.Load<LvUpAnimMgr>().Node;
        banner.Get<LvUpAnimMgr>().NewLv(NewLv, null);
        banner.Get("Arrow").Active = false;
        banner.Get("Text").Get<Text>().Color = Palette.Gold;
        banner.Place = Box(420, 300).On(Bottom).Around(Middle).At(0, 405);
        banner.Scale = 2.4f;
        Node.Add(banner);
        await Wait.Until(() => !banner.Exists());
    }

    [Template("Scenes/CaptainLvUpPanel")]
    static Node Build()
    {
        Node[] far = [.. Enumerable.Range(0, 17).Select(i => Sailor(-1248 + i * 156, 18 + i % 2 * -18, 264, i * 5 + 2))];
        Node[] near = [.. Enumerable.Range(0, 15).Select(i => Sailor(-1260 + i * 180, -144 - i % 3 * 15, 324, i * 3 + 1))];
        var panel = new CaptainLvUpMgr
        {
            Icon = new Image(), Rays = Widgets.Picture("Rays", Box(2500, 2500).At(0, 110), "Skin/Rays"), Crowd = [.. far, .. near],
            Caps = new Node("Caps", Fill) { _caps.Select((cap, i) => Cap($"Cap{i + 1}", cap.X, cap.Y, cap.Size, cap.Turn)).ToArray() },
        };
        return new Node("CaptainLvUpPanel", Fill)
        {
            panel, new Group(), new Node("Sky", Fill) { new Image { Color = Palette.Sky.Mix(Palette.Horizon, 0.25f), TakesTouches = true } },
            Widgets.Picture("Light", Box(2000, 2000).At(0, 110), "Skin/Halo"), panel.Rays, panel.Caps, new Node("Far", Fill) { far },
            new Node("Icon", Box(960, 936).On(Bottom).At(0, 120)) { panel.Icon }, new Node("Near", Fill) { near },
            new Node("Shade", new(BottomLeft, BottomRight, Bottom, default, new(0, 300))) { new Image("Skin/Depth") { Alpha = 0.4f } },
        };
    }

    static Node Cap(string name, float x, float y, float size, float turn)
    {
        var cap = Widgets.Picture(name, Box(size, size * 0.56f).At(x, y), "Skin/SailorCap");
        cap.Roll = turn;
        return cap;
    }

    /// <param name="foot">His lower edge, from the picture's.</param>
    static Node Sailor(float x, float foot, float height, int look) => Widgets.Picture("Sailor", Box(height * 0.72f, height).On(Bottom).At(x, foot), $"Skin/Sailor{look % 6 + 1}");
}
