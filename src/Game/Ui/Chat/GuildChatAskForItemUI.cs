using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A note on the clan's board: who needs which piece, how many have come, and whether one can help.</summary>
public sealed class GuildChatAskForItemUI : Component
{
    static readonly float[] _tilts = [-1.3f, 0.8f, -0.5f, 1.1f, -0.9f, 0.6f];

    public required long Id { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Image IconBg { get; init; }
    public required Image ShipIcon { get; init; }
    public required Image Icon { get; init; }
    public required Image ProgressBar { get; init; }
    public required Text ProgressText { get; init; }

    /// <summary>On notes of others: what one has and needs oneself, or until when one may not give.</summary>
    public required LanguageLabel SelfProgressText { get; init; }
    public required Countdown RemainingTime { get; init; }
    public required Button Btn { get; init; }

    /// <summary>On the player's own note.</summary>
    public required Countdown OpenFor { get; init; }
    public required Node Own { get; init; }
    public required Node Others { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;

    static Config.donate.Types.Record Rules => Config.donate.Row;

    static int Most(int quality) => Donations.Of(quality, Rules.DonateOrdinary, Rules.DonateRare, Rules.DonateEpic, Rules.DonateLegend)[GameData.MyArenaLv()];

    void Draw()
    {
        if (!GameData.ClanChats.TryGetValue(Id, out var chat) || DonationRequest.Read(chat.Msg) is not { } wanted || Config.ships.Find(wanted.Ship) is not { } ship) return;
        bool isOwn = chat.SenderId == Me.Id;
        Name.Value = isOwn ? "[[clan_request_own]]" : "[[clan_request]]";
        Name.UpdateParams(DonationRequest.NameIn(chat.Msg).Plain());
        IconBg.Sprite = $"Skin/Quality{ship.Quality}";
        ShipIcon.Sprite = ShipResources.GetShipSprById(ship.Id);
        Icon.Sprite = ShipResources.GetShipAttrSpr((int)wanted.Module, ship.SubWeapon);
        ProgressBar.Fill = wanted.Received / (float)wanted.Wanted;
        ProgressText.Content = $"{wanted.Received} / {wanted.Wanted}";
        (Own.Active, Others.Active) = (isOwn, !isOwn);
        OpenFor.End = ClanLog.EndOf(chat);
        if (isOwn || !GameData.AllShips.TryGetValue(ship.Id, out var mine)) return;

        var plan = new ShipPlan(mine);
        int have = mine.PicesOf(wanted.Module);
        bool mayGive = Me.CanDonate <= GameData.Now;
        SelfProgressText.UpdateParams($"{have}/{(mine.Builded ? plan.Need(wanted.Module).Need : plan.BuildPrice.Pieces)}");
        SelfProgressText.Get<Text>().Color = have > 0 ? Palette.Ink : Palette.Wood;
        (SelfProgressText.Node.Active, RemainingTime.Node.Active) = (mayGive, !mayGive);
        RemainingTime.End = Me.CanDonate;
        Btn.Get<ButtonTouch>().SetInteractable(mayGive && have > 0);
        Btn.Get<Image>().Sprite = mayGive && have > 0 && wanted.Given < Most(ship.Quality) ? "Skin/ButtonConfirm" : "Skin/ButtonDisabled";
    }

    void Donate()
    {
        var menu = MenuMgr.Ins!;
        var wanted = DonationRequest.Read(GameData.ClanChats[Id].Msg)!.Value;
        int quality = Config.ships.Of(wanted.Ship).Quality, most = Most(quality);
        if (wanted.Given >= most)
        {
            menu.Refuse("[[donate_max]]").SetParams($"{most}");
            return;
        }
        SoundMgr.Play("ButtonOn");
        menu.Play(Donate(quality));
    }

    async Routine Donate(int quality)
    {
        var menu = MenuMgr.Ins!;
        switch (await menu.Busy(MainClient.Ins!.Donate(Id)))
        {
            case DonateA.Types.Rlt.Success: menu.ShowTips("[[add_contribution_tips]]", $"{Rules.RewardContribution[quality]}"); break;
            case DonateA.Types.Rlt.ErrNotExist: menu.ShowTips("[[clan_request_gone]]"); break;
            case DonateA.Types.Rlt.ErrNotHas: menu.ShowTips("[[pieces_not_enough]]"); break;
            default: menu.ShowTips("[[refused]]"); break;
        }
    }

    public static Node Make(long id)
    {
        GuildChatAskForItemUI note = null!;
        note = new GuildChatAskForItemUI
        {
            Id = id, Name = new LanguageLabel(), IconBg = new Image(), ShipIcon = new Image(), Icon = new Image(),
            ProgressBar = new Image(), ProgressText = new Text(Lettering.Number), SelfProgressText = new LanguageLabel { Value = "[[clan_request_held]]" },
            RemainingTime = new Countdown(), OpenFor = new Countdown { About = "[[clan_request_open]]" }, Btn = Widgets.On(() => note.Donate()),
            Own = new Node("Own", Box(348, 63).On(Bottom).At(0, 18)), Others = new Node("Others", Box(348, 72).On(Bottom).At(0, 15)),
        };
        note.Own.Add(new Text(Lettering.Body.At(24).In(Palette.Wood)));
        note.Own.Add(note.OpenFor);
        note.Others.Add(Widgets.Label("Have", Inset(0, 0, 174, 0), note.SelfProgressText, Lettering.Body, Align.Left));
        note.Others.Add(new Node("Time", Inset(0, 0, 174, 0)) { new Text(Lettering.Body.In(Palette.Wood)) { Align = Align.Left }, note.RemainingTime });
        note.Others.Add(Widgets.TextButton("Btn", Column(165).On(Right), "[[clan_request_give]]", note.Btn, "Confirm", size: 32));
        var paper = new Node("Paper", Inset(14, 0, 14, 9))
        {
            new Image("Skin/Note"),
            Widgets.Label("Name", Spot(24, 24, 348, 42), note.Name, Lettering.Chapter.At(30)),
            new Node("Thing", Spot(24, 84, 348, 138))
            {
                note.IconBg, new Node("Ship", Spot(21, 9, 168, 114)) { note.ShipIcon }, new Node("Part", Spot(210, 15, 108, 108)) { note.Icon },
            },
            Widgets.Bar("Progress", Spot(27, 237, 342, 36), note.ProgressBar, "Gold", figure: note.ProgressText),
            note.Own, note.Others,
        };
        paper.Roll = _tilts[id % _tilts.Length];
        return new("Note", Box(424, 381))
        {
            note, new Follows(note.Draw) { Interval = 1 }, paper, Widgets.Picture("Pin", Box(26, 26).On(Top), id % 2 == 0 ? "Skin/PinRed" : "Skin/PinBlue"),
        };
    }
}
