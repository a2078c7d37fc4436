using static Engine.Place;

namespace Korvane;

partial class GiftsSceneMgr
{
    const float Width = 480, Height = 620;

    /// <summary>Where the next one hangs, where taken ones lie, and where others come from. All have one size, and are scaled.</summary>
    static readonly Vector2 _near = new(0, 10);

    static readonly Vector2[] _taken = [new(-690, -210), new(-360, -260), _near], _coming = [_near, new(430, 90), new(690, 20)];
    const float Small = 0.56f;

    [Template("Scenes/GiftsPanel")]
    static Node Build()
    {
        GiftsSceneMgr gifts = null!;
        var time = new Text(Lettering.Number);
        var des = new LanguageLabel();
        gifts = new GiftsSceneMgr
        {
            Btns = [.. Enumerable.Range(1, GameData.Gifts).Select(i => Gift(i, () => gifts.ReceiveGift(i)))], RemainingTime = new Countdown(), Des = des,
            Light = new Node("Light", Box(1100, 1100).At(0, 0)) { new Image("Skin/Rays"), new Turning() },
            ReceiveBtn = Widgets.TextButton("Receive", Area(720, 894, 480, 138, Bottom), "[[receive]]",
                Widgets.On(() => gifts.ReceiveGift(GameData.GiftStep)), "Action", "advert", 72),
            RemainigTimeBg = Widgets.Timer("Time", Area(780, 900, 360, 78, Bottom), time),
        };
        time.Node.Add(gifts.RemainingTime);
        return Widgets.Showcase(gifts, "[[gifts_title]]", () => gifts.CloseAnim("ButtonOff"), null,
            gifts.Light, new Node("Gifts", Fill) { gifts.Btns.Reverse().ToArray() }, gifts.ReceiveBtn, gifts.RemainigTimeBg,
            Widgets.Label("Des", Area(460, 1034, 1000, 38, Bottom), des, Lettering.Small.At(26)));
    }

    static Node Gift(int step, Action look)
    {
        var chest = ChestContents.Of(GameData.GiftChest(step), GameData.MyArenaLv());
        return Widgets.Pressed($"Gift{step}", Box(Width, Height), null, Widgets.On(look),
            Widgets.Picture("Raft", Box(640, 260).At(0, -190), "raft"),
            new Node("Gull", Fill)
            {
                Widgets.Picture("Ropes", Box(240, 170).At(0, 126), "Skin/GiftRopes"), Widgets.Picture("Bird", Box(640, 240).On(Top).At(0, 60), "post_gull"),
            },
            Widgets.Picture("Chest", Box(420, 370).At(0, -40), ShipResources.GetGiftSpr(chest.Grade, chest.IsCaptains)),
            Widgets.Icon("ReceivedIcon", Box(170, 170).At(0, -30), "check"),
            Widgets.Words("Name", Box(Width, 72).On(Bottom).At(0, -10), $"[[free_chest{step}]]", Lettering.Title.At(54)));
    }
}
