/// <summary>One card in battle: its current behaviour, its pile, and its buffs.</summary>
public partial class CardProperty(CardPropertyCA ca) : Product(ca), IBuffSystem
{
    private static SkillFactory Skills => Partner.Factory<SkillFactory>();
    private static CardFactory Cards => Partner.Factory<CardFactory>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();

    private static readonly string[] Attributes = [.. Enum.GetNames<Enum_Unit.AttributeType>(), .. Enum.GetNames<Enum_Cards.CardPropertyType>()];
    private static int _auto_id;

    /// <summary>Identifies the card; renewed when it enters a pile or the hand.</summary>
    public int cardUniqueId;

    /// <summary>The skill to which the card reverts after a temporary change.</summary>
    public int originalSkillID;

    /// <summary>The index in the hand; 99 for the leader's card, -1 for none.</summary>
    public int handIndexLogical;

    public Enum_Cards.CardViewState state;

    /// <summary>The card is the leader's card.</summary>
    public bool isLeaderCard;

    /// <summary>A change of skill has removed all the card's buffs.</summary>
    public bool isBeenDispeled;

    /// <summary>The effect to play when the card appears next, or -1.</summary>
    public int appearEffectID;

    /// <summary>Identifies the card object; a copy has the same id as its source.</summary>
    public int sid;

    private CardProperty? _oldCardProperty;

    public new CardPropertyCA ca => (CardPropertyCA)base.ca;

    public Card? card { get; private set; }

    public TeamData? teamData { get; private set; }

    public virtual Property property { get; private set; } = null!;

    public virtual BuffSystem buffSystem { get; private set; } = null!;

    /// <summary>The cost at which a buff locks the card, if one does. The copy on the screen has none of the card's buffs, so it is set there.</summary>
    internal long? LockedCostSN
    {
        get => buffSystem.GetSpecialLink("LockCardCost")?.last?.item is CardBuffLockCost locked ? locked.ca.lockCost_SN : field;
        set;
    }

    /// <summary>The callback with which piles recycle the card; cached to avoid allocations.</summary>
    internal Action RecycleHook { get; private set; } = null!;

