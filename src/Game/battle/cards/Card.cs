/// <summary>The behaviour of a card: links its record to the skill that it plays and to the unit that plays it.</summary>
public partial class Card(CardCA ca) : Product(ca)
{
    private static DataManager Data => Partner.Manager<DataManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private protected static UnitManager Units => Partner.Manager<UnitManager>();
    private static HitTestManager HitTests => Partner.Manager<HitTestManager>();
    private static BuffFactory Buffs => Partner.Factory<BuffFactory>();
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    public const long costMin_SN = 0;
    public const long costMax_SN = 990000;

    /// <summary>The x coordinate that means "no target".</summary>
    public const long NoTargetXSN = -999999;

    private const long NoTargetZSN = -30000;

    public Unit? owner;
    public SkillActiveCA? skillCA;

    /// <summary>The card in battle that holds this object.</summary>
    public CardProperty? cardProperty;

    /// <summary>The card plays a leader's skill, which alone doesn't make it the leader's card.</summary>
    public bool isLeaderCard;

    public bool isLimitCardBuffEffect;

    /// <summary>A copy that a buff plays: it belongs to no pile, and playing it raises no events.</summary>
    public bool isShadowCard;

    /// <summary>The delay before the card's view is destroyed; -1 for the default.</summary>
    public int temporaryViewDestroyDelay;

    /// <summary>The delay before the card's view is hidden; -1 for the default.</summary>
    public int temporaryViewHideDelay;

    private readonly List<CardTagFVO> _tagList = [];
    private readonly Dictionary<string, string> _tagDetails = [];

    private UnitAction? _action;

    /// <summary>The action belongs to the owner's controller, which recycles it.</summary>
    private bool _isCommanded;

    public new CardCA ca => (CardCA)base.ca;

    public string cardType { get; private set; } = "";

    public bool isDestroyAfterUse { get; private set; }

    public bool isDestroyAfterDiscard { get; private set; }

    /// <summary>The card is destroyed when it leaves the hand.</summary>
    public bool isDestroyOutHand { get; private set; }

    /// <summary>The card's current tags, which buffs can change.</summary>
    public List<CardTagFVO> TagList => _tagList;

    /// <summary>The destroy effect that a buff has set, or -1.</summary>
    public int temporaryDestroyEffectId { get; private set; }

    /// <summary>The card's own cost, with the side's change for all cards of its record.</summary>
    public long Cost_SN => cardProperty?.teamData?.GetAdjustCost(ca.id) is { } change and not 0 ? Math.Max(0, change + ca.cost_SN) : ca.cost_SN;

    private CardSystem Cards => cardProperty!.teamData!.cardSystem;

    public override void Init()
    {
        base.Init();
        LoadBack();
    }

    public override void InitParams()
    {
        base.InitParams();
        CountAttackArea();
        LoadFace();
        isShadowCard = isLeaderCard = isLimitCardBuffEffect = false;
        SetCardType(ca.cardType);
        CloneCardTag(ca.tagList);
        ResetView();
    }

    public override void RecyclePrivate()
    {
        ReleaseAction();
        cardProperty = null;
        owner = null;
        skillCA = null;
        (target, targetXSN, targetZSN) = (null, 0, 0);
        _targetList.Clear();
        _tagList.Clear();
        ReleaseFace();
        ResetView();
        base.RecyclePrivate();
    }

    public void SetCardType(string type)
    {
        cardType = type;
        isDestroyAfterUse = type is "Derive" or "UseOnce";
        isDestroyAfterDiscard = type is "Derive" or "SelfDestruction";
        isDestroyOutHand = type == "Derive";
    }

    /// <summary>The owner's action for the card, or null. It stays the same until the card is played or leaves the hand.</summary>
    public virtual UnitAction? GetAction() => _action ??= MakeAction(ChooseAction());

    /// <summary>Whether the card can be played, apart from its cost.</summary>
    public bool IsReady()
    {
        if (cardProperty?.isLeaderCard == true)
            return Cards.isLeaderCardEnable;
        if (!IsCanBeUsed() || owner is not { isAlive: true })
            return false;
        return ca.isNoCD || owner.controller is not CardController controller || !controller.IsCardCDing();
    }

    public bool IsCanBeUsed() => ca.color != "Black";

    /// <summary>The tags that have a visible description: their names and descriptions.</summary>
    public Dictionary<string, string> GetTagDetail()
    {
        _tagDetails.Clear();
        foreach (var row in _tagList)
            if (row.tagId.GetCA<TagCA>() is { isShowDetail: true } tag)
                _tagDetails[tag.tagNameRichText] = tag.detail;
        return _tagDetails;
    }

    /// <summary>Adds tags that are missing, or removes existing ones.</summary>
    public void SetTagList(List<CardTagFVO> tags, bool isAdd)
    {
        var isChanged = false;
        foreach (var tag in tags)
        {
            if (_tagList.Contains(tag) == isAdd)
                continue;
            isChanged = true;
            if (isAdd)
                _tagList.Add(tag);
            else
                _tagList.Remove(tag);
        }
        if (isChanged)
            ShowMove(BattleOperationFactory.CardViewAction.SyncCardTag);
    }

    public void CloneCardTag(List<CardTagFVO> tags)
    {
        if (tags == _tagList)
            return;
        _tagList.Clear();
        _tagList.AddRange(tags);
    }

