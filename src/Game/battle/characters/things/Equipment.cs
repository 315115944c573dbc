/// <summary>A piece of equipment. Battles only use its record.</summary>
public class Equipment(EquipmentCA ca) : Product(ca)
{
    public new EquipmentCA ca => (EquipmentCA)base.ca;
}

/// <summary>The record of a piece of equipment.</summary>
public class EquipmentCA : ItemCA
{
    [Property("基础攻击")] public long attack_SN;
    [Property("基础血量")] public long healthPoint_SN;
    [Property("基础防御")] public long defence_SN;

    /// <summary>The attributes gained per level.</summary>
    [Reference<GrowthFactory>("基础属性成长")] public FactoryOrder growthId = new();

    [Reference<EquipmentSetFactory>("套装")] public FactoryOrder SetId = new();
    [RegisteredByScripts] public FactoryOrder typeTag = new();
}

/// <summary>An attribute of a piece of equipment.</summary>
public class EquipmentAttributeFVO
{
    public string type = "";
    public string numType = "";
    public double num;
}

/// <summary>A plugin built into a piece of equipment.</summary>
public class EquipmentPluginFVO
{
    public FactoryOrder pluginId = new();
}

/// <summary>A plugin that may be built into a piece of equipment.</summary>
public class EquipmentRandomPluginFVO
{
    public FactoryOrder pluginId = new();
    public int weight;
}

/// <summary>One equipped item: its level, and its skills with their random values.</summary>
internal readonly record struct EquipmentPiece(int Id, int Lv, (int Id, long ValueSN)[] Skills)
{
    public EquipmentCA Record => Partner.Factory<EquipmentFactory>().GetCA<EquipmentCA>(Id)!;

    /// <summary>Adds the attack, defence and hit points of the piece at its level.</summary>
    public void AddLevels(Dictionary<string, long> sums)
    {
        var record = Record;
        var growth = record.growthId.GetCA<GrowthCA>();
        sums["Atk"] += record.attack_SN + (growth?.gAtk_SN ?? 0) * (Lv - 1);
        sums["Def"] += record.defence_SN + (growth?.gDef_SN ?? 0) * (Lv - 1);
        sums["HpMax"] += record.healthPoint_SN + (growth?.gHp_SN ?? 0) * (Lv - 1);
    }
}
