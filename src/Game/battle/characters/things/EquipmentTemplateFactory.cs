/// <summary>The records of what equipment is worth as experience.</summary>
public class EquipmentTemplateFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "装备模板";
    }

    public override void RegMods() => RegMod("基础模板", typeof(EquipmentTemplateBase), typeof(EquipmentTemplateBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        // The calls from here to End describe the columns of one row: equipmentId and exp are
        // fields of EquipmentTemplateListFVO, not of the record, so they must stay between the
        // two.
        schema.List<EquipmentTemplateListFVO>("templateList", "装备经验表", "equipmentId");
        schema.Reference("equipmentId", "装备", nameof(EquipmentFactory));
        schema.Whole("exp", "经验值", "0");
        schema.End();
    }
}
