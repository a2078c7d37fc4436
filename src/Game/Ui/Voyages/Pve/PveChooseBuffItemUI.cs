using static Engine.Place;

namespace Korvane;

/// <summary>A perk on offer. The full repair has words of its own.</summary>
public sealed class PveChooseBuffItemUI : Component
{
    const float Width = 416, Height = 630, Step = 464;

    const string RepairIcon = "Icon/ship-skill-7";

    bool _isChosen;

    public required LanguageLabel Name { get; init; }
    public required LanguageLabel Des { get; init; }
    public required Image Icon { get; init; }
    public required Image Cloth { get; init; }

    public int Id { get; private set; }

    public bool IsChosen
    {
        get => _isChosen;
        set
        {
            _isChosen = value;
            _ = Node.ScaleTo(value ? 1.04f : 0.96f, 0.12f);
            Cloth.Color = value ? Color.White : Color.White.Darker(0.22f);
        }
    }

    /// <param name="place">From the left.</param>
    public static Node Build(int place, int count, Action select)
    {
        var perk = new PveChooseBuffItemUI
        {
            Name = new LanguageLabel { Value = "[[perks_repair]]" }, Des = new LanguageLabel { Value = "[[perks_repair_des]]" },
            Icon = new Image(RepairIcon), Cloth = new Image($"Skin/PerkFlag{place % 3 + 1}"),
        };
        return new Node($"Perk{place + 1}", Box(Width, Height).On(Top).At((place - (count - 1) / 2f) * Step, 0))
        {
            perk, perk.Cloth, Widgets.On(select),
            new Node("Icon", Spot(112, 96, 192, 192)) { perk.Icon },
            Widgets.Label("Name", Spot(36, 340, Width - 72, 64), perk.Name, Lettering.Heading.At(48)),
            Widgets.Label("Des", Spot(42, 404, Width - 84, 84), perk.Des, Lettering.Title.At(27), Align.Top),
        };
    }

    public void Init(int id)
    {
        Id = id;
        if (id == Campaign.Repair) return;
        Name.Value = $"[[pve_buff{id}]]";
        Icon.Sprite = $"Icon/perk-{id}";
        Des.Value = $"[[pve_buff_des{id}]]";
        Des.UpdateParams($"{Config.pve_buff.Of(id).Param}");
    }
}
