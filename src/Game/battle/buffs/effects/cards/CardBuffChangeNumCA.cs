/// <summary>The record of more cards for skills.</summary>
public class CardBuffChangeNumCA : BuffSustainCA
{
    public long numSkill_SN1;
    public string numSkillTag1 = "";
    public long numSkill_SN2;
    public string numSkillTag2 = "";
    public long numSkill_SN3;
    public string numSkillTag3 = "";
}
