public partial class Card
{
    /// <summary>Gives the owner one of the card's buffs. Without a target the x is <see cref="NoTargetXSN"/>.</summary>
    public void HandleBuff(int buffId, int skillLv, long cardCostSN, long targetXSN, long targetZSN, Snapshot? cardPropertySnapshot)
    {
        if (buffId < 1 || owner is not { } actor)
            return;
        var position = actor.GetUnitOffsetPosition();
        var action = GetAction();
        var snapshot = Snapshots.NewSnapshot();
        snapshot.Clone(actor.property.snapshot, true);
        if (targetXSN != NoTargetXSN)
            snapshot.SetTarget(targetXSN, 0, targetZSN, null, _targetList, GetTargetMask());
        var data = action?.actionData;
        if (data is null)
        {
            if (cardPropertySnapshot is not null)
                AddNumbers(snapshot, cardPropertySnapshot);
            data = Snapshots.NewActionData();
            data.SetSourceCard(this);
            data.SetBuffExchange(actor);
        }
        snapshot.actionData = data;
        SetSkillParams(data, actor);
        snapshot.isLeaderCard = action?.isLeaderCard ?? cardPropertySnapshot?.isLeaderCard ?? false;
        SaveCardViewPos(data);
        if (cardCostSN > 0)
            snapshot.SetAttributeBase(cardCostSN, "SpendCost", "Number");
        snapshot.SetSkillRateSN(skillCA, skillLv);
        snapshot.SetTargetCard(this, -1);
        if (Buffs.Produce(buffId, actor, snapshot, action, actor, position, true, ca.id, actor.sid) is { } buff)
            actor.AddBuff(buff);
        snapshot.Recycle();
    }

    // Outside of a play there is no target.
    private void AddOwnBuff(int buffId) => HandleBuff(buffId, cardProperty!.GetCardLv(), 0, NoTargetXSN, NoTargetZSN, null);

    // Combines the owner's parameters for all skills with those for this skill.
    private void SetSkillParams(ActionData data, Unit actor)
    {
        var general = actor.property.GetSkillParam(-1);
        data.ClearSkillParamSN();
        data.SetSkillParamSN(general);
        foreach (var (name, valueSN) in (skillCA is null ? null : actor.property.GetSkillParam(skillCA.id)) ?? [])
            data.SetValueSN(valueSN + (general?.GetValueOrDefault(name) ?? 0), name, "Number", true);
    }

    private static void AddNumbers(Snapshot snapshot, Snapshot card)
    {
        foreach (var (type, unit) in card.propertyDic)
        {
            if (Property.CheckIsMultiplier(type))
            {
                snapshot.AddAttributeBase(unit.GetValueSN(), type, "Number");
                continue;
            }
            snapshot.AddAttributeBase(unit.baseNumber_SN, type, "Number");
            snapshot.AddAttributeBase(unit.basePercent_SN, type, "Percent");
            snapshot.AddAttributeBase(unit.basePercentDown_SN, type, "PercentDown");
            snapshot.AddAttributeBase(unit.baseMultiplier_SN, type, "Multiplier");
        }
    }
}
