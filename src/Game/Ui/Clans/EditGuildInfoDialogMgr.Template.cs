using static Engine.Place;

namespace Korvane;

public sealed partial class EditGuildInfoDialogMgr
{
    const int LongestDes = 80, PageCount = (ClanCharter.Emblems + GuildIconUI.APage - 1) / GuildIconUI.APage;

    [Template("Scenes/EditGuildInfoPanel")]
    static Node Build()
    {
        EditGuildInfoDialogMgr form = null!;
        var name = new TextField { Limit = ClanCharter.LongestName };
        var cost = new Text(Lettering.Number);
        var tabs = new Choice { Open = 1 };
        tabs.Changed += _ => form.Close();
        Node nameText = new("GuildName", Spot(36, 498, 342, 66)), tag = new("GuildId", Spot(36, 561, 342, 39));
        form = new EditGuildInfoDialogMgr
        {
            Title = new LanguageLabel(), Cloth = new Image(), GuildIcon = new Image(),
            GuildName = new Text(Lettering.Title.At(44)) { HasMarkup = false }, GuildId = new Text(Lettering.Body.At(28).In(Palette.Parchment)),
            NameInput = name, CreateCostText = cost, DesInput = new TextField { Limit = LongestDes },
            ConditionText = new LanguageLabel(), NeedCupText = new Text(Lettering.Title), Flag = new Image(),
            Pages = new PageView { View = new ScrollView { Sideways = true }, AutoChange = false },
            Icons = [.. Enumerable.Range(1, ClanCharter.Emblems).Select(index => GuildIconUI.Make(index, chosen => form.ChangeSelectIcon(chosen)))],
            PageIcons = [.. Enumerable.Range(0, PageCount).Select(_ => new Image("Skin/PageDot"))],
            Back = Widgets.On(() => form.Turn(-1)), Next = Widgets.On(() => form.Turn(1)),
            CreateParts =
            [
                Widgets.Choice("Tabs", Area(684, 42, 552, 66, Top), tabs, "[[search]]", "[[clan_found]]"),
                Widgets.Field("NameInput", Area(102, 672, 408, 84, TopLeft), name, "[[clan_name]]"),
                Widgets.PriceButton("Create", Area(1224, 912, 660, 132, BottomRight),
                    new LanguageLabel { Value = "[[clan_found]]" }, cost, Widgets.On(() => form.Create()), "Action", "gems"),
            ],
            EditParts =
            [
                nameText, tag,
                Widgets.RoundButton("Rename", Spot(393, 501, 72, 72), "pencil", Widgets.On(() => { SoundMgr.Play("ButtonOn"); Menu.Open<ModifyGuildNameDialogMgr>(); })),
                Widgets.TextButton("Cancel", Area(1224, 924, 252, 108, BottomRight), "[[cancel]]", Widgets.On(() => form.Close()), size: 40),
                Widgets.TextButton("Save", Area(1500, 912, 384, 132, BottomRight), "[[settings_done]]", Widgets.On(() => form.ModifyInfo()), "Action", "check", 56),
            ],
        };
        nameText.Add(form.GuildName);
        tag.Add(form.GuildId);
        return Widgets.Screen(form, form.Title, form.Close, null,
            new Node("Banner", Area(60, 162, 492, 720, TopLeft))
            {
                form.Cloth, Widgets.Picture("Rod", new(TopLeft, TopRight, Middle, default, new(48, 28)), "Skin/BannerRod"),
                new Node("Icon", Box(372, 372).On(Top).At(0, -78)) { form.GuildIcon }, form.EditParts.Take(3).ToArray(),
            },
            Emblems(form), Rules(form),
            Widgets.Field("DesInput", Area(36, 936, 1152, 84, BottomLeft), form.DesInput, "[[clan_des]]"),
            new Node("Create", Fill) { form.CreateParts }, new Node("Edit", Fill) { form.EditParts.Skip(3).ToArray() });
    }

    void Turn(int by)
    {
        SoundMgr.Play("ButtonOn");
        Pages.Turn(by);
    }

    static Node Emblems(EditGuildInfoDialogMgr form)
    {
        var pages = Enumerable.Range(0, PageCount).Select(page => new Node($"Page{page + 1}", Column(1044).At(page * 1044, 0))
        {
            form.Icons.Skip(page * GuildIconUI.APage).Take(GuildIconUI.APage).Select(icon => icon.Node).ToArray(),
        });
        return new("Emblems", Area(612, 144, 1272, 612, TopRight))
        {
            new Image("Skin/DialogPlate"),
            new Node("View", Spot(114, 27, 1044, 540)) { form.Pages, form.Pages.View, new Node("Content", Column(0)) { pages.ToArray() } },
            Widgets.RoundButton("Back", Box(72, 72).On(Left).At(27, 12), "arrow-left", form.Back),
            Widgets.RoundButton("Next", Box(72, 72).On(Right).At(-27, 12), "arrow-right", form.Next),
            form.PageIcons.Select((dot, i) => new Node($"Dot{i + 1}", Box(16, 16).On(Bottom).At((i - 1.5f) * 36, 21)) { dot }).ToArray(),
        };
    }

    static Node Rules(EditGuildInfoDialogMgr form)
    {
        Node condition = new("Value") { new Text(Lettering.Title), form.ConditionText }, score = new("Value") { form.NeedCupText };
        return new("Rules", Area(612, 780, 1272, 108, TopRight))
        {
            Stepper.Make("Condition", Spot(0, 0, 408, 108), "[[clan_who_joins]]", condition, out _, out _, form.ChangeCondition),
            Stepper.Make("Score", Spot(432, 0, 408, 108), "[[need_cup]]", score, out _, out _, form.ChangeNeedCup),
            new Node("Region", Spot(864, 0, 408, 108))
            {
                new Image("Skin/Plate"), Widgets.Words("About", Spot(84, 13, 240, 32), "[[clan_region]]", Lettering.Small), new Node("Flag", Spot(174, 52, 60, 40)) { form.Flag },
                Widgets.RoundButton("Change", Box(60, 60).On(Right).At(-21, 0), "pencil",
                    Widgets.On(() => { SoundMgr.Play("ButtonOn"); Menu.Open<GuildFlagMgr>(flags => flags.Init(form._region, form._icon)); })),
            },
        };
    }
}
