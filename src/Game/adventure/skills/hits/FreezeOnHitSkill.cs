namespace Adv;

/// <summary>Hits may freeze.</summary>
public class FreezeOnHitSkill : ChanceSkill
{
    public override int skillid => 44;

    protected override void Strike(Enemy e) => e.buffPart?.Add(enBuffType.freeze);
}
