namespace R;

public partial class DataManager
{
    private Property? _unitAttributes;

    /// <summary>The attributes of a character outside battles. The next call reuses the same object.</summary>
    public Property BaseAttributesOf(Replay.UnitInfo unit)
    {
        var numbers = ResetNumbers();
        var ca = (PlayerCA)Partner.Factory<UnitFactory>().GetCA(unit.id, false)!;
        SetRecordNumbers(numbers, ca);
        AddLevels(numbers, ca, unit.lv + unit.trustLv / 2);
        AddBreakthroughs(numbers, ca, unit.awakeLv);
        AddTalents(numbers, ca, unit.velocrestLv);
        new UnitEquipment(unit).AddTo(numbers);
        return numbers;
    }

    /// <summary>The same for scripts.</summary>
    public Property GetUnitBaseAttribute(
        int id, int skill1Lv, int skill2Lv, int skill3Lv, int lv, int awakeLv, int velocrestLv, int trustLv,
        int equip1Id, int e1Lv, int e1s1Id, long e1s1NumSN, int e1s2Id, long e1s2NumSN, int e1s3Id, long e1s3NumSN,
        int e1s4Id, long e1s4NumSN, int e1s5Id, long e1s5NumSN, int e1s6Id, long e1s6NumSN,
        int equip2Id, int e2Lv, int e2s1Id, long e2s1NumSN, int e2s2Id, long e2s2NumSN, int e2s3Id, long e2s3NumSN,
        int e2s4Id, long e2s4NumSN, int e2s5Id, long e2s5NumSN, int e2s6Id, long e2s6NumSN,
        int equip3Id, int e3Lv, int e3s1Id, long e3s1NumSN, int e3s2Id, long e3s2NumSN, int e3s3Id, long e3s3NumSN,
        int e3s4Id, long e3s4NumSN, int e3s5Id, long e3s5NumSN, int e3s6Id, long e3s6NumSN) =>
        BaseAttributesOf(Replay.UnitInfo.Of(
            id, 0, skill1Lv, skill2Lv, skill3Lv, lv, awakeLv, velocrestLv, trustLv,
            equip1Id, e1Lv, e1s1Id, e1s1NumSN, e1s2Id, e1s2NumSN, e1s3Id, e1s3NumSN, e1s4Id, e1s4NumSN, e1s5Id, e1s5NumSN, e1s6Id, e1s6NumSN,
            equip2Id, e2Lv, e2s1Id, e2s1NumSN, e2s2Id, e2s2NumSN, e2s3Id, e2s3NumSN, e2s4Id, e2s4NumSN, e2s5Id, e2s5NumSN, e2s6Id, e2s6NumSN,
            equip3Id, e3Lv, e3s1Id, e3s1NumSN, e3s2Id, e3s2NumSN, e3s3Id, e3s3NumSN, e3s4Id, e3s4NumSN, e3s5Id, e3s5NumSN, e3s6Id, e3s6NumSN));

