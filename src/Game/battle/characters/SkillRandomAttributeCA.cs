/// <summary>The record of a skill whose strength is rolled for each piece of equipment.</summary>
public class SkillRandomAttributeCA : SkillPassiveCA
{
    public bool isBaseAttr;
    public string tagName = "";
}
