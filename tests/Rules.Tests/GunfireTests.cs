namespace Korvane.Tests;

public class GunfireTests
{
    [Theory]
    [InlineData(0, 260, 100)]
    [InlineData(0, 340, 80)]        // half of the way to the end of the range
    [InlineData(0, 420, 60)]
    [InlineData(0, 900, 60)]
    [InlineData(ShipSkills.FarGuns, 420, 100)]
    public void A_shell_loses_force_from_a_point_to_the_end_of_the_range(int skill, int distance, float percent) => Assert.Equal(percent,
        Gunfire.Force(new() { SkillId = skill, MaxDamageDisQte = 260, MinDamagePerDd = 60, MainRange = 420 }, distance, isEscort: false), 0.001);

    [Theory]
    [InlineData(ShipSkills.FarArmour, 300, 0)]
    [InlineData(ShipSkills.FarArmour, 301, 10)]
    [InlineData(ShipSkills.FarArmour, 400, 20)]
    [InlineData(ShipSkills.FarArmour, 5000, 100)]
    [InlineData(ShipSkills.FarGuns, 400, 0)]
    public void Some_armour_helps_from_afar(int skill, int distance, float percent) =>
        Assert.Equal(percent, Gunfire.FarArmour(new() { Id = skill, Param1 = 10, Param2 = 50, Param3 = 5 }, distance));
}
