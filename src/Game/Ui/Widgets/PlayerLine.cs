using static Engine.Place;

namespace Korvane;

/// <summary>
/// How a player stands in every list: his place, his league, flag and name, and perhaps a word below. A press opens his profile. What the
/// list is about comes to the right of it, on the same row.
/// </summary>
public sealed class PlayerLine : Component
{
    public required Image Row { get; init; }
    public required Text Rank { get; init; }
    public required Image Medal { get; init; }
    public required Image League { get; init; }
    public required Image Flag { get; init; }
    public required Text Name { get; init; }

    /// <summary>Its job, or where he is.</summary>
    public required LanguageLabel Below { get; init; }

    public long Id { get; private set; }

    /// <summary>It lies on paper, not on a row of its own.</summary>
    public bool IsOnPaper { get; set; }

    /// <summary>It is what one has chosen of the list.</summary>
    public bool IsChosen { get; set; }

    public bool IsOwn => Id == GameData.MyPlayerInfo!.Id;

    bool IsLit => IsOwn || IsChosen;
    bool IsLight => IsLit || IsOnPaper;

    /// <param name="place">From 1; 0 in a list without places.</param>
    public void Show(long id, string name, string region, int score, int place = 0)
    {
        Id = id;
        (Row.Sprite, Row.Alpha) = (IsLit ? "Skin/RowChosen" : "Skin/Row", IsLit || !IsOnPaper ? 1 : 0);
        League.Sprite = MenuMgr.GetRankSprsSpr(GameData.GetArenaLvByScore(score) - 1);
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(region));
        Name.Content = name;
        if (place == 0) return;
        Medal.Node.Active = place <= 3;
        Medal.Sprite = $"Skin/PlaceMedal{Math.Min(place, 3)}";
        Rank.Content = $"{place}";
        (Rank.Color, Rank.OutlineColor) = place <= 3 ? (Palette.Parchment, Palette.DeepInk) : (Palette.ParchmentShade, Color.White with { A = 0 });
    }

    public void Say(string words, Color colour, params string[] values)
    {
        Below.Value = words;
        Below.UpdateParams(values);
        Below.Get<Text>().Color = IsLight ? Palette.Wood : colour;
    }

    /// <summary>His job in the clan, in its colour.</summary>
    public void SayJob(Msg.ClanJob job) => Say($"[[guild_job{Math.Max(1, (int)job)}]]", ColourOf(job));

    /// <summary>Where he is, for who may know it.</summary>
    /// <param name="state">0 he is there, below that he fights, above it the seconds since he was. Null to keep it to oneself.</param>
    public void ShowState(int? state)
    {
        const int day = 86400;
        Below.Node.Active = state != null;
        Name.Node.AnchoredY = state != null ? Name.Node.Height * 0.34f : 0;
        switch (state)
        {
            case null: break;
            case < 0: Say("[[in_battle]]", Palette.Warn.Lighter(0.2f)); break;
            case 0: Say("[[online]]", Palette.Confirm.Lighter(0.35f)); break;
            case < day: Say("[[offline1]]", Palette.ParchmentShade); break;
            default: Say("[[offline2]]", Palette.ParchmentShade, $"{Math.Min(state.Value / day, 7)}"); break;
        }
    }

    /// <summary>On dark rows.</summary>
    public static Color ColourOf(Msg.ClanJob job) => job switch
    {
        Msg.ClanJob.Leader => Palette.Gold,
        Msg.ClanJob.DeputyLeader => Palette.Quality[2].Lighter(0.4f),
        Msg.ClanJob.Elders => Palette.Confirm.Lighter(0.45f),
        _ => Palette.Own.Lighter(0.3f),
    };
}

static partial class Widgets
{
    /// <summary>A player's score, for his line.</summary>
    public static Node Score(Place place, Text score)
    {
        (score.FontSize, score.Align) = (place.Size.Y * 0.66f, Align.Left);
        return new("Score", place) { Icon("Cup", Column(place.Size.Y), "trophy"), new Node("Value", Inset(place.Size.Y * 1.2f, 0, 0, 0)) { score } };
    }

    /// <param name="hasPlace">Room for his place in the list.</param>
    /// <param name="hasBelow">Room for a word below his name.</param>
    /// <param name="name">So wide may his name be.</param>
    /// <param name="more">What the list is about.</param>
    public static Node PlayerLine(Place place, out PlayerLine line, bool hasPlace, bool hasBelow, float name, params Node[] more)
    {
        float height = place.Size.Y, badge = Math.Min(78, height * 0.7f), flag = Math.Min(54, height * 0.56f), x = 20;
        PlayerLine made = null!;
        line = made = new PlayerLine
        {
            Row = new Image("Skin/Row"), Rank = new Text(Lettering.Number.At(28)), Medal = new Image(), League = new Image(),
            Flag = new Image(), Name = new Text(Lettering.Body.At(Math.Min(34, height * 0.34f)).In(Palette.Parchment)) { Align = Align.Left, HasMarkup = false },
            Below = new LanguageLabel(),
        };
        var ranking = new Node("Ranking", Box(54, 46).On(Left).At(x - 3, 0)) { new Node("Medal", Box(46, 46)) { made.Medal }, new Node("Rank", Fill) { made.Rank } };
        ranking.Active = hasPlace;
        if (hasPlace) x += 66;
        float text = x + badge + flag + 28;
        var row = new Node("Player", place)
        {
            made, made.Row, On(() => PlayerInfoSceneMgr.Show(made.Id)), ranking,
            new Node("League", Box(badge, badge).On(Left).At(x, 0)) { made.League },
            new Node("Flag", Box(flag, flag * 2 / 3).On(Left).At(x + badge + 12, 0)) { made.Flag },
            new Node("Name", Box(name, height * 0.5f).On(Left).At(text, hasBelow ? height * 0.17f : 0)) { made.Name },
            Label("Below", Box(name, height * 0.36f).On(Left).At(text, height * -0.21f), made.Below, Lettering.Small.At(Math.Min(26, height * 0.28f)), Align.Left),
        };
        row.Get("Below").Active = hasBelow;
        row.Add(more);
        return row;
    }
}
