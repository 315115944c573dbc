/// <summary>For hits about which another buff says yes.</summary>
public class BuffAdjustDamageAttributeCombineJudgeBuff(BuffAdjustDamageAttributeCombineJudgeBuffCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeCombineJudgeBuffCA ca = ca;

    public override bool Compare(BuffDamage damage)
    {
        var asked = ca.tTarget == "Owner" ? damage.owner : damage.target;
        return asked is not null && Give(_buffFactory.Produce(
            ca.judgeBuff.id, damage.owner, damage.GetSnapshot(), damage.action, damage.target, damage.positionSN, damage.isSkill, damage.from, damage.fromUnitSID), asked) == 1;
    }
}
