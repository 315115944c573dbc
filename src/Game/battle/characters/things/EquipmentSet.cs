/// <summary>A set of equipment.</summary>
public class EquipmentSetBase(EquipmentSetBaseCA ca) : Product(ca)
{
    public new EquipmentSetBaseCA ca => (EquipmentSetBaseCA)base.ca;
}

/// <summary>The record of a set of equipment: the skills of two and of three pieces.</summary>
public class EquipmentSetBaseCA : CABase
{
    [Obsolete, Translated("套装名称")] public string setName = "";
    [Obsolete, TranslatedText("套装描述")] public string des = "";
    [Reference<SkillFactory>("两件套技能|空代表没有两件套")] public FactoryOrder set2SkillId = new();
    [Reference<SkillFactory>("三件套技能|空代表没有三件套")] public FactoryOrder set3SkillId = new();
}

/// <summary>The experience that equipment yields.</summary>
public class EquipmentTemplateBase(EquipmentTemplateBaseCA ca) : Product(ca)
{
    public new EquipmentTemplateBaseCA ca => (EquipmentTemplateBaseCA)base.ca;
}

/// <summary>The record of the experience that equipment yields.</summary>
public class EquipmentTemplateBaseCA : CABase
{
    [Obsolete, Property("装备经验表", Columns = "equipmentId")] public List<EquipmentTemplateListFVO> templateList = [];
}

/// <summary>The experience that one piece of equipment yields.</summary>
public class EquipmentTemplateListFVO
{
    [Obsolete, Reference<EquipmentFactory>("装备")] public FactoryOrder equipmentId = new();
    [Property("经验值")] public int exp;
}

/// <summary>A maker of equipment.</summary>
public class ManufacturerBase(ManufacturerBaseCA ca) : Product(ca)
{
    public new ManufacturerBaseCA ca => (ManufacturerBaseCA)base.ca;
}

/// <summary>The record of a maker of equipment.</summary>
public class ManufacturerBaseCA : CABase
{
    [Obsolete, Translated("名称")] public string name = "";
    [Obsolete, Picture("图标", "96|96")] public string icon = "";
}
