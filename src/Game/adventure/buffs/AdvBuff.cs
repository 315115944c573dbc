/// <summary>A buff of the arena.</summary>
public class AdvBuffCA : CABase
{
    public string name = "";
    public string fxUrl = "";
    public FactoryOrder audio = new();
}

/// <summary>The sorts of buffs that bullets and skills leave.</summary>
public enum enBuffType { none, fire, freeze, ele, ele_fire, charge }
