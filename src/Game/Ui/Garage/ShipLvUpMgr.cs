using Msg;

namespace Korvane;

/// <summary>A ship has gained a level or a grade: her figures roll up to what they are now.</summary>
public sealed class ShipLvUpMgr : Component
{
    const float Between = 0.25f, Roll = 0.6f, Pop = 0.2f, Hold = 1.4f;

    static readonly Color _risen = Palette.Confirm.Lighter(0.45f);

    public required Image Icon { get; init; }
    public required Image SubIcon { get; init; }
    public required LanguageLabel SubName { get; init; }

    /// <summary>What the wave lifts.</summary>
    public required Node Ship { get; init; }
    public required Node Rays { get; init; }

    /// <summary>Hull, main guns, special weapon and ram.</summary>
    public required Node[] Plates { get; init; }
    public required Counter[] Values { get; init; }
    public required Image[] Lights { get; init; }

    /// <summary>Of the new grade.</summary>
    public required StarRow Stars { get; init; }

    /// <summary>In their place when a level was gained.</summary>
    public required LanguageLabel Level { get; init; }

    public int[] OldValues { get; } = [0, 0, 0, 0];
    public int[] NewValues { get; } = [0, 0, 0, 0];

    /// <summary>0 when a grade was gained.</summary>
    public int NewLv { get; private set; }

    public int NewGrade { get; private set; }

    public void InitByLvUp(MyShip ship, int newLv)
    {
        NewLv = newLv;
        Show(ship, With(ship, newLv - 1, ship.Grade), With(ship, newLv, ship.Grade));
    }

    /// <summary>The modules' share of the new grade was there before.</summary>
    public void InitByGradeUp(MyShip ship, int newGrade)
    {
        NewGrade = newGrade;
        var before = With(ship, ship.Lv, newGrade - 1);
        before.ArmorActived = before.CannonActived = before.TorpedoActived = before.RamActived = true;
        var after = With(ship, ship.Lv, newGrade);
        after.ArmorActived = after.CannonActived = after.TorpedoActived = after.RamActived = false;
        Show(ship, before, after);
    }

    protected override void OnStarted() => Play(Present());

    static MyShip With(MyShip ship, int lv, int grade)
    {
        var other = ship.Clone();
        (other.Lv, other.Grade) = (lv, grade);
        return other;
    }

    void Show(MyShip ship, MyShip before, MyShip after)
    {
        ShipPlan plan = new(ship), old = new(before), now = new(after);
        Icon.Sprite = ShipResources.GetBigShipSprById(ship.CfgId);
        (SubIcon.Sprite, SubName.Value) = (plan.Icon(ModuleType.MtTorpedo), plan.Name(ModuleType.MtTorpedo));
        for (int i = 0; i < Values.Length; i++)
        {
            (OldValues[i], NewValues[i]) = (old.Value(ShipPlan.Modules[i]), now.Value(ShipPlan.Modules[i]));
            Values[i].Value = OldValues[i];
        }
        Stars.Node.Active = NewGrade > 0;
        Level.Node.Active = NewLv > 0;
        Level.Value = $"[[lv]]\u00A0{NewLv}";
        if (NewGrade > 0) Stars.Show(GameData.GetShipGradeStar(NewGrade) - 1);
    }

    async Routine Present()
    {
        var group = Get<Group>();
        group.Alpha = 0;
        float rest = Ship.AnchoredY;
        Ship.AnchoredY = rest - 330;
        _ = Rays.RollBy(-360, 60).Eased(Ease.Linear).Looping(Loop.Onward);
        _ = Ship.SlideYTo(rest, 0.7f);
        await group.FadeTo(1, 0.2f);
        if (NewLv > 0) await Land(Level.Node);
        else await LightStar(GameData.GetShipGradeStar(NewGrade) - 1);
        await Wait.All([.. Enumerable.Range(0, Values.Length).Select(CountUp)]);
        await Wait.Seconds(Hold);
        await group.FadeTo(0, 0.15f);
        Node.Destroy();
    }

    static async Routine Land(Node words)
    {
        SoundMgr.Play("ShipLvUp");
        words.Scale = 2.2f;
        await words.ScaleTo(0.94f, 0.2f);
        await words.ScaleTo(1, 0.1f);
    }

    async Routine LightStar(int index)
    {
        var star = Stars.Stars[index];
        await Wait.Seconds(0.3f);
        SoundMgr.Play("LvUp2");
        star.Sprite = "Icon/star";
        star.Node.Scale = 3;
        await star.Node.ScaleTo(1.2f, 0.25f);
    }

    async Routine CountUp(int i)
    {
        await Wait.Seconds(i * Between);
        if (OldValues[i] == NewValues[i]) return;
        SoundMgr.Play("NumChanged");
        Values[i].Color = _risen;
        Plates[i].ToFront();
        _ = Lights[i].FadeTo(1, 0.1f);
        _ = Values[i].Node.Animate(Roll, () => share => Values[i].Value = float.Lerp(OldValues[i], NewValues[i], share));
        await Plates[i].ScaleTo(1.07f, Pop);
        await Wait.Seconds(Roll - Pop);
        _ = Lights[i].FadeTo(0, Pop);
        await Plates[i].ScaleTo(1, Pop);
    }
}
