/// <summary>A change of a skill's parameter.</summary>
public class TalentParamChangeFVO
{
    public FactoryOrder skillId = new();
    public string tag = "";
    public long value_SN;
}
