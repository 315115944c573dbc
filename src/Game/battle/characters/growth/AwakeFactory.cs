/*
 * Registers the awakening record with the factory base as battle data, and leaves the text of a
 * material row to GrowthSchema.
 */
using System.Xml;

/// <summary>The records of awakenings.</summary>
public class AwakeFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "潜能";
    }

    public override void RegMods() => RegMod("基础觉醒", typeof(Awake), typeof(AwakeCA));

    public string MaterialShowDetail(XmlElement row) => GrowthSchema.MaterialShowDetail(row);
}
