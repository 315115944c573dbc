/// <summary>One worn piece of equipment, its level, and its skills with what was rolled for them.</summary>
internal readonly record struct EquipmentPiece(int Id, int Lv, (int Id, long ValueSN)[] Skills)
{
    public EquipmentCA Record => Partner.Factory<EquipmentFactory>().GetCA<EquipmentCA>(Id)!;

    /// <summary>Adds what the piece is worth at its level.</summary>
    public void AddLevels(Dictionary<string, long> sums)
    {
        var record = Record;
        var growth = record.growthId.GetCA<GrowthCA>();
        sums["Atk"] += record.attack_SN + (growth?.gAtk_SN ?? 0) * (Lv - 1);
        sums["Def"] += record.defence_SN + (growth?.gDef_SN ?? 0) * (Lv - 1);
        sums["HpMax"] += record.healthPoint_SN + (growth?.gHp_SN ?? 0) * (Lv - 1);
    }
}
