using System.Xml;

/// <summary>The records of awakenings.</summary>
public class AwakeFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "潜能";
    }

    public override void RegMods() => RegMod("基础觉醒", typeof(Awake), typeof(AwakeCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Whole("portraitLevel", "立绘等级", "0");
        schema.Whole("levelMax", "等级上限", "0");
        schema.Whole("equipmentSlotIndex", "解锁装备槽", "0");
        schema.Whole("cardIndex", "解锁技能卡", "0");
        GrowthSchema.RegMaterials<AwakeMaterialFVO>(schema, "视图", $"{nameof(SourceMaterialFactory)}#{nameof(ItemFactory)}");
        schema.Whole("level", "等级条件", "0");
        schema.Translated("desc", "描述");
        GrowthSchema.RegChanges(schema);
    }

    public string MaterialShowDetail(XmlElement row) => GrowthSchema.MaterialShowDetail(row);
}
