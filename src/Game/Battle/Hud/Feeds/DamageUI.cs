using static Engine.Place;

namespace Korvane;

/// <summary>The damage that one weapon did: counts up, stays a while and goes.</summary>
public sealed class DamageUI : Component
{
    const float CountTime = 2;

    int _damage;
    float _t, _dur;
    Number _shown;

    public required Text DamageText { get; init; }

    int Counted => (int)(_damage * Math.Min(_t / CountTime, 1));

    public static DamageUI Build(string icon)
    {
        var entry = new DamageUI { DamageText = new Text(Lettering.Number) { Align = Align.Right } };
        _ = new Node("Damage", Box(190, 48).On(Top))
        {
            entry,
            new Node("Num", Inset(0, 0, 56, 0)) { entry.DamageText },
            new Node("Img", Box(42, 42).On(Right)) { new Image(icon) },
        };
        return entry;
    }

    public void Init(int damage, float dur) => (_damage, _dur) = (damage, dur);

    public void AddNum(int damage)
    {
        // A sum that has been counted grows at once; one that still counts goes on to the new end.
        _damage += damage;
        _dur = Math.Max(_dur, 1);
    }

    protected override void OnFrame()
    {
        _t += Time.Delta;
        _shown.Write(DamageText, Counted);
        _dur -= Time.Delta;
        if (_dur > 0) return;
        BattleInfo.Ins.NeedHides2.Remove(Node);
        Node.Destroy();
    }
}
