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
        ItemSchema.RegName(schema);
        ItemSchema.RegRest(schema);
        schema.Exact("attack_SN", "基础攻击", "0");
        schema.Exact("healthPoint_SN", "基础血量", "0");
        schema.Exact("defence_SN", "基础防御", "0");
        schema.Reference("growthId", "基础属性成长", nameof(GrowthFactory));
        schema.Reference("SetId", "套装", nameof(EquipmentSetFactory));
    }
}

/// <summary>The records of sets of equipment.</summary>
public class EquipmentSetFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "套装";
    }

    public override void RegMods() => RegMod("基础套装效果", typeof(EquipmentSetBase), typeof(EquipmentSetBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("setName", "套装名称");
        schema.TranslatedText("des", "套装描述");
        schema.Reference("set2SkillId", "两件套技能|空代表没有两件套", nameof(SkillFactory));
        schema.Reference("set3SkillId", "三件套技能|空代表没有三件套", nameof(SkillFactory));
    }
}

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
        schema.List<EquipmentTemplateListFVO>("templateList", "装备经验表", "equipmentId");
        schema.Reference("equipmentId", "装备", nameof(EquipmentFactory));
        schema.Whole("exp", "经验值", "0");
        schema.End();
    }
}

/// <summary>The records of the makers of equipment.</summary>
public class ManufacturerFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "制造商";
    }

    public override void RegMods() => RegMod("基础制造商", typeof(ManufacturerBase), typeof(ManufacturerBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("name", "名称");
        schema.Picture("icon", "图标", "96|96");
    }
}
