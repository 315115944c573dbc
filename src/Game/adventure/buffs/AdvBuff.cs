/// <summary>A buff of the arena.</summary>
public class AdvBuffCA : CABase
{
    [Property("名称")] public string name = "";
    [Property("特效路径")] public string fxUrl = "";
    [Obsolete, Reference<SoundFactory>("攻击音效")] public FactoryOrder audio = new();
}

/// <summary>The types of buffs that bullets and skills apply.</summary>
public enum enBuffType { none, fire, freeze, ele, ele_fire, charge }