    /// <summary>Copies the state of another card of the same record.</summary>
    internal void Clone(Card source)
    {
        isLeaderCard = source.isLeaderCard;
        owner = source.owner;
        skillCA = source.skillCA;
        isShadowCard = source.isShadowCard;
        (target, targetXSN, targetZSN) = (source.target, source.targetXSN, source.targetZSN);
        CloneCardTag(source._tagList);
        temporaryDestroyEffectId = source.temporaryDestroyEffectId;
        temporaryViewDestroyDelay = source.temporaryViewDestroyDelay;
        temporaryViewHideDelay = source.temporaryViewHideDelay;
        LoadRole(source.RoleResPath);
    }

    private protected virtual FactoryOrder? ChooseAction() => ca.actionId;

    private UnitAction? MakeAction(FactoryOrder? order)
    {
        if (order is not { id: > 0 } || owner is null)
            return null;
        var action = owner.GetAction(order.id);
        action.card = this;
        return action;
    }

    // An action that the owner carries out belongs to the owner; any other is recycled here.
    private void ReleaseAction()
    {
        if (!_isCommanded)
            _action?.Recycle();
        _action = null;
        _isCommanded = false;
    }
}

/// <summary>The record of a card: its looks, its cost, and its buffs for each event.</summary>
[OfEveryKind]
public class CardCA : CABase
{
    [Translated("名称")] public string name = "";

    /// <summary>Shows a cut-in when the card is played without an action.</summary>
    [Property("使用CutIn")] public bool isCutIn;

    [Picture("技能图标素材", "190|161")] public string iconPath = "";
    [Picture("卡背素材", "220|300")] public string backPath = "";

    /// <summary>The picture of the unit that plays the card; empty for the owner's own.</summary>
    [Picture("角色素材|不填就使用Onwer的素材", "220|300")] public string roleImgPath = "";

    [Choice<Enum_Cards.CardType>("卡牌类型")] public string cardType = nameof(Enum_Cards.CardType.Normal);

    /// <summary>Cards of one group count as the same card.</summary>
    [Reference<TagFactory>("相同卡牌组")] public FactoryOrder sameCardGroupId = new();

    [ByFactory] public FactoryOrder actionId = new();
    [Reference<BuffFactory>("入手生效buff")] public FactoryOrder inhandBuffId = new();
    [Reference<BuffFactory>("入手完毕生效buff")] public FactoryOrder inhandOverBuffId = new();
    [Reference<BuffFactory>("使用生效buff")] public FactoryOrder startBuffId = new();
    [Reference<BuffFactory>("弃牌生效buff")] public FactoryOrder discardBuffId = new();
    [Reference<BuffFactory>("技能弃牌buff")] public FactoryOrder discardBySkillBuffId = new();
    [Reference<BuffFactory>("放逐生效Buff")] public FactoryOrder banishBuffId = new();
    [Choice<Enum_Cards.Color>("卡牌颜色")] public string color = nameof(Enum_Cards.Color.Red);
    [Property("费用")] public long cost_SN;
    [Choice<Enum_Cards.AttackAreaType>("技能范围类型")] public string atkAreaType = nameof(Enum_Cards.AttackAreaType.FixedArea);
    [Property("无视CD")] public bool isNoCD;
    [RegisteredByScripts] public bool isChain;
    [RegisteredByScripts] public bool isChainBreaker;
    [RegisteredByScripts] public int chainBreakNum;
    [Obsolete, Choice<Enum_Cards.AttackAreaColor>("检测区域颜色")] public string atkAreaColor = nameof(Enum_Cards.AttackAreaColor.Green);

    [Choice<Enum_Unit.ViewStatus>("检测目标颜色")]
    [Heading("目标类型相关")]
    public string targetColor = nameof(Enum_Unit.ViewStatus.Normal);

    [Reference<EffectFactory>("消失特效")] public FactoryOrder disappearEffectId = new();
    [Reference<EffectFactory>("出现特效")] public FactoryOrder appearEffectId = new();
    [Reference<EffectFactory>("印卡特效")] public FactoryOrder createEffectId = new();
    [Reference<EffectFactory>("销毁特效|配了用这里，没配用战斗配置")] public FactoryOrder destroyEffectId = new();
    [Property("印卡缓动延迟帧数")] public int createTweenDelay = 30;

    [Summary(typeof(CardFactory), nameof(CardFactory.ShowTagDetail))]
    [References<TagFactory>("下方标签列表", "标签")] public List<CardTagFVO> tagList = [];

    [Summary(typeof(CardFactory), nameof(CardFactory.ShowTagDetail))]
    [References<TagFactory>("右侧标签列表", "标签")] public List<CardTagFVO> tagOutsideList = [];

    [Obsolete, Property("衍生卡技能列表", Columns = "SkillId")] public List<CardDeriveFVO> deriveCardList = [];
    [Obsolete, Property("是否是X牌")] public bool isCostX;

    /// <summary>The card plays itself as soon as it enters the hand.</summary>
    [Property("入手自动使用")] public bool isUseInHand;

    [Property("无法被丢弃")]
    [Heading("end")]
    public bool isNotDiscard;

    /// <summary>Whether cards of this kind have the property <see cref="actionId"/>.</summary>
    internal virtual bool HasOneAction => true;
}

/// <summary>A skill whose card is derived from this one.</summary>
public class CardDeriveFVO
{
    [Obsolete, Reference<SkillFactory>("衍生卡技能")] public FactoryOrder SkillId = new();
}

/// <summary>A tag of a card.</summary>
public class CardTagFVO
{
    [Reference<TagFactory>("标签", "标签")] public FactoryOrder tagId = new();
    [RegisteredByScripts] public bool isReverse;
}

/// <summary>A card in a list of cards; the game itself has no such list.</summary>
public class CardControlFVO
{
    public FactoryOrder cardId = new();
}
