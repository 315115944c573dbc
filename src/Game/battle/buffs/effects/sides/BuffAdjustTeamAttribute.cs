/// <summary>Changes what its holder's side can do with cards.</summary>
public class BuffAdjustTeamAttribute(BuffAdjustTeamAttributeCA ca) : BuffSustain(ca)
{
    public new BuffAdjustTeamAttributeCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AdjustAttribute(true, null);
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
            AdjustAttribute(false, null);
        base.OnEnd();
    }

    public override void OverlayAddSource(BuffSustain buff)
    {
        base.OverlayAddSource(buff);
        if (buff is BuffAdjustTeamAttribute other)
            AdjustAttribute(true, other);
    }

    public void AdjustAttribute(bool addAttribute, BuffAdjustTeamAttribute? sBuff)
    {
        if (target is null || Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO()) is not { } team)
            return;
        sBuff ??= this;
        foreach (var row in sBuff.ca.adjustTeamAttribute)
        {
            var valueSN = sBuff.snapshot!.GetSkillParamSN(row.rateTag) is >= 0 and var taggedSN ? taggedSN : row.value_SN;
            team.property.AddAttributeBase(row.isAddAttribute == addAttribute ? valueSN : -valueSN, row.attributeType, row.numberType);
            if (row.attributeType == "CostRestore")
                eventManager.Broadcast(Enum_Event.OnCostRestoreChange);
        }
    }
}
