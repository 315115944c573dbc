namespace Adv;

/// <summary>The player takes up a howitzer.</summary>
public class HowitzerSkill : WeaponSkill<Howitzer>
{
    public override int skillid => 14;
}
