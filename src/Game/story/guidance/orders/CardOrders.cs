public class OrderAddCost(OrderAddCostCA record) : BattleOrder(record)
{
    internal override void Change() => _battleControlManager.AddCost(((OrderAddCostCA)ca).cost_SN);
}

public class OrderFullLeaderPower(OrderFullLeaderPowerCA record) : BattleOrder(record)
{
    internal override void Change() => _battleControlManager.OrderFullLeaderProgress();
}

public class OrderBeFullOfDiscardBtn(OrderBeFullOfDiscardBtnCA record) : BattleOrder(record)
{
    internal override void Change() => _battleControlManager.currentPlayerTeamData?.BeFullOfDiscardInterval();
}

/// <summary>Stops or resumes the drawing of new cards.</summary>
public class OrderControlDrawCard(OrderControlDrawCardCA record) : BattleOrder(record)
{
    internal override void Change() => _battleControlManager.ControlDrawCard(((OrderControlDrawCardCA)ca).isBan);
}

public class OrderDrawCard(OrderDrawCardCA record) : BattleOrder(record)
{
    internal override void Change()
    {
        var drawn = (OrderDrawCardCA)ca;
        if (_unitManager.GetSpecifiedUnit(drawn.unit.id) is { } owner)
            _battleControlManager.GetTeamData(owner.GetTeamNO())?.cardSystem.GuildanceDrawCard(drawn.list, owner);
    }
}

/// <summary>Removes the cards that lessons have given.</summary>
public class OrderRemoveDrawCard(OrderRemoveDrawCardCA record) : BattleOrder(record)
{
    internal override void Change() => _battleControlManager.GetTeamData(1)?.cardSystem.GuildanceBanishedCard();
}

public class OrderChangeCardRank(OrderChangeCardRankCA record) : BattleOrder(record)
{
    internal override void Change() => PlayerCards?.ChangeDeckCardRank(((OrderChangeCardRankCA)ca).cardList);
}

public class OrderChangeDeckCard(OrderChangeDeckCardCA record) : BattleOrder(record)
{
    internal override void Change() => PlayerCards?.ChangeDeckCardRank(((OrderChangeDeckCardCA)ca).cardList);
}

/// <summary>Puts another card at a position in the hand.</summary>
public class OrderExchangeCard(OrderExchangeCardCA record) : BattleOrder(record)
{
    internal override void Change()
    {
        var wish = (OrderExchangeCardCA)ca;
        if (PlayerCards is not { } cards || _unitManager.GetSpecifiedUnit(wish.unitID.id) is not { } owner || wish.skillID.GetCA<SkillActiveCA>() is not { } skill)
            return;
        var held = cards.GetCardPropertyByHandIndex(Math.Max(wish.cardIndex - 1, 0));
        if (held is not null)
            held.ChangeCard(skill.id, owner, true, true);
        else if (_cardFactory.ProduceCard(skill, owner) is { } card)
        {
            held = _cardFactory.ProduceCardProperty(card);
            cards.InHandStart();
            cards.DealNewCard(held, Enum_Cards.CardPositionType.Hand, true);
            cards.InHandOver();
        }
        held?.property.SetAttributeBase(SafeMath.IntToSafeNumber(wish.skillLv), "SkillLv", "Number");
    }
}

public class OrderClearSkillCD(OrderClearSkillCDCA record) : BattleOrder(record)
{
    internal override void Change()
    {
        foreach (var unit in _unitManager.GetUnitList((int)Enum_Unit.SelfMask.Team1))
            (unit.controller as CardController)?.ClearSkillCD();
    }
}
