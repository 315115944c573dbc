/// <summary>A card that teaches a skill, or makes it stronger.</summary>
public class AdvSkillCardCA : CABase
{
    /// <summary>The character whose skill it is.</summary>
    [Translated("人物名称")] public string srcName = "";

    [Translated("技能名称")] public string name = "";
    [Choice<enQualityType>("品质")] public string quality = nameof(enQualityType.N);
    [Translated("技能描述")] public string des = "";

    /// <summary>Parameters whose meaning depends on the skill.</summary>
    [Property("参数1")] public double value1;

    [Property("参数2")] public double value2;
    [Property("参数3")] public double value3;

    /// <summary>The skill's class.</summary>
    [Property("代码名")] public string codeName = "";

    [Property("图标路劲")] public string iconUrl = "";
    [Property("升级参数1")] public double level1;
    [Property("升级参数2")] public double level2;
    [Property("升级参数3")] public double level3;
    [Property("最大等级")] public int levelMax = 4;
    [Obsolete, Property("道具图标")] public string itemIcon = "";
    [Reference<AdvEffectFactory>("资源路径")] public FactoryOrder resUrl = new();
}
