/// <summary>A set of equipment.</summary>
public class EquipmentSetBase(EquipmentSetBaseCA ca) : Product(ca)
{
    public new EquipmentSetBaseCA ca => (EquipmentSetBaseCA)base.ca;
}

/// <summary>The record of a set of equipment: the skills of two and of three pieces.</summary>
public class EquipmentSetBaseCA : CABase
{
    public string setName = "";
    public string des = "";
    public FactoryOrder set2SkillId = new();
    public FactoryOrder set3SkillId = new();
}

/// <summary>What equipment is worth as experience.</summary>
public class EquipmentTemplateBase(EquipmentTemplateBaseCA ca) : Product(ca)
{
    public new EquipmentTemplateBaseCA ca => (EquipmentTemplateBaseCA)base.ca;
}

/// <summary>The record of what equipment is worth as experience.</summary>
public class EquipmentTemplateBaseCA : CABase
{
    public List<EquipmentTemplateListFVO> templateList = [];
}

/// <summary>What a piece of equipment is worth as experience.</summary>
public class EquipmentTemplateListFVO
{
    public FactoryOrder equipmentId = new();
    public int exp;
}

/// <summary>A maker of equipment.</summary>
public class ManufacturerBase(ManufacturerBaseCA ca) : Product(ca)
{
    public new ManufacturerBaseCA ca => (ManufacturerBaseCA)base.ca;
}

/// <summary>The record of a maker of equipment.</summary>
public class ManufacturerBaseCA : CABase
{
    public string name = "";
    public string icon = "";
}
