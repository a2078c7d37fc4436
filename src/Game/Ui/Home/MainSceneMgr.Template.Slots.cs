using static Engine.Place;

namespace Korvane;

/// <summary>The places for chests, in the middle of the lower edge.</summary>
partial class MainSceneMgr
{
    static ChestSlot Slot(int idx)
    {
        var gems = new Text(Lettering.Number.At(25));
        var slot = new ChestSlot
        {
            Idx = idx,
            Bg = new Image(),
            Box = new Image(),
            Glow = Widgets.Hidden(Widgets.Picture("Glow", Box(330, 330), "Skin/Glow")),
            Chosen = Widgets.Hidden(Widgets.Picture("Chosen", Fill, "Skin/Chosen")),
            Light = Widgets.Hidden(Widgets.Picture("Light", Box(126, 126).At(0, 26), "Skin/Rays")),
            OpenText = new LanguageLabel(),
            OpenBtn = new Image("Skin/ButtonConfirm"),
            RemainingTime = new Countdown(),
            NeedDiamond = gems,
            DiamondPanel = Widgets.Price("DiamondPanel", Inset(6, 4, 6, 0), gems, "gems", 25),
            AdPanel = Widgets.Icon("AdPanel", Inset(6, 6, 6, 4), "advert"),
            OpenBoxBg = new Node("OpenBoxBg", Inset(8, 10, 8, 136)) { new Image("Skin/ButtonPlain") },
            MvpTag = Widgets.Picture("MvpTag", Box(42, 56).On(TopLeft).At(4, 6), "Skin/Pennant"),
            MvpBack = Widgets.Picture("MvpBack", Box(140, 140).At(0, 16), "Skin/Glow"),
            AdIcon = Widgets.Icon("AdIcon", Box(46, 46).On(TopRight).Around(Middle).At(-22, -20), "advert"),
            UnlockTips = new LanguageLabel(),
        };
        With(slot.OpenBoxBg, slot.DiamondPanel, slot.AdPanel);
        Widgets.Pressed($"Box{idx}", Area(684 + (idx - 1) * 164, 852, 144, 192, Bottom), null, On(home => home.OpenBox(idx)),
            slot.Glow,
            slot.Chosen,
            new Node("Bg", Fill) { slot.Bg },
            slot.MvpBack,
            slot.Light,
            new Node("Box", Fill) { slot.Box },
            new Node("OpenBtn", Inset(8, 8, 8, 134)) { slot.OpenBtn },
            Widgets.Label("OpenText", Inset(14, 12, 14, 138), slot.OpenText, Lettering.Title.At(26)),
            new Node("RemainingTime", Inset(4, 52, 4, 104)) { new Text(Lettering.Number.At(26)), slot.RemainingTime },
            slot.OpenBoxBg, slot.MvpTag, slot.AdIcon,
            Widgets.Hidden(new Node("UnlockTips", Box(158, 66).On(Top).Around(Bottom))
            {
                new Image("Skin/SpeechBelow"), Widgets.Label("Text", Inset(10, 4, 10, 4), slot.UnlockTips, Lettering.Body.At(24)),
            }))
            .Add(slot);
        return slot;
    }
}
