/*
 * Ties the breakthrough product to its record under one mod name, marks the records as battle data
 * and describes material rows through GrowthSchema.
 */
using System.Xml;

/// <summary>The records of breakthroughs.</summary>
public class BreakthroughFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "觉醒";
    }

    public override void RegMods() => RegMod("基础突破", typeof(Breakthrough), typeof(BreakthroughCA));

    public string MaterialShowDetail(XmlElement row) => GrowthSchema.MaterialShowDetail(row);
}
