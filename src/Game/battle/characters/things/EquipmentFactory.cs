/// <summary>The records of equipment.</summary>
public class EquipmentFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "装备";
    }

    public override void RegMods() => RegMod("基础装备", typeof(Equipment), typeof(EquipmentCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        // RegView is left out between these two calls, so equipment gets no property for viewId,
        // although EquipmentCA inherits the field.
        ItemSchema.RegName(schema);
        ItemSchema.RegRest(schema);
        // These three are the values at level 1, as AddLevels multiplies growth by Lv - 1: 100
        // with growth 10 gives 140 at level 5.
        schema.Exact("attack_SN", "基础攻击", "0");
        schema.Exact("healthPoint_SN", "基础血量", "0");
        schema.Exact("defence_SN", "基础防御", "0");
        schema.Reference("growthId", "基础属性成长", nameof(GrowthFactory));
        schema.Reference("SetId", "套装", nameof(EquipmentSetFactory));
    }
}
