namespace Adv;

/// <summary>Heals like <see cref="HealOnHitSkill"/>, and more often with each level.</summary>
public class HealRateSkill : HealOnHitSkill
{
    public override int skillid => 9;

    public override void Upgrade()
    {
        lv++;
        rate += (int)ca.level1;
    }
}
