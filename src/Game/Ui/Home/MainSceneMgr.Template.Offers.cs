using static Engine.Place;

namespace Korvane;

/// <summary>What is offered, below the purses: it is about them.</summary>
partial class MainSceneMgr
{
    static Node Offer(string name, Button button) => Widgets.Pressed(name, Area(1596, 144, 288, 126, TopRight), null, button);

    static void FillOffers(MainSceneMgr home)
    {
        var time = new Text(Lettering.Number);
        With(home.PromotionBtn,
            new Node("Frame", Fill) { home.PromotionFrame },
            new Node("Image", Inset(12, 14, 162, 12)) { home.PromotionPicture },
            Widgets.Label("Name", Inset(126, 66, 20, 18), home.PromotionName, Lettering.Title.At(30)),
            Widgets.Timer("Time", Box(146, 42).On(BottomRight).At(-18, 22), time));
        time.Node.Add(home.PromotionRemainingTime);
        With(home.HolidayPromotionBtn,
            Widgets.Picture("Bg", Fill, "holiday_promotion_main_bg"),
            new Node("PromotionIcon", Inset(12, 14, 162, 12)) { home.HolidayIcon },
            Widgets.Label("Name", Inset(126, 24, 20, 18), home.HolidayName, Lettering.Title.At(28)),
            new Node("ValueIcon", Box(66, 66).On(BottomLeft).At(-12, -9)) { home.HolidayValue });
        With(home.TopRow,
            Widgets.Hidden(home.PromotionBtn), Widgets.Hidden(home.HolidayPromotionBtn), Widgets.Hidden(home.VipBtn),
            Widgets.Pressed("AdGem", Area(1464, 144, 120, 120, TopRight), null, On(one => one.GetAdGem()),
                Medallion("Medallion"), MedallionIcon("Icon", "gems"), Widgets.Icon("Video", Box(44, 44).On(Top).Around(Middle).At(30, -64), "advert"),
                new Node("Bg", Box(120, 34).On(Top).At(0, -80)) { new Node("Text", Fill) { home.AdGem } }));
    }

    /// <summary>Three practice battles, and the chest that they earn.</summary>
    static Node Training(Node[] below)
    {
        var chest = Widgets.Picture("Chest", Fill, ShipResources.GetChestSpr(2, isForCaptains: false));
        var progress = new Image("Skin/BarConfirm");
        Node[] done = [.. Enumerable.Range(0, 3).Select(_ => Widgets.Icon("Done", Fill, "check"))];
        var training = new TrainingBtnMgr { Chest = chest, Progress = progress, Done = done, Below = below };
        var panel = Widgets.Pressed("TrainingPanel", Area(1596, 144, 288, 284, TopRight), "Skin/Plate", Widgets.On(training.OnClick),
            Widgets.Picture("Light", Box(250, 250).On(Top).Around(Middle).At(0, -106), "Skin/Rays"),
            new Node("Pos", Inset(66, 118, 66, 22)) { chest },
            Widgets.Words("Name", Inset(18, 76, 18, 166), "[[home_training_chest]]", Lettering.Title.At(30)),
            new Node("Bar", Inset(54, 35, 54, 235)) { new Image("Skin/Bar"), new Node("Filling", Fill) { progress } });
        for (int i = 0; i < done.Length; i++)
            panel.Add(new Node($"Step{i + 1}", Box(54, 54).On(Bottom).Around(Middle).At((i - 1) * 78, 42))
            {
                new Image("Skin/RoundPlain"),
                new Node("Text", Inset(8, 8, 8, 4)) { new Text(Lettering.Number.At(28)) { Content = $"{i + 1}" } },
                new Node("Check", Inset(9, 9, 9, 7)) { done[i] },
            });
        panel.Add(training);
        return panel;
    }
}
