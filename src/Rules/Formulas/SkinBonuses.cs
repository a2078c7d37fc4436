namespace Korvane;

using Skin = Config.ship_skin.Types.Record;

/// <summary>What the worn skins add: shares of hit points and damage, and speed.</summary>
public readonly record struct SkinBonuses(float Hp, float MainDamage, float Speed, float RamDamage)
{
    public static SkinBonuses Of(IEnumerable<int> skins, Func<int, Skin?> findSkin)
    {
        var sum = new SkinBonuses();
        foreach (int id in skins)
            if (findSkin(id) is { } skin)
                sum = new(sum.Hp + skin.AddHp, sum.MainDamage + skin.AddMainDamage, sum.Speed + skin.AddSpeed, sum.RamDamage + skin.AddRamDamage);
        return sum;
    }
}
