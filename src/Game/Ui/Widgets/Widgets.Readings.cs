using static Engine.Place;

namespace Korvane;

/// <summary>What is read: amounts, levels, progress, time.</summary>
static partial class Widgets
{
    /// <summary>How much one has of something; the plus leads to more.</summary>
    public static Node Purse(string name, Place place, string icon, Text amount, Button? more = null)
    {
        float height = place.Size.Y;
        (amount.FontSize, amount.Align) = (height * 0.54f, Align.Right);
        var purse = new Node(name, place)
        {
            new Node("Hollow", Inset(height * 0.5f, 6, more == null ? 0 : height * 0.4f, 6)) { new Image("Skin/Purse") { TakesTouches = true } },
            new Node("Amount", Inset(height * 1.05f, 6, more == null ? height * 0.25f : height * 0.88f, 6)) { amount },
            Icon("Icon", Box(height + 4, height + 4).On(Left), icon),
        };
        if (more != null) purse.Add(RoundButton("More", Box(height * 0.72f, height * 0.72f).On(Right).At(0, -1), "plus", more, "Confirm"));
        return purse;
    }

    /// <summary>Shows how far something is by the filling's Fill, from 0 to 1.</summary>
    /// <param name="colour">Own, Enemy, Gold, Action or Confirm.</param>
    /// <param name="marks">In how many pieces it is split, 2 to 10: a player counts pieces faster than he judges lengths.</param>
    /// <param name="figure">Written over it by the manager.</param>
    public static Node Bar(string name, Place place, Image filling, string colour = "Own", int marks = 1, Text? figure = null)
    {
        filling.Sprite = "Skin/Bar" + colour;
        var bar = new Node(name, place) { Picture("Track", Fill, "Skin/Bar"), new Node("Fill", Fill) { filling } };
        if (marks > 1) bar.Add(Picture("Marks", Fill, $"Skin/Marks{marks}"));
        if (figure == null) return bar;
        figure.FontSize = Math.Min(30, place.Size.Y * 0.82f);
        bar.Add(new Node("Text", Inset(8, 0, 8, 0)) { figure });
        return bar;
    }

    /// <summary>A heading on a folded ribbon, some 92 high.</summary>
    public static Node Ribbon(string name, Place place, LanguageLabel title, string look = "Ribbon")
    {
        float height = place.Size.Y;
        return new(name, place)
        {
            Picture("Cloth", Fill, "Skin/" + look), Label("Text", Inset(height, height * 0.26f, height, height * 0.06f), title, Lettering.Heading.At(height * 0.5f)),
        };
    }

    /// <summary>What there is to know, each line beside its picture.</summary>
    /// <param name="key">Of the lines, without the number behind it.</param>
    public static Node Rules(Place place, string key, string[] icons, params string[] values) => new("Rules", place)
    {
        icons.Select((icon, i) => new Node($"Rule{i + 1}", new(new(0, 1 - (i + 1f) / icons.Length), new(1, 1 - (float)i / icons.Length), Middle, default, default))
        {
            Icon("Icon", Box(114, 114).On(Left).At(6, 0), icon),
            new Node("Text", Inset(156, 12, 0, 12))
            {
                new Text(Lettering.Body.At(32)) { Align = Align.Left }, new LanguageRtl(), new LanguageLabel { Value = $"[[{key}{i + 1}]]", Params = values },
            },
            i == icons.Length - 1 ? [] : new Node[] { Picture("Line", new(BottomLeft, BottomRight, Bottom, default, new(0, 3)), "Skin/Line") },
        }).ToArray(),
    };

    public static Node LevelShield(string name, Place place, Text level)
    {
        level.FontSize = place.Size.Y * 0.46f;
        return new Node(name, place) { Picture("Shield", Fill, "Skin/LevelShield"), new Node("Text", Inset(4, place.Size.Y * 0.14f, 4, place.Size.Y * 0.04f)) { level } };
    }

    /// <summary>Something waits here: a red dot, wider with the number of things in it.</summary>
    public static Node Badge(string name, Place place, Text? number = null)
    {
        var badge = new Node(name, place) { new Image("Skin/Badge") };
        if (number == null) return badge;
        number.FontSize = place.Size.Y * 0.66f;
        badge.Add(new Node("Text", Inset(4, 1, 4, 1)) { number });
        return badge;
    }

    /// <summary>The card of anything that can be owned. Its frame tells the quality: <c>frame.Sprite = "Skin/Quality3"</c>.</summary>
    public static Node QualityCard(string name, Place place, Image frame, params Node[] contents)
    {
        frame.Sprite ??= "Skin/Quality1";
        return new Node(name, place) { frame, contents };
    }

    /// <summary>One of many in a list.</summary>
    public static Node Row(string name, Place place, params Node[] contents) => new(name, place) { new Image("Skin/Row"), contents };

    /// <summary>The chosen one is of light parchment, and cream words on it turn into ink.</summary>
    public static void Mark(this Image row, bool isChosen) => row.Sprite = isChosen ? "Skin/RowChosen" : "Skin/Row";

    /// <summary>Time that runs down.</summary>
    public static Node Timer(string name, Place place, Text time)
    {
        float height = place.Size.Y;
        time.FontSize = height * 0.56f;
        return new Node(name, place)
        {
            Picture("Well", Fill, "Skin/Timer"),
            Icon("Icon", Box(height * 0.76f, height * 0.76f).On(Left).At(height * 0.12f, 0), "clock"),
            new Node("Text", Inset(height * 1.05f, 0, height * 0.4f, 0)) { time },
        };
    }

    /// <summary>When there will be new things to buy.</summary>
    public static Node NewGoodsIn(string name, Place place, Countdown countdown) => Timer(name, place, countdown, "[[refresh_time]]");

    /// <summary>Time that runs down, and to what.</summary>
    public static Node Timer(string name, Place place, Countdown countdown, string label)
    {
        float height = place.Size.Y;
        var time = new Text(Lettering.Number.At(height * 0.6f)) { Align = Align.Right };
        var timer = Timer(name, place, time);
        var words = timer.Get("Text");
        words.Add(countdown);
        timer.Add(Words("Label", Inset(height * 1.05f, 0, height * 3.6f, 0), label, Lettering.Small.At(height * 0.46f).In(Palette.Parchment), Align.Left));
        return timer;
    }

    /// <summary>Something to see and nothing more.</summary>
    public static Node Picture(string name, Place place, string sprite) => new(name, place) { new Image(sprite) };
}
