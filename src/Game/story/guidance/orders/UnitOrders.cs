/// <summary>An order to the units of a side.</summary>
public abstract class UnitOrder(OrderBaseCA record) : BattleOrder(record)
{
    protected List<Unit> UnitsOf(string side) => _unitManager.GetUnitList(side switch
    {
        nameof(Enum_Unit.Side.Team1) => (int)Enum_Unit.SelfMask.Team1,
        nameof(Enum_Unit.Side.Team2) => (int)Enum_Unit.SelfMask.Team2,
        _ => 0,
    });
}

public class OrderExcuteAction(OrderExcuteActionCA record) : UnitOrder(record)
{
    internal override void Change()
    {
        var wish = (OrderExcuteActionCA)ca;
        if (UnitsOf(wish.side).Find(unit => unit.ca.id == wish.unitId.id) is not { controller: { } controller } actor)
            return;
        controller.SetAction(actor.GetAction(wish.actionId.id), controller.Target, 0, 0, 0);
        _battleControlManager.Steps.ActInWait();
    }
}

/// <summary>Makes a unit use a skill without a card.</summary>
public class OrderSkillAction(OrderSkillActionCA record) : UnitOrder(record)
{
    internal override void Change()
    {
        var wish = (OrderSkillActionCA)ca;
        if (UnitsOf(wish.side).Find(unit => unit.ca.id == wish.unitId.id && unit is Player) is not { controller: CardController controller } actor
            || wish.skillId.GetCA<SkillActiveCA>() is not { } skill || wish.skillLv > skill.skillParamList.Count || skill.cardID.GetCA<CardCA>() is not { } card)
            return;
        var action = actor.GetAction(card.actionId.id);
        action.SetIsSkill(true);
        action.actionData?.AddSkillParamSN(actor.property.GetSkillParam(skill.id));
        controller.SetAction(action, skill, wish.skillLv, controller.Target, controller.targetX_SN, 0, controller.targetZ_SN, true, -1);
        _battleControlManager.Steps.ActInWait();
    }
}

public class OrderAddTeamBuff(OrderAddTeamBuffCA record) : UnitOrder(record)
{
    internal override void Change()
    {
        var wish = (OrderAddTeamBuffCA)ca;
        foreach (var unit in UnitsOf(wish.team).FindAll(unit => unit.TagFilter(wish.targetTagList, "Or")))
            unit.AddBuff(wish.buff.id);
    }
}

public class OrderWeather(OrderWeatherCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.Manager<WeatherManager>().Setlevel(((OrderWeatherCA)ca).level, 0);
}