    public override void Init()
    {
        base.Init();
        RecycleHook = Recycle;
        buffSystem = new BuffSystem(this);
        property = new Property();
        property.AddTypes(Attributes);
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, UpdateBuff);
        property.InitParams();
        originalSkillID = 0;
        handIndexLogical = cardUniqueId = appearEffectID = -1;
        state = Enum_Cards.CardViewState.OutHand;
        isBeenDispeled = isLeaderCard = false;
        LockedCostSN = null;
        sid = ++_auto_id;
    }

    public override void RecyclePrivate()
    {
        buffSystem.Clear();
        if (!CBus.Instance.IsDestroying)
            card?.Recycle();
        card = null;
        teamData = null;
        state = Enum_Cards.CardViewState.Destroy;
        _oldCardProperty?.Recycle();
        _oldCardProperty = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        property.Destroy();
        buffSystem.Destroy();
        base.Destroy();
    }

    /// <summary>Replaces the card's behaviour, and recycles the previous <see cref="Card"/>.</summary>
    public void SetCard(Card newCard)
    {
        card?.Recycle();
        card = newCard;
        newCard.cardProperty = this;
        teamData ??= (newCard.owner is Summon { owner: { } caller } ? caller : newCard.owner)?.teamData;
    }

    /// <summary>Assigns the card to the side that has it in its piles, which may not be its owner's.</summary>
    internal void Join(TeamData team) => teamData = team;

    /// <summary>The current cost. Despite its name, the flag includes a locked cost.</summary>
    public long GetCostSN(bool isIgnoreLockCost)
    {
        if (isLeaderCard || card is null)
            return 0;
        if (isIgnoreLockCost && LockedCostSN is { } lockedSN)
            return Math.Clamp(lockedSN, Card.costMin_SN, Card.costMax_SN);
        var sumSN = property.GetValueSN("CostOffset") + card.Cost_SN + property.GetValueSN("TempCostOffset");
        if (card.owner is { isAlive: true } owner)
            sumSN += owner.GetCostOffsetSN(card);
        if (state == Enum_Cards.CardViewState.InHand)
            sumSN += teamData?.GetAdjustHandCost(this) ?? 0;
        return Math.Clamp(sumSN, Card.costMin_SN, Card.costMax_SN);
    }

    public bool IsEnoughCost() => isLeaderCard || teamData?.Cost_SN >= GetCostSN(true);

    /// <summary>Changes the card's cost, until it is used or permanently.</summary>
    public void AddCostSN(long costOffSetSN, bool isTemp) => property.AddAttributeBase(costOffSetSN, isTemp ? "TempCostOffset" : "CostOffset", "Number");

    /// <summary>Turns the card into that of another skill.</summary>
    public void ChangeCard(int skillId, Unit? owner, bool isDispelAll, bool isChangeOriginSkill)
    {
        if (Cards.ProduceCard(Skills.GetCA<SkillActiveCA>(skillId)!, owner) is not { } next)
            return;
        next.isLeaderCard = card?.isLeaderCard == true;
        if (isDispelAll)
        {
            buffSystem.DispelAll();
            isBeenDispeled = true;
        }
        else if (isBeenDispeled)
        {
            Events.Broadcast(Enum_Event.CombineCard_CopyCard, this);
            isBeenDispeled = false;
        }
        _oldCardProperty?.Recycle();
        _oldCardProperty = Cards.CloneCardProperty(this);
        SetCard(next);
        if (isChangeOriginSkill)
            originalSkillID = skillId;
        TellChange(_oldCardProperty);
    }

    /// <summary>Undoes temporary changes after the card was used or discarded, if it stays in the battle.</summary>
    public void AfterUsed()
    {
        if (isRecycled)
            return;
        if (card is { skillCA: { } skill } && skill.id != originalSkillID && originalSkillID > 0)
            ChangeCard(originalSkillID, card.owner, false, false);
        Dispel();
        property.SetAttributeBase(0, "TempCostOffset", "Number");
    }

    public bool Use(Unit? target, long targetXSN, long targetZSN, bool isHand) => card!.Use(target, targetXSN, targetZSN, isHand);

    /// <summary>Runs when the card has entered the hand; some cards play themselves immediately.</summary>
    public void InHand()
    {
        card!.InHand();
        // Listeners may have played or discarded it.
        if (state == Enum_Cards.CardViewState.InHand && card is { ca.isUseInHand: true, owner: { isAlive: true } owner } own)
            teamData!.UseCard(this, owner, own.IsAroundOwner ? 0 : owner.x_SN, owner.z_SN, true, true, true);
    }

    public void GetCardUniqueId() => cardUniqueId = teamData?.cardSystem.GetHandCardUniqueId() ?? -1;

    /// <summary>Copies another card's state, and takes over its next effect, so that it is played only once.</summary>
    public void Clone(CardProperty source)
    {
        property.Clone(source.property);
        handIndexLogical = source.handIndexLogical;
        cardUniqueId = source.cardUniqueId;
        teamData = source.teamData;
        state = source.state;
        isBeenDispeled = source.isBeenDispeled;
        sid = source.sid;
        isLeaderCard = source.isLeaderCard;
        appearEffectID = source.appearEffectID;
        source.appearEffectID = -1;
    }

    public string GetCardName() => card?.ca.name ?? "";

    public int GetCardLv() => SafeMath.SafeNumberToInt(property.GetValueSN("SkillLv"));

    public string GetCardDes()
    {
        if (card is not { skillCA: { } skill } own)
            return "";
        return own.owner is { } owner ? Skills.GetSkillDes(skill.id, owner.property) : Skills.GetSkillDes(skill.id, (Dictionary<string, long>?)null);
    }

    private void TellChange(CardProperty before)
    {
        if (state == Enum_Cards.CardViewState.InHand)
        {
            Battle.AddCardViewOperation(GetTeamNO(), BattleOperationFactory.CardViewAction.ChangeCardHand, this, -1, cardUniqueId, 0, -1, null);
            Events.Broadcast(Enum_Event.GetCardInHand_AnyWay, this);
            Events.Broadcast(Enum_Event.LoseCardFromHand_AnyWay, before);
        }
        else if (isLeaderCard)
            Battle.AddCardViewOperation(GetTeamNO(), BattleOperationFactory.CardViewAction.ChangeLeaderCard, this, -1, -1, 0, -1, null);
        Events.Broadcast(Enum_Event.GuildanceCondition_ChangeCard, this);
    }
}

/// <summary>The record that all cards in battle share; it has no properties.</summary>
public class CardPropertyCA : CABase;
