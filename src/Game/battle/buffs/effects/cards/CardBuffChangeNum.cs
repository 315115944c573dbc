/// <summary>Gives its holder more or fewer cards of a skill.</summary>
public class CardBuffChangeNum(CardBuffChangeNumCA ca) : BuffSustain(ca, "ExchangeCardNum")
{
    public new CardBuffChangeNumCA ca = ca;
    public int skill1NumOffset;
    public int skill2NumOffset;
    public int skill3NumOffset;

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        skill1NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag1, ca.numSkill_SN1));
        skill2NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag2, ca.numSkill_SN2));
        skill3NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag3, ca.numSkill_SN3));
    }
}
