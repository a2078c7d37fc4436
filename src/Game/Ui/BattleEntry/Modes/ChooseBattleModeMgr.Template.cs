using static Engine.Place;

namespace Korvane;

/// <summary>The battle large, all else around it. Whoever presses a bill is on his way.</summary>
public sealed partial class ChooseBattleModeMgr
{
    [Template("Scenes/ChooseBattleMode")]
    static Node Build()
    {
        ChooseBattleModeMgr modes = null!;
        var events = Bill("Btn4", Spot(900, 36, 912, 402), "PosterEvents", 96, "[[unlock_condition]]", () => modes.Btn4Callback());
        var team = Bill("Btn2", Spot(900, 474, 284, 384), "PosterTeam", 78, "[[fight_unlock]]", () => modes.Btn2Callback(), "[[modes_team]]");
        var pve = Bill("Btn3", Spot(1214, 474, 284, 384), "PosterExpedition", 78, "[[unlock_condition]]", () => modes.Btn3Callback(), "[[modes_expedition]]");
        var training = Bill("Training", Spot(1528, 474, 284, 384), "PosterTraining", 78, "", () => modes.ToTraining(), "[[modes_training]]");
        var battle = Bill("Btn1", Spot(36, 36, 828, 822), "PosterBattle", 204, "", () => modes.Btn1Callback());
        modes = new ChooseBattleModeMgr
        {
            Battle = battle, Team = team, Pve = pve, Events = events,
            MatchView = new Node("Match", Fill),
            ActiveMatchName = new LanguageLabel(), ShipName = new LanguageLabel(), RemainingLabel = new LanguageLabel(),
            Icon = new Image(),
            RemainingTime = new Countdown(),
        };
        battle.Node.Add(Face());
        DrawMatch(modes);
        return Widgets.Screen(modes, "[[modes_title]]", () => modes.Close(), null, new Node("Wall", Area(36, 150, 1848, 894, Middle))
        {
            new Image("Skin/Planks"), battle.Node, events.Node, team.Node, pve.Node, training.Node,
        });
    }

    /// <summary>The large button of the large bill: it is what most come for.</summary>
    static Node Face() => new("Face", Foot(21, 16, 176))
    {
        new Image("Skin/ButtonAction"),
        Widgets.Caption("Text", Inset(24, 12, 24, 6), new LanguageLabel { Value = "[[home_battle]]" }, Lettering.Button.At(96), "battle"),
    };

    static Bill Bill(string name, Place place, string picture, float foot, string opens, Action go, string title = "")
    {
        var bill = new Bill
        {
            Picture = new Image("Skin/" + picture),
            Pins = new Image("Skin/Pins"),
            Btn = Widgets.On(go),
            LockView = new Node("Lock", Inset(15, foot, 15, 15)),
            UnlockText = new LanguageLabel { Value = opens },
            Dot = Widgets.Dot(),
        };
        bill.LockView.Active = false;
        bill.LockView.Add(Widgets.Icon("Icon", Box(84, 84).At(0, 30), "lock"));
        bill.LockView.Add(new Node("Opens", Box(246, 52).At(0, -44))
        {
            new Image("Skin/Well"), Widgets.Label("Text", Inset(12, 4, 12, 4), bill.UnlockText, Lettering.Small.In(Palette.Parchment)),
        });
        // The paper is no part of the button, which fades while it is locked.
        var node = Widgets.Pressed(name, place, null, bill.Btn,
            Widgets.Picture("Paper", Fill, "Skin/Card"), new Node("Picture", Inset(15, foot, 15, 15)) { bill.Picture }, new Node("Pins", Fill) { bill.Pins },
            new Node("GuideRect", Fill), bill.LockView, bill.Dot);
        node.Add(bill);
        if (title != "") node.Add(Widgets.Words("Name", Foot(18, 8, foot - 16), title, Lettering.Chapter));
        return bill;
    }

    static void DrawMatch(ChooseBattleModeMgr modes)
    {
        modes.MatchView.Add(new Node("Icon", Inset(300, 108, 300, 24)) { modes.Icon });
        modes.MatchView.Add(Widgets.Label("Ship", Box(400, 48).On(BottomLeft).At(36, 108), modes.ShipName, Lettering.Title.At(34), Align.Left));
        modes.MatchView.Add(Widgets.Label("About", Box(190, 48).On(BottomRight).At(-294, 28), modes.RemainingLabel, Lettering.Body.In(Palette.Wood), Align.Right));
        modes.MatchView.Add(new Node("Timer", Box(264, 60).On(BottomRight).At(-24, 22))
        {
            new Image("Skin/Timer"),
            Widgets.Icon("Clock", Box(46, 46).On(Left).At(7, 0), "clock"),
            new Node("Text", Inset(63, 0, 18, 0)) { new Text(Lettering.Number.At(32)), modes.RemainingTime },
        });
        modes.Events.Node.Add(modes.MatchView);
        modes.Events.Node.Add(Widgets.Label("Name", Box(400, 64).On(BottomLeft).At(24, 18), modes.ActiveMatchName, Lettering.Chapter.At(48), Align.Left));
    }

    /// <summary>Along the lower edge of a bill.</summary>
    static Place Foot(float aside, float above, float height) => new(BottomLeft, BottomRight, Bottom, new(0, above), new(-2 * aside, height));
}
