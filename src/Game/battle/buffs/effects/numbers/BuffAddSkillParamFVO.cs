/// <summary>A parameter of one skill, or of all.</summary>
public class BuffAddSkillParamFVO
{
    public FactoryOrder skillId = new();
    public string tag = "";
    public long valueSN;
    public string valueTag = "";
    public bool isDercase;
}
