using static Engine.Place;

namespace Korvane;

/// <summary>An attack on the clan's boss is over. She limps away with more holes than before, or goes down, and the own name may have climbed.</summary>
public sealed class BossBattleRecordMgr : BaseDialog
{
    readonly Node _boss = new("Boss") { new Body("Ships/Dahe") { Team = Team.Enemy }, new Node("Fire") { new Effect("Particles/BurningShip") { Size = 1.6f } } };

    public required Text DamageText { get; init; }
    public required Text TotalDamageText { get; init; }
    public required LanguageLabel RankText { get; init; }
    public required Amount RewardText { get; init; }

    /// <param name="damage">Of this attack.</param>
    public void Init(Msg.GetChallengeBossRecordA record, int damage)
    {
        CanClose = false;
        DamageText.Content = Thousands.Short(damage);
        TotalDamageText.Content = Thousands.Short(record.TotalDamage);
        RankText.UpdateParams(record.Rank == 0 ? "-" : $"{record.Rank}");
        RewardText.Value = record.RewardGold;
        if (damage >= GameData.BossCurHP) Sink();
    }

    /// <summary>Stern first.</summary>
    void Sink()
    {
        _boss.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-24));
        _boss.Y -= 12;
    }

    void Ok()
    {
        SoundMgr.Play("ButtonOn");
        World.Scenes.Load("to_menu");
    }

    [Template("Scenes/BossBattleRecordDialog")]
    static Node Build()
    {
        var record = new BossBattleRecordMgr
        {
            PlayAnimation = false, DamageText = new Text(Lettering.Heading.At(250).In(Palette.Gold)), TotalDamageText = new Text(Lettering.Number.At(84)) { Align = Align.Right },
            RankText = new LanguageLabel { Value = "[[boss_place]]" }, RewardText = new Amount(),
        };
        return new Node("BossBattleRecordDialog", Fill)
        {
            record, new Group(), new Image { Alpha = 0, TakesTouches = true }, new Vista(Sea(record._boss)),
            new Node("Bg", Fill)
            {
                Widgets.Picture("Depth", Row(500), "Skin/DepthTop"),
                Widgets.Words("Title", Area(72, 48, 780, 96, TopLeft), "[[damage]]", Lettering.Heading.At(84)),
                new Node("Damage", Area(72, 160, 780, 300, TopLeft)) { record.DamageText },
                new Node("All", Area(108, 516, 708, 312, BottomLeft))
                {
                    new Image("Skin/Plate"), Widgets.Words("Label", Spot(36, 24, 540, 72), "[[boss_all_attacks]]", Lettering.Title.At(42), Align.Left),
                    Widgets.Icon("Icon", Spot(600, 24, 72, 72), "critical"),
                    new Node("Row", Inset(27, 30, 27, 117))
                    {
                        new Image("Skin/RowChosen"), Widgets.Label("Place", Inset(36, 12, 330, 12), record.RankText, Lettering.Chapter.At(38), Align.Left),
                        new Node("Total", Inset(300, 6, 36, 6)) { record.TotalDamageText },
                    },
                },
                new Node("Reward", Area(108, 864, 708, 144, BottomLeft))
                {
                    new Image("Skin/Plate"), Widgets.Words("Label", Spot(36, 12, 370, 120), "[[challenge_reward]]", Lettering.Body.At(34).In(Palette.Parchment), Align.Left),
                    Widgets.Icon("Icon", Spot(414, 30, 84, 84), "gold"),
                    new Node("Num", Spot(516, 24, 170, 96)) { new Text(Lettering.Number.At(66)) { Align = Align.Left }, record.RewardText },
                },
                Widgets.TextButton("Ok", Area(1524, 924, 360, 120, BottomRight), "[[result_onward]]", Widgets.On(record.Ok), "Action", size: 58),
            },
        };
    }

    static Node Sea(Node boss)
    {
        (boss.Position, boss.Heading) = (new(46, 0, 60), 62);
        return new Node("Sea") { new Surroundings { Weather = BossScene.Weather }, Vista.Eye(new(new(0, 20, -120), new(0, 30, 30), Angle: 44)), boss };
    }
}
