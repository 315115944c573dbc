/// <summary>The sorts of buffs that bullets and skills leave.</summary>
public enum enBuffType { none, fire, freeze, ele, ele_fire, charge }
