using static Engine.Place;

namespace Korvane;

/// <summary>The first way to choose a captain, one at a time, in a scene of its own. Nothing leads there any more.</summary>
public sealed class CaptainsMgr : Component
{
    static readonly string[] _skillTexts =
    [
        "该船长拥有AOE技能。释放后对船只周围150米范围内敌舰造成9000点伤害。",
        "该船长拥有护盾技能。释放后获得5000点护甲，持续20秒。",
        "该船长拥有盾墙技能。释放后可展开一道屏障，保护自己和队友。",
        "该船长拥有冰冻技能。释放后目标被冰冻无法移动，持续5秒。",
        "该船长拥有治疗技能。对友方目标施放后，可使其护甲得到修复。(无目标或敌对目标下释放，可修复自己)",
        "该船长拥有减速弹技能。",
        "该船长拥有水雷技能。",
        "该船长拥有鲨鱼技能。",
        "该船长拥有隐身技能。",
        "该船长拥有狂暴技能。",
    ];

    public required CaptainStand ShipPos { get; init; }
    public required Text Name { get; init; }
    public required LanguageLabel CaptainName { get; init; }
    public required LanguageLabel SkillText { get; init; }
    public required LanguageLabel BtnText { get; init; }
    public required Node ConfirmBtn { get; init; }

    public int CurId { get; private set; }
    public int MaxNum { get; private set; }
    public bool IsOnwed { get; private set; }

    public void Pre() => Show(CurId > 1 ? CurId - 1 : MaxNum);

    public void Next() => Show(CurId < MaxNum ? CurId + 1 : 1);

    public void Confirm() => Run(IConfirm());

    public void ReturnHome() => World.Scenes.Load("menu1");

    protected override void OnStarted()
    {
        MaxNum = GameData.AllCaptains.Count;
        Name.Content = GameData.MyPlayerInfo!.Name;
        Show(GameData.MyPlayerInfo.NowCaptain);
    }

    void Show(int id)
    {
        CurId = id;
        bool isCurrent = GameData.MyPlayerInfo!.NowCaptain == id;
        IsOnwed = isCurrent || GameData.AllCaptains.GetValueOrDefault(id) is { Owned: true };
        ShipPos.Show(id, isLocked: false);
        string own = Config.captains.Of(id).ZhName;
        CaptainName.Value = own == "" ? $"[[captain{id}]]" : own;
        ConfirmBtn.Active = !isCurrent;
        BtnText.Value = IsOnwed ? "USE" : "UNLOCK";
        // Who joined later has his text with the others.
        SkillText.Value = id <= _skillTexts.Length ? _skillTexts[id - 1] : $"[[captain_skill_name{id}]]";
    }

    async Routine IConfirm()
    {
        await MainClient.Ins!.ChangeMyCaptain(CurId);
        ReturnHome();
    }

    [Template("captains")]
    static Node Build()
    {
        CaptainsMgr chooser = null!;
        var stand = CaptainStand.Build();
        var confirm = new LanguageLabel();
        chooser = new CaptainsMgr
        {
            ShipPos = stand.Get<CaptainStand>(), Name = new Text(Lettering.Title) { HasMarkup = false, Align = Align.Left }, BtnText = confirm,
            CaptainName = new LanguageLabel(), SkillText = new LanguageLabel(),
            ConfirmBtn = Widgets.TextButton("ConfirmBtn", Area(1356, 900, 528, 144, BottomRight), confirm, Widgets.On(() => chooser.Confirm()), "Action", size: 56),
        };
        return new Node("captains")
        {
            stand,
            new Node("Canvas")
            {
                new Canvas(), chooser,
                Widgets.RoundButton("Back", Area(36, 32, 84, 84, TopLeft), "back", Widgets.On(() => chooser.ReturnHome())),
                new Node("Name", Area(144, 36, 700, 76, TopLeft)) { chooser.Name },
                Widgets.RoundButton("Pre", Area(600, 486, 108, 108, Middle), "arrow-left", Widgets.On(() => chooser.Pre())),
                Widgets.RoundButton("Next", Area(1212, 486, 108, 108, Middle), "arrow-right", Widgets.On(() => chooser.Next())),
                new Node("About", Area(1356, 330, 528, 540, Right))
                {
                    new Image("Skin/Plate"), Widgets.Label("CaptainName", Spot(30, 30, 468, 90), chooser.CaptainName, Lettering.Heading),
                    Widgets.Label("SkillText", Spot(36, 144, 456, 360), chooser.SkillText, Lettering.Body.In(Palette.Parchment), Align.TopLeft),
                },
                chooser.ConfirmBtn,
            },
        };
    }
}
