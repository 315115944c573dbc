/// <summary>Summons units into the fight for its owner.</summary>
public class BuffCallSummonBase(BuffCallSummonBaseCA ca) : BuffBase(ca)
{
    public new BuffCallSummonBaseCA ca => (BuffCallSummonBaseCA)base.ca;

    protected void Call(int summonId, int skinId)
    {
        if (owner is null || summonId < 1)
            return;
        var place = DrawPlace(owner);
        var unit = Partner.Manager<UnitManager>().CreatePlayer(
            Replay.UnitInfo.Plain(summonId, owner.lv, 0, 0) with { unitViewId = skinId }, owner.Side, place.x_SN, 0, place.z_SN,
            owner.levelAtkRateSN, owner.levelDefRateSN, owner.levelHpRateSN, -1, false);
        Introduce(unit, owner);
        if (snapshot!.actionData is { } data)
            foreach (var (name, value) in data.customPropertyDic)
                unit.property.AddSkillParamSN(-1, name, value.GetValueSN());
        unit.property.AddAttributeBase(snapshot.GetValueSN("SummonAtkUp", false), "Atk", "Percent");
        unit.property.AddAttributeBase(snapshot.GetValueSN("SummonFinalDamageUp", false), "MakeDamageFinalUp", "Percent");
        SetProperty(unit);
        unit.direction = owner.direction;
        if (ca.buffId.id > 0)
            AddNext(ca.buffId.id, unit);
        foreach (BuffSummonExtra extra in owner.buffSystem.All("SummonExtra"))
            if (extra.ca.buffId.id > 0 && (extra.ca.summonId.id < 1 || extra.ca.summonId.id == unit.ca.id))
                Give(_buffFactory.Produce(extra.ca.buffId.id, owner, unit.property.snapshot, unit.currentAction, unit, positionSN, isSkill, from, fromUnitSID), unit);
    }

    private PointSN DrawPlace(Unit caller)
    {
        var xSN = ca.randomOffsetX_SN == 0 ? 0 : SafeMath.Multiplication(SafeMath.RandomSN(), ca.randomOffsetX_SN);
        var zSN = ca.randomOffsetZ_SN == 0 ? 0 : SafeMath.Multiplication(SafeMath.RandomSN(), ca.randomOffsetZ_SN);
        return ca.isFixedPosition
            ? new(Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() + ca.offsetX_SN + xSN, 0, ca.offsetZ_SN + zSN)
            : new(positionSN.x_SN + ca.offsetX_SN * (int)caller.direction + xSN, 0, positionSN.z_SN + ca.offsetZ_SN + zSN);
    }

    private void Introduce(Unit unit, Unit caller)
    {
        if (unit is not Summon summon)
        {
            unit.controller!.ShowUp();
            return;
        }
        summon.SetOwner(caller);
        caller.summonList.Add(summon);
        summon.summonCardId = snapshot!.actionData?.sourceCard?.ca.id ?? -1;
        summon.summonActionDataUniqueId = snapshot.actionData?.uniqueId ?? "";
    }

    private void SetProperty(Unit unit)
    {
        foreach (var row in ca.propertyList)
        {
            var values = row.sourcesProperty == "CurrentHp" ? owner!.property.snapshot! : snapshot!;
            var valueSN = Formula.GetValueSN(row.sourcesProperty, row.customDataTag, SafeMath.safeNumberTime, values, target, owner);
            unit.property.SetAttributeBase(SafeMath.Multiplication(valueSN, ParamOr(row.skillRateTag, row.skillRateFactorSN)), row.propertyType, row.numType);
        }
    }
}

/// <summary>The record of where summoned units appear, and which attributes they inherit.</summary>
public class BuffCallSummonBaseCA : BuffBaseCA
{
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
    [Property("固定位置")] public bool isFixedPosition;
    [Property("X偏移")] public long offsetX_SN;
    [Property("X随机偏移")] public long randomOffsetX_SN;
    [Property("Z偏移")] public long offsetZ_SN;
    [Property("Z随机偏移")] public long randomOffsetZ_SN;
    [Property("属性列表", Columns = "propertyType")] public List<BuffCallSummonBaseFVO> propertyList = [];
}

/// <summary>An attribute that a summoned unit inherits from its summoner.</summary>
public class BuffCallSummonBaseFVO
{
    [Choice<Enum_Buff.DamageSource>("属性")] public string propertyType = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numType = nameof(Enum_Unit.AttributeNumType.Number);
    [Choice<Enum_Buff.DamageSource>("来源属性")] public string sourcesProperty = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("倍率")] public long skillRateFactorSN = 10000;
    [Property("倍率标签")] public string skillRateTag = "";
}
