namespace Adv;

/// <summary>Bullets may set on fire.</summary>
public class BurnOnHitSkill : ChanceSkill
{
    public override int skillid => 20;

    public override void Upgrade() => lv++;

    protected override void Strike(Enemy e) => e.buffPart?.Add(enBuffType.fire);
}
