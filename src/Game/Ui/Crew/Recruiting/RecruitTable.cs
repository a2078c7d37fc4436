using static Engine.Place;

namespace Korvane;

using Rules = Config.sailor_config.Types.Record;

/// <summary>A table before the tavern where sailors sign on, for gold or for gems. Now and then one of them costs nothing.</summary>
public sealed class RecruitTable : Component
{
    public required bool IsGold { get; init; }
    public required Button One { get; init; }
    public required Image OneFace { get; init; }
    public required Node OnePrice { get; init; }
    public required Node OneFree { get; init; }
    public required Countdown Wait { get; init; }

    /// <summary>One for each until the draw with better chances.</summary>
    public required Image[] Drawn { get; init; }
    public required LanguageLabel Left { get; init; }

    public bool IsFree => GameData.GetNowTimeSpanSec(FreeTime) == 0;

    /// <summary>Whether the player can have one of them now.</summary>
    public bool IsWithinReach => IsFree || (IsGold ? Me.Gold >= Prices.GoldOnce : Me.Gem >= Prices.GemOnce);

    static MyPlayer Me => GameData.MyPlayerInfo!;

    static Rules Prices => Config.sailor_config.Row;

    DateTimeOffset FreeTime => IsGold ? Me.CrewFreeTime4Gold : Me.CrewFreeTime4Gem;

    public void Draw()
    {
        int drawn = (IsGold ? Me.CrewGoldRecruitTimes : Me.CrewGemRecruitTimes) % Recruits.Round;
        for (int i = 0; i < Drawn.Length; i++) (Drawn[i].Material, Drawn[i].Alpha) = i < drawn ? (null, 1) : ("grey", 0.5f);
        Left.UpdateParams($"{Recruits.Round - drawn}");
        OneFree.Active = IsFree;
        OnePrice.Active = !IsFree;
        OneFace.Sprite = IsFree ? "Skin/ButtonAction" : "Skin/ButtonPlain";
        Wait.End = FreeTime;
        Wait.Node.Parent!.Active = !IsFree;
    }

    /// <param name="ask">Told which kind the player wants.</param>
    public static RecruitTable Build(bool isGold, Place place, Action<RecruitKind> ask)
    {
        var free = isGold ? RecruitKind.GoldFree : RecruitKind.GemFree;
        string money = isGold ? "gold" : "gems";
        RecruitTable table = null!;
        table = new RecruitTable
        {
            IsGold = isGold, One = Widgets.On(() => ask(table.IsFree ? free : isGold ? RecruitKind.GoldOne : RecruitKind.GemOne)), OneFace = new Image("Skin/ButtonPlain"),
            OnePrice = Widgets.Price("Price", Spot(132, 84, 222, 66), new Text(Lettering.Number) { Content = $"{(isGold ? Prices.GoldOnce : Prices.GemOnce)}" }, money, 46),
            OneFree = Widgets.Words("Free", Spot(132, 84, 222, 66), "[[free]]", Lettering.Number.At(46)), Wait = new Countdown { About = "[[crew_free_in]]" },
            Drawn = [.. Enumerable.Range(0, Recruits.Round).Select(_ => new Image("Icon/crew-card"))], Left = new LanguageLabel { Value = "[[crew_better_in]]" },
        };
        var five = Widgets.Pressed("Five", Spot(468, 540, 372, 168), "Skin/ButtonPlain", Widgets.On(() => ask(isGold ? RecruitKind.GoldFive : RecruitKind.GemFive)),
            Widgets.Price("Price", Spot(132, 84, 222, 66), new Text(Lettering.Number) { Content = $"{(isGold ? Prices.GoldQuintic : Prices.GemQuintic)}" }, money, 46));
        var one = new Node("One", Spot(60, 540, 372, 168))
        {
            table.OneFace, table.One, new ButtonTouch { Img = table.OneFace, NormalColor = Color.White }, table.OnePrice, table.OneFree,
        };
        foreach (var (button, count) in (ReadOnlySpan<(Node, int)>)[(one, 1), (five, Recruits.Round)])
        {
            button.Add(Widgets.Icon("Card", Spot(24, 27, 108, 108), "crew-card"));
            button.Add(new Node("Count", Spot(132, 12, 222, 72)) { new Text(Lettering.Number.At(56)) { Content = $"×{count}" } });
        }
        var chances = isGold ? Prices.GoldQuinticProbability : Prices.GemQuinticProbability;
        var levels = Enumerable.Range(1, chances.Count - 1).Where(level => chances[level] > 0).ToArray();
        var words = new LanguageLabel { Value = "[[crew_recruit_levels]]", Params = [$"{levels.FirstOrDefault()}", $"{levels.LastOrDefault()}"] };
        _ = new Node(isGold ? "Gold" : "Gems", place)
        {
            table, new Follows(table.Draw) { Interval = 0.5f },
            new Node("Sailors", Fill)
            {
                ((int[])[0, 1, 3, 4]).Select(i => Widgets.Picture($"Sailor{i}", Spot(336 + (i - 2) * 165, 8 + i % 2 * 24, 228, 336), $"Skin/Sailor{(i + (isGold ? 3 : 6)) % 6 + 1}")).ToArray(),
            },
            Widgets.Icon("Pile", Spot(339, 69, 222, 222), money + "-pile-4"),
            new Node("Plate", Inset(24, 0, 24, 306)) { new Image("Skin/Plate") }, Widgets.Picture("Cloth", Spot(0, 264, 900, 54), isGold ? "Skin/TableRed" : "Skin/TableBlue"),
            new Node("Drawn", Spot(60, 372, 372, 66)) { table.Drawn.Select((card, i) => new Node($"Card{i + 1}", Spot(i * 75, 0, 66, 66)) { card }).ToArray() },
            Widgets.Label("Left", Spot(60, 441, 372, 36), table.Left, Lettering.Small.At(24).In(Palette.Parchment), Align.Left),
            new Node("Levels", Spot(468, 372, 372, 66))
            {
                Enumerable.Range(1, Sailors.Highest).Select(level => Shield(level, levels.Contains(level))).ToArray(),
            },
            Widgets.Label("LevelText", Spot(468, 441, 372, 36), words, Lettering.Small.At(24).In(Palette.Parchment), Align.Left),
            one, five, Widgets.Timer("Wait", Spot(60, 486, 372, 48), new Text(Lettering.Number.At(26))),
        };
        table.Node.Get("Wait/Text").Add(table.Wait);
        return table;
    }

    static Node Shield(int level, bool comes)
    {
        var shield = Widgets.LevelShield($"Lv{level}", Spot((level - 1) * 63, 0, 54, 63), new Text(Lettering.Number) { Content = $"{level}" });
        if (!comes) (shield.Get("Shield").Get<Image>().Material, shield.Get("Text").Get<Text>().Alpha) = ("grey", 0.5f);
        return shield;
    }
}
