/// <summary>A card that teaches a skill, or makes it stronger.</summary>
public class AdvSkillCardCA : CABase
{
    /// <summary>Whose skill it is.</summary>
    public string srcName = "";

    public string name = "";

    /// <summary>The name of an <see cref="enQualityType"/>.</summary>
    public string quality = "";

    public string des = "";
    public string iconUrl = "";

    /// <summary>What these mean is up to the skill.</summary>
    public double value1, value2, value3;

    public double level1, level2, level3;
    public int levelMax;
    public string itemIcon = "";
    public FactoryOrder resUrl = new();

    /// <summary>The skill's class.</summary>
    public string codeName = "";
}
