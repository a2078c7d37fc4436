using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Many go ashore at once: each level has packed its sea bag, and the bags that are lit will leave. Nobody leaves who is on duty.</summary>
public sealed class CrewDismissCardDialogMgr : BaseDialog, IDraws
{
    readonly HashSet<int> _chosen = [];

    public required (Image Bag, Node Light, Text Level, Text Num)[] LvBtns { get; init; }
    public required Text GetToken { get; init; }
    public required Button Btn { get; init; }

    /// <summary>Who can go: all copies but those that some formation needs.</summary>
    public static List<Msg.Crew> Spare(int level)
    {
        var forms = Enumerable.Range(0, GameData.CrewFormList.Count).Select(GameData.GetCrewForm).ToList();
        return [.. GameData.CrewList.Values.Where(card => Sailors.Of(card.Id).Level == level)
            .Select(card => new Msg.Crew { Id = card.Id, OwnNum = card.OwnNum - forms.Select(form => form.Count(id => id == card.Id)).DefaultIfEmpty().Max() }).Where(card => card.OwnNum > 0)];
    }

    public void Draw()
    {
        int tokens = 0;
        for (int i = 0; i < LvBtns.Length; i++)
        {
            bool isChosen = _chosen.Contains(i + 1);
            int leaving = isChosen ? Spare(i + 1).Sum(card => card.OwnNum) : 0;
            tokens += leaving * Config.sailor_config.Row.SailorDismiss[i + 1];
            var (bag, light, level, num) = LvBtns[i];
            bag.Sprite = isChosen ? "Skin/SeaBagChosen" : "Skin/SeaBag";
            bag.Node.Scale = isChosen ? 1.06f : 0.94f;
            light.Active = isChosen;
            level.Color = isChosen ? Palette.Gold.Lighter(0.2f) : Palette.ParchmentShade;
            num.Content = $"×{leaving}";
            num.Color = leaving > 0 ? Palette.Gold.Lighter(0.3f) : Palette.Quality[0];
        }
        GetToken.Content = $"{tokens}";
        Btn.Enable(tokens > 0);
    }

    /// <param name="index">The level, from 0.</param>
    public void BtnOnclick(int index)
    {
        SoundMgr.Play("ButtonOn");
        if (!_chosen.Remove(index + 1)) _chosen.Add(index + 1);
        Draw();
    }

    public void DismissBtnOnclick()
    {
        SoundMgr.Play("ButtonOn");
        Run(IDismiss([.. _chosen.SelectMany(Spare)]));
    }

    async Routine IDismiss(List<Msg.Crew> leaving)
    {
        var a = await MenuMgr.Ins!.Busy(MainClient.Ins!.DismissAllCrew(leaving));
        if (a.Rlt != DismissAllCrewA.Types.Rlt.Success)
        {
            MenuMgr.Ins!.ShowTips("[[refused]]");
            return;
        }
        _chosen.Clear();
        Draw();
        SoundMgr.Play("SellCrew");
        MenuMgr.Ins!.Show<GetCrewTokenMgr>().Init(a.CrewToken);
    }

    [Template("Scenes/CrewDismissCardDialog")]
    static Node Build()
    {
        CrewDismissCardDialogMgr dialog = null!;
        var dismiss = Widgets.TextButton("Dismiss", Box(588, 120).On(Bottom).At(0, 30), "[[crew_dismiss]]", Widgets.On(() => dialog.DismissBtnOnclick()), "Action", size: 58);
        dialog = new CrewDismissCardDialogMgr
        {
            LvBtns = [.. Enumerable.Range(1, Sailors.Highest).Select(level => (
                new Image("Skin/SeaBag"), Widgets.Picture("Light", Inset(-130, -60, -130, -60), "Skin/Glow"),
                new Text(Lettering.Number.At(126)) { Content = $"{level}" }, new Text(Lettering.Number.At(46))))],
            GetToken = new Text(Lettering.Number.At(54)) { Align = Align.Left }, Btn = dismiss.Get<Button>(),
        };
        return Widgets.Board(dialog, Area(264, 162, 1392, 792, Middle), new LanguageLabel { Value = "[[crew]]" }, () => dialog.CloseAnim("ButtonOff"), "Ribbon",
            Widgets.Picture("Pier", Spot(36, 408, 1320, 48), "Skin/Pier"),
            new Node("Levels", Spot(54, 120, 1284, 396)) { dialog.LvBtns.Select((level, i) => Bag(level, i)).ToArray() },
            new Node("Gain", Spot(456, 540, 480, 78))
            {
                new Image("Skin/Well"), Widgets.Words("Label", Spot(30, 0, 204, 78), "[[sell_get]]", Lettering.Title.At(38), Align.Left),
                Widgets.Icon("Image", Spot(246, 3, 72, 72), "crew-token"), new Node("Value", Spot(330, 0, 138, 78)) { dialog.GetToken },
            }, dismiss);

        Node Bag((Image Bag, Node Light, Text Level, Text Num) parts, int i) => new($"Lv{i + 1}", Spot(i * 216, 0, 204, 396))
        {
            Widgets.On(() => dialog.BtnOnclick(i)),
            new Node("Glow", Spot(10, 12, 184, 288)) { parts.Light },
            new Node("Bag", Spot(10, 12, 184, 288).Around(new(0, 1))) { parts.Bag, new Node("Level", Inset(12, 42, 12, 102)) { parts.Level } },
            new Node("Num", Spot(0, 345, 204, 54)) { parts.Num },
        };
    }
}
