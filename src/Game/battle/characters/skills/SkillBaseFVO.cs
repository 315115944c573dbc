/// <summary>A parameter that a skill's text shows.</summary>
public class SkillBaseFVO
{
    public string param = "";
    public bool isPercent;
}
