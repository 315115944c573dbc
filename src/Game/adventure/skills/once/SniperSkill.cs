namespace Adv;

/// <summary>The player takes up a rifle.</summary>
public class SniperSkill : WeaponSkill<Snipe>
{
    public override int skillid => 18;
}
