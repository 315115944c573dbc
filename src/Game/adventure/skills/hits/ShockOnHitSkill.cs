namespace Adv;

/// <summary>Hits may leave lightning.</summary>
public class ShockOnHitSkill : ChanceSkill
{
    public override int skillid => 29;

    protected override void Strike(Enemy e) => e.buffPart?.Add(enBuffType.ele);
}
