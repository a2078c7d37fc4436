using static Engine.Place;

namespace Korvane;

/// <summary>Whom does one want to hear? Each region has a mast on the quay; whose flag is hauled down, is not heard.</summary>
public sealed class ChatInfoSettingMgr : BaseDialog
{
    const int Lanes = 6, Most = 12;

    readonly HashSet<string> _silent = [.. GameData.ChatIgnoreCountries];
    bool _isOwnOnly = GameData.ChatIgnoreType == WorldTalk.OwnRegion;

    public required IReadOnlyList<ChoiceRow> Types { get; init; }
    public required IReadOnlyList<Mast> CountryToggles { get; init; }

    /// <summary>Those that the game offers.</summary>
    static IReadOnlyList<string> Countries => Config.game_config.Row.ChatIgnoreCounties.Split(',', StringSplitOptions.RemoveEmptyEntries);

    protected override void OnCreated() => Draw();

    void Draw()
    {
        for (int i = 0; i < Types.Count; i++) Types[i].Show(i == 1 == _isOwnOnly);
        string own = GameData.MyPlayerInfo!.Region;
        for (int i = 0; i < CountryToggles.Count; i++)
        {
            var region = Countries.ElementAtOrDefault(i);
            CountryToggles[i].Node.Active = region != null;
            if (region != null) CountryToggles[i].Show(region, isSilent: _isOwnOnly ? region != own : _silent.Contains(region), canChange: !_isOwnOnly);
        }
    }

    void ChangeType(bool isOwnOnly)
    {
        SoundMgr.Play("ButtonOn");
        if (isOwnOnly == _isOwnOnly) return;
        _isOwnOnly = isOwnOnly;
        _silent.Clear();
        Draw();
    }

    void ChooseCountry(int index)
    {
        SoundMgr.Play("ButtonOn");
        string region = Countries[index];
        if (!_silent.Remove(region)) _silent.Add(region);
        Draw();
    }

    void Confirm()
    {
        SoundMgr.Play("ButtonOn");
        GameData.ChatIgnoreType = _isOwnOnly ? WorldTalk.OwnRegion : WorldTalk.AllBut;
        GameData.ChatIgnoreCountries.Clear();
        GameData.ChatIgnoreCountries.AddRange(Countries.Where(_silent.Contains));
        GameData.SaveChatIgnore();
        CloseAnim("ButtonOff");
    }

    [Template("Scenes/ChatInfoSettingDialog")]
    static Node Build()
    {
        ChatInfoSettingMgr filter = null!;
        filter = new ChatInfoSettingMgr
        {
            Types = [ChoiceRow.Make("All", Spot(24, 33, 612, 84), "[[chat_filter_except]]", () => filter.ChangeType(isOwnOnly: false)), ChoiceRow.Make("Own", Spot(660, 33, 612, 84), "[[chat_filter_own]]", () => filter.ChangeType(isOwnOnly: true))],
            CountryToggles = [.. Enumerable.Range(0, Most).Select(i => Mast.Make(Spot(24 + i % Lanes * 200, 12 + i / Lanes * 258, 200, 258), () => filter.ChooseCountry(i)))],
        };
        return Widgets.Window(filter, Area(288, 108, 1344, 930, Middle), new LanguageLabel { Value = "[[chat_filter]]" }, () => filter.CloseAnim("ButtonOff"),
            filter.Types[0].Node, filter.Types[1].Node,
            new Node("Quay", Spot(24, 141, 1248, 540)) { new Image("Skin/MastQuay"), filter.CountryToggles.Select(mast => mast.Node).ToArray() },
            Widgets.TextButton("Ok", Box(408, 108).On(Bottom).At(0, 27), "[[settings_done]]", Widgets.On(() => filter.Confirm()), "Action", "check", 52));
    }

    /// <summary>A region's, with its flag up or down.</summary>
    public sealed class Mast : Component
    {
        public required Button Btn { get; init; }
        public required Image Up { get; init; }
        public required Image Down { get; init; }

        public void Show(string region, bool isSilent, bool canChange)
        {
            string flag = GameData.GetFalgName(region);
            (Up.Sprite, Down.Sprite) = ($"FlyingFlag/{flag}", $"FurledFlag/{flag}");
            (Up.Node.Active, Down.Node.Active) = (!isSilent, isSilent);
            Btn.Interactable = canChange;
        }

        public static Mast Make(Place place, Action pressed)
        {
            var mast = new Mast { Btn = Widgets.On(pressed), Up = new Image(), Down = new Image() };
            var down = new Node("Down", Spot(36, 171, 141, 72)) { mast.Down, Widgets.Icon("Silent", Box(54, 54).On(Top).Around(Bottom).At(0, 6), "sound-off") };
            _ = new Node("Mast", place)
            {
                mast, mast.Btn, Widgets.Picture("Pole", Spot(24, 21, 12, 228), "Skin/FlagPole"), new Node("Up", Spot(36, 36, 141, 94)) { mast.Up }, down,
            };
            return mast;
        }
    }
}
