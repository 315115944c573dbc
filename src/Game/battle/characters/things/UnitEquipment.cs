/// <summary>The equipment of a character: up to three pieces, each with up to six skills.</summary>
internal readonly struct UnitEquipment(Replay.UnitInfo unit)
{
    /// <summary>
    /// Keeps one entry per slot, empty slots included; Worn leaves those out. Ids, levels and
    /// values are copied here, so later changes to the unit do not show.
    /// </summary>
    public readonly EquipmentPiece[] Pieces =
    [
        new(unit.equip1Id, unit.e1Lv, [
            (unit.e1s1Id, unit.e1s1NumSN), (unit.e1s2Id, unit.e1s2NumSN), (unit.e1s3Id, unit.e1s3NumSN),
            (unit.e1s4Id, unit.e1s4NumSN), (unit.e1s5Id, unit.e1s5NumSN), (unit.e1s6Id, unit.e1s6NumSN)]),
        new(unit.equip2Id, unit.e2Lv, [
            (unit.e2s1Id, unit.e2s1NumSN), (unit.e2s2Id, unit.e2s2NumSN), (unit.e2s3Id, unit.e2s3NumSN),
            (unit.e2s4Id, unit.e2s4NumSN), (unit.e2s5Id, unit.e2s5NumSN), (unit.e2s6Id, unit.e2s6NumSN)]),
        new(unit.equip3Id, unit.e3Lv, [
            (unit.e3s1Id, unit.e3s1NumSN), (unit.e3s2Id, unit.e3s2NumSN), (unit.e3s3Id, unit.e3s3NumSN),
            (unit.e3s4Id, unit.e3s4NumSN), (unit.e3s5Id, unit.e3s5NumSN), (unit.e3s6Id, unit.e3s6NumSN)]),
    ];

    /// <summary>The equipped pieces.</summary>
    public IEnumerable<EquipmentPiece> Worn => Pieces.Where(piece => piece.Id > 0);

    /// <summary>The skills of partly or fully equipped sets, in the order of the pieces.</summary>
    public IEnumerable<SkillPassiveCA> SetSkills
    {
        get
        {
            // Groups come in the order in which their sets first appear, and pieces without a set
            // drop out. With set ids 7, 9 and 7, only set 7 reaches two pieces.
            foreach (var pieces in Worn.Select(piece => piece.Record.SetId).Where(set => set.id > 0).GroupBy(set => set.id))
            {
                var set = pieces.First().GetCA<EquipmentSetBaseCA>()!;
                // Three pieces pass this test as well as the next, so a full set can yield both
                // skills.
                if (pieces.Count() >= 2 && set.set2SkillId.GetCA<SkillPassiveCA>() is { } two)
                    yield return two;
                if (pieces.Count() >= 3 && set.set3SkillId.GetCA<SkillPassiveCA>() is { } three)
                    yield return three;
            }
        }
    }

    /// <summary>Adds the equipment's attributes. Fixed attack, defence and hit points come last, so that no percentage applies to them.</summary>
    public void AddTo(Property numbers)
    {
        // AddLevels needs these three keys to exist, and AddSkill uses them to tell which fixed
        // numbers to hold back.
        var sums = new Dictionary<string, long> { ["Atk"] = 0, ["Def"] = 0, ["HpMax"] = 0 };
        foreach (var piece in Worn)
            piece.AddLevels(sums);
        foreach (var piece in Worn)
            foreach (var (id, valueSN) in piece.Skills)
                if (id > 0)
                    AddSkill(Partner.Factory<SkillFactory>().GetCA<SkillBaseCA>(id)!, valueSN, numbers, sums);
        foreach (var skill in SetSkills)
            AddSkill(skill, 0, numbers, sums);
        foreach (var (attribute, sumSN) in sums)
        {
            // The value must be read before the percentage is cleared, since it becomes part of
            // the new base. A base of 1000 with 10 percent and 200 from equipment ends at 1300;
            // with the percentage left in place it would be 1430.
            numbers.SetAttributeBase(numbers.GetValueSN(attribute) + sumSN, attribute, "Number");
            numbers.SetAttributeBase(0, attribute, "Percent");
        }
    }

    private static void AddSkill(SkillBaseCA skill, long valueSN, Property numbers, Dictionary<string, long> sums)
    {
        if (skill.attributeList.Count == 0)
            return;
        var row = skill.attributeList[0];
        if (skill is SkillRandomAttributeCA { isBaseAttr: false })
            valueSN = row.value_SN;
        // Fixed attack, defence and hit points wait in sums. The rest, percentages on those three
        // included, goes into numbers at once, so that it counts before AddTo reads the values.
        if (row.numberType == "Number" && sums.ContainsKey(row.attributeType))
            sums[row.attributeType] += valueSN;
        else
            numbers.AddAttributeBase(valueSN, row.attributeType, row.numberType);
    }
}
