namespace Korvane;

/// <summary>
/// Somebody who wants to know what every button does. He presses each one that he can reach, and comes back from wherever it leads him;
/// what begins a battle he leaves at once.
/// </summary>
sealed class CuriousWay
{
    const int Rounds = 4;

    /// <summary>Looks round home that find nothing new, before he has seen it all.</summary>
    const int Looks = 4;

    /// <summary>So often he tries to go back before he presses a button once more: some dialogs want to be answered.</summary>
    const int Tries = 8;

    /// <summary>No button is pressed more often for what lies behind it.</summary>
    const int Most = 6;

    static readonly string[] _leadsOut = ["[[leave_game]]"], _closes = ["Close", "Back", "Btn2"];

    readonly Dictionary<string, int> _pressed = [];

    /// <summary>What he had pressed last when he first saw a button.</summary>
    readonly Dictionary<string, string> _ways = [];

    string _last = "";

    /// <summary>Screens and dialogs that he has been to, by their templates.</summary>
    public SortedSet<string> Seen { get; } = [];

    /// <summary>Buttons to which the game had no more to say than that it opens some day.</summary>
    public SortedSet<string> Dead { get; } = [];

    /// <summary>Buttons after which there was nothing behind the panels.</summary>
    public SortedSet<string> Blinding { get; } = [];

    public static async Routine Start(Pilot pilot)
    {
        await StartWay.Go(pilot);
        await new CuriousWay().Go(pilot);
    }

    /// <summary>Looks round again and again. What the program holds after each time shows whether something is left behind.</summary>
    public static async Routine SpendEvening(Pilot pilot)
    {
        await StartWay.Go(pilot);
        for (int round = 1; round <= Rounds; round++)
        {
            await new CuriousWay().Go(pilot);
            await pilot.Picture($"round{round}");
        }
    }

    public async Routine Go(Pilot pilot)
    {
        for (int idle = 0, stuck = 0; idle < Looks;)
        {
            await Wait.RealSeconds(0.4f);
            if (pilot.World.Scenes.Name != "menu1") await ComeBack(pilot);
            if (MenuMgr.Ins is not { CanTouch: true, Loading.Node.Active: false } menu) continue;
            if (pilot.World.Seen.Camera == null) Blinding.Add(_last);
            if (menu.OtherLayer.Children.Concat(menu.DialogPanel.Children).FirstOrDefault(open => Seen.Add(open.Name)) is { } news) await pilot.Picture(news.Name);
            if (Next(pilot, isAgain: stuck > Tries) is { } button)
            {
                (idle, stuck) = (0, 0);
                await Press(pilot, button);
            }
            else if (EndlessWay.Next(pilot)?.FindAbove<MainSceneMgr>() != null) (idle, stuck) = (idle + 1, 0);
            else
            {
                stuck++;
                await GoBack(pilot);
            }
        }
    }

    static async Routine GoBack(Pilot pilot)
    {
        // From a clan's battle room no key leads back.
        if (GameData.ClanMatchRoomId != 0) await MainClient.Ins!.LeaveClanMatchRoom(GameData.ClanMatchRoomId);
        else pilot.World.Input.PressBack();
    }

    async Routine Press(Pilot pilot, Node button)
    {
        string name = _last = NameOf(button);
        _pressed[name] = _pressed.GetValueOrDefault(name) + 1;
        await pilot.Press(button);
        if (TextTipsMgr.Ins is { Label.Value: "[[unlock_soon]]" }) Dead.Add(name);
    }

    static async Routine ComeBack(Pilot pilot)
    {
        // The result of one that has ended without him waits until he has seen it.
        if (pilot.World.Scenes.Name is "loading" && GameData.GameOverDataTmp == null || PVPMgr.Ins.Exists()) pilot.World.Scenes.Load("to_menu");
        else await EndlessWay.Step(pilot);
    }

    /// <summary>
    /// One that is new to him, or else one that has led to something new before. Of buttons that are alike, as in a list, one will do. What
    /// closes a screen comes last there.
    /// </summary>
    Node? Next(Pilot pilot, bool isAgain)
    {
        var buttons = pilot.World.Root.All<Button>().Where(button => button is { Enabled: true, Interactable: true, Node.IsShown: true } && !LeadsOut(button.Node)).ToLookup(button => NameOf(button.Node));
        foreach (var alike in buttons) _ways.TryAdd(alike.Key, _last);
        var leading = new HashSet<string>();
        foreach (string name in _ways.Keys.Where(name => !_pressed.ContainsKey(name)))
            for (string way = _ways[name]; way != "" && leading.Add(way);) way = _ways[way];
        return buttons.Where(alike => isAgain || !_pressed.TryGetValue(alike.Key, out int times) || times < Most && leading.Contains(alike.Key))
            .OrderBy(alike => _pressed.GetValueOrDefault(alike.Key)).ThenBy(alike => _closes.Contains(alike.First().Node.Name))
            .SelectMany(alike => alike).Select(button => button.Node).FirstOrDefault(node => pilot.World.Input.Pick(Pilot.PointOf(node))?.FindAbove<Button>()?.Node == node);
    }

    static bool LeadsOut(Node button) => button.All<LanguageLabel>().Any(label => _leadsOut.Contains(label.Value));

    static string NameOf(Node button) => $"{button}";
}
