/// <summary>Shows an effect on the card that holds it; each level has its own.</summary>
public class CardViewBuffEffect(CardViewBuffEffectCA ca) : BuffSustain(ca, "CardEffect")
{
    private int _effectId = -1;

    public new CardViewBuffEffectCA ca => (CardViewBuffEffectCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _effectId = -1;
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddEffect(target);
        return 0;
    }

    public void AddEffect(IBuffSystem holder)
    {
        if (holder is not CardProperty card || EndsWithOwner(card))
            return;
        _effectId = EffectOf(card);
        if (_effectId > 0)
            card.Show(BattleOperationFactory.CardViewAction.AddCardViewEffect, _effectId);
    }

    public override void Update()
    {
        base.Update();
        if (!IsEnd && target is CardProperty card)
            EndsWithOwner(card);
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        if (target is not CardProperty card || EffectOf(card) is var next && next == _effectId)
            return;
        if (_effectId > 0)
            card.Show(BattleOperationFactory.CardViewAction.RemoveCardEffect, _effectId);
        _effectId = next;
        if (next > 0)
            card.Show(BattleOperationFactory.CardViewAction.AddCardViewEffect, next);
    }

    protected override void Undo()
    {
        if (_effectId > 0 && target is CardProperty card)
            card.Show(BattleOperationFactory.CardViewAction.RemoveCardEffect, _effectId);
    }

    private int EffectOf(CardProperty card) =>
        ca.effectList.Find(row => row.level == Level) is { } found ? (card.isLeaderCard ? found.leaderEffectId : found.effectId).id : -1;

    private bool EndsWithOwner(CardProperty card)
    {
        if (card.card?.owner is not { isAlive: false })
            return false;
        Dispel(levelMax, false);
        return true;
    }
}

/// <summary>The record of effects on a card.</summary>
public class CardViewBuffEffectCA : BuffSustainCA
{
    [Property("特效列表", Columns = "level#effectId#leaderEffectId")] public List<CardViewBuffEffectFVO> effectList = [];
}

/// <summary>The effects of a level, for normal cards and for the leader's.</summary>
public class CardViewBuffEffectFVO
{
    [Property("特效层级")] public int level = 1;
    [Reference<EffectFactory>("SkelUI特效", "SkelUI特效#")] public FactoryOrder effectId = new();
    [Reference<EffectFactory>("队长技SkelUI特效", "SkelUI特效#")] public FactoryOrder leaderEffectId = new();
}
