/// <summary>The record of a set of equipment: the skills of two and of three pieces.</summary>
public class EquipmentSetBaseCA : CABase
{
    public string setName = "";
    public string des = "";
    public FactoryOrder set2SkillId = new();
    public FactoryOrder set3SkillId = new();
}
