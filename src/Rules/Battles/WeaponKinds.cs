namespace Korvane;

public static class WeaponKinds
{
    extension(Weapon weapon)
    {
        /// <summary>Ships carry one of these beside their guns.</summary>
        public bool IsSub => weapon is Weapon.Torpedo or Weapon.Crossbow or Weapon.TwinTorpedo or Weapon.Flame;

        public bool IsTorpedo => weapon is Weapon.Torpedo or Weapon.TwinTorpedo;
    }
}
