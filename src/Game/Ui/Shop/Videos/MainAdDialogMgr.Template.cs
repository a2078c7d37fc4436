using static Engine.Place;

namespace Korvane;

partial class MainAdDialogMgr
{
    [Template("Scenes/MainAdDialog")]
    static Node Build()
    {
        MainAdDialogMgr videos = null!;
        var time = new Text(Lettering.Number);
        LanguageLabel des = new(), text = new();
        Node[] frames = [.. Enumerable.Range(0, Rd.AdGemTimes).Select(i => Frame(i, chest => videos.ShowBox(chest)))];
        var watch = Widgets.TextButton("Btn", Box(396, 132).On(BottomLeft).Around(Middle).At(0, -104), text, Widgets.On(() => videos.Receive()), "Action", "advert", 60);
        var pass = Widgets.RoundButton("Pass", Box(78, 78).On(Right).At(-18, 0), "arrow-right", Widgets.On(() => videos.ShowVipDialog()));
        videos = new MainAdDialogMgr { Items = frames, Btn = watch, BtnText = text, RemainingText = new Countdown(), Des = des, BpBg = pass };
        var timer = Widgets.Timer("Time", Area(36, 48, 288, 60, TopLeft), time);
        time.Node.Add(videos.RemainingText);
        return Widgets.Showcase(videos, "[[video_title]]", () => videos.CloseAnim("ButtonOff"), null,
            new Node("Film", Inset(-700, 300, -700, 264)) { new Image("Skin/Film") },
            new Node("Frames", Area(48, 342, 1824, 360, Middle)) { frames, watch },
            timer,
            new Node("Note", Area(360, 918, 1200, 108, Bottom))
            {
                new Image("Skin/Plate"), Widgets.Icon("Icon", Box(90, 90).On(Left).At(15, 0), "battle-pass"),
                Widgets.Label("Des", Inset(126, 12, 120, 12), des, Lettering.Body.At(30).In(Palette.Parchment)), pass,
            });
    }

    static Node Frame(int i, Action<int> look)
    {
        var prize = Prize.OfVideo(Rd, i);
        bool isChest = prize.Kind == PrizeKind.Chest;
        const float width = 346;
        var card = new Node("Card", Fill)
        {
            new Image($"Skin/Quality{prize.Quality}"), new Node("Icon", Inset(40, 90, 40, 24)) { new Image(prize.Sprite) },
            isChest ? Widgets.Words("Num", Inset(16, 18, 16, 278), "[[parts_chest]]", Lettering.Title.At(44))
                : new Node("Num", Inset(16, 18, 16, 278)) { new Text(Lettering.Number.At(48)) { Content = $"{prize.Num}" } },
        };
        if (isChest) card.Add(Widgets.On(() => look(prize.Id)));
        return new Node("Frame", Box(width, 360).On(Left).Around(Middle).At(i * (width + 24) + width / 2, 0))
        {
            card,
            new Node("Icon", Box(0, 0)),
            Widgets.Picture("Shade", Inset(6, 6, 6, 6), "Skin/Taken"), Widgets.Picture("Chosen", Fill, "Skin/Chosen"),
            Widgets.Icon("CompletedIcon", Box(110, 110).At(0, 20), "check"), Widgets.Icon("Lock", Box(60, 60).On(TopRight).At(-12, -12), "lock"),
        };
    }
}
