/// <summary>The records of equipment.</summary>
public class EquipmentFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "装备";
    }

    public override void RegMods() => RegMod("基础装备", typeof(Equipment), typeof(EquipmentCA));
}

/// <summary>The records of sets of equipment.</summary>
public class EquipmentSetFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "套装";
    }

    public override void RegMods() => RegMod("基础套装效果", typeof(EquipmentSetBase), typeof(EquipmentSetBaseCA));
}

/// <summary>The records of the experience that equipment yields.</summary>
public class EquipmentTemplateFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "装备模板";
    }

    public override void RegMods() => RegMod("基础模板", typeof(EquipmentTemplateBase), typeof(EquipmentTemplateBaseCA));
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
}
