using static Engine.Place;

namespace Korvane;

/// <summary>Where the clan is at home: first the part of the world, then the region. The flag of what is chosen flies beside the list.</summary>
public sealed class GuildFlagMgr : BaseDialog
{
    public required Image Flag { get; init; }
    public required Image Cloth { get; init; }
    public required Image Icon { get; init; }
    public required CountryChooser Countries { get; init; }

    public void Init(string region, int icon)
    {
        Flag.Sprite = "FlyingFlag/" + GameData.GetFalgName(region);
        Cloth.Sprite = $"GuildIcon/banner{icon}";
        Icon.Sprite = ShipResources.GuildIconIns(icon);
        Countries.Begin(region);
    }

    void Close()
    {
        if (!Countries.StepBack()) CloseAnim("ButtonOff");
    }

    void Choose(string region)
    {
        EditGuildInfoDialogMgr.Ins?.ChangeRegion(region);
        CloseAnim();
    }

    [Template("Scenes/GuildFlagPanel")]
    static Node Build()
    {
        GuildFlagMgr flags = null!;
        var title = new LanguageLabel();
        flags = new GuildFlagMgr
        {
            Flag = new Image(), Cloth = new Image(), Icon = new Image(),
            Countries = new CountryChooser { Title = title, About = "[[clan_region]]", Chosen = region => flags.Choose(region) },
        };
        (flags.CanClose, flags.CloseCallBack) = (false, flags.Close);       // the back key takes one step too
        return Widgets.Window(flags, Box(852, 906).At(426, -33), title, flags.Close,
            Widgets.FlagPole(flags.Flag, new Node("Banner", Spot(51, 582, 210, 258)) { flags.Cloth, new Node("Icon", Box(168, 168).At(0, 15)) { flags.Icon } }),
            flags.Countries.Build(Inset(18, 24, 18, 48)));
    }
}