    /// <summary>The same as text: the attributes in a fixed order, separated by "#".</summary>
    public string GetUnitBaseAttributeLua(
        int id, int skill1Lv, int skill2Lv, int skill3Lv, int lv, int awakeLv, int velocrestLv, int trustLv,
        int equip1Id, int e1Lv, int e1s1Id, long e1s1NumSN, int e1s2Id, long e1s2NumSN, int e1s3Id, long e1s3NumSN,
        int e1s4Id, long e1s4NumSN, int e1s5Id, long e1s5NumSN, int e1s6Id, long e1s6NumSN,
        int equip2Id, int e2Lv, int e2s1Id, long e2s1NumSN, int e2s2Id, long e2s2NumSN, int e2s3Id, long e2s3NumSN,
        int e2s4Id, long e2s4NumSN, int e2s5Id, long e2s5NumSN, int e2s6Id, long e2s6NumSN,
        int equip3Id, int e3Lv, int e3s1Id, long e3s1NumSN, int e3s2Id, long e3s2NumSN, int e3s3Id, long e3s3NumSN,
        int e3s4Id, long e3s4NumSN, int e3s5Id, long e3s5NumSN, int e3s6Id, long e3s6NumSN)
    {
        var numbers = GetUnitBaseAttribute(
            id, skill1Lv, skill2Lv, skill3Lv, lv, awakeLv, velocrestLv, trustLv,
            equip1Id, e1Lv, e1s1Id, e1s1NumSN, e1s2Id, e1s2NumSN, e1s3Id, e1s3NumSN, e1s4Id, e1s4NumSN, e1s5Id, e1s5NumSN, e1s6Id, e1s6NumSN,
            equip2Id, e2Lv, e2s1Id, e2s1NumSN, e2s2Id, e2s2NumSN, e2s3Id, e2s3NumSN, e2s4Id, e2s4NumSN, e2s5Id, e2s5NumSN, e2s6Id, e2s6NumSN,
            equip3Id, e3Lv, e3s1Id, e3s1NumSN, e3s2Id, e3s2NumSN, e3s3Id, e3s3NumSN, e3s4Id, e3s4NumSN, e3s5Id, e3s5NumSN, e3s6Id, e3s6NumSN);
        var first = string.Join('#', new[] { "HpMax", "Def", "Atk", "Cri", "CriDamage", "Accelerate", "Block", "BlockRate", "Luck" }.Select(numbers.GetValueSN));
        return $"{first}#0#0#0#0#0#0#0#0#0#{numbers.GetValueSN("SummonAtkUp")}#0#{numbers.GetValueSN("SummonFinalDamageUp")}";
    }

    private Property ResetNumbers()
    {
        if (_unitAttributes is null)
        {
            _unitAttributes = new Property();
            _unitAttributes.AddTypes(Enum.GetNames<Enum_Unit.AttributeType>());
        }
        _unitAttributes.InitParams();
        return _unitAttributes;
    }

    private void SetRecordNumbers(Property numbers, PlayerCA ca)
    {
        numbers.SetAttributeBase(ca.hp_SN, "HpMax", "Number");
        numbers.SetAttributeBase(ca.def_SN, "Def", "Number");
        numbers.SetAttributeBase(ca.atk_SN, "Atk", "Number");
        numbers.SetAttributeBase(ca.crit_SN, "Cri", "Number");
        numbers.SetAttributeBase(ca.critDMG_SN, "CriDamage", "Number");
        numbers.SetAttributeBase(ca.atkSpeed_SN, "Accelerate", "Number");
        numbers.SetAttributeBase(ca.block_SN, "Block", "Number");
        numbers.SetAttributeBase(ca.blockRate_SN, "BlockRate", "Number");
        numbers.SetAttributeBase(ca.luck_SN, "Luck", "Number");
        numbers.SetAttributeBase(ca.isUseCustomCostRestore ? ca.costRestorePerFrame_SN : battleConfig!.ca.costRestorePerFrame_SN, "CostRestore", "Number");
    }

    private static void AddLevels(Property numbers, PlayerCA ca, int level)
    {
        if (level < 2 || ca.growthId.GetCA<GrowthCA>() is not { } growth)
            return;
        numbers.AddAttributeBase(growth.gHp_SN * (level - 1), "HpMax", "Number");
        numbers.AddAttributeBase(growth.gDef_SN * (level - 1), "Def", "Number");
        numbers.AddAttributeBase(growth.gAtk_SN * (level - 1), "Atk", "Number");
    }

    // With a level beyond the end of the list, none of them counts.
    private static void AddBreakthroughs(Property numbers, PlayerCA ca, int awakeLv)
    {
        for (var index = 0; index <= awakeLv && awakeLv < ca.breakthroughList.Count; index++)
            foreach (var row in ca.breakthroughList[index].breakthroughId.GetCA<BreakthroughCA>()!.attributeList)
                numbers.AddAttributeBase(row.num_SN, row.attributeType, row.numType);
    }

    private static void AddTalents(Property numbers, PlayerCA ca, int velocrestLv)
    {
        for (var index = 0; index < velocrestLv && index < ca.talentList.Count; index++)
            foreach (var row in ca.talentList[index].talentId.GetCA<TalentCA>()!.attributeList)
                numbers.AddAttributeBase(row.num_SN, row.attributeType, row.numType);
    }
}
