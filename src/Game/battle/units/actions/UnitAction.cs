/// <summary>An action of a unit: a sequence of states. Pooled actions keep their states.</summary>
public partial class UnitAction(UnitActionCA ca) : Product(ca)
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();
    private static UnitManager Units => Partner.Manager<UnitManager>();
    private static HitTestManager HitTests => Partner.Manager<HitTestManager>();

    /// <summary>The data shared by the buffs and bullets of this run.</summary>
    public ActionData? actionData;

    /// <summary>The owner's attributes at the start of the action.</summary>
    public Snapshot? snapshot;

    /// <summary>The action was started by the leader's card.</summary>
    public bool isLeaderCard;

    /// <summary>The action consumes all of the unit's energy when it starts.</summary>
    public bool isClearEnergy;

    /// <summary>The action interrupts any running one.</summary>
    public bool isForceChange;

    public bool isNormalAttack;

    /// <summary>The action is part of the unit's entrance.</summary>
    public bool isShowUp;

    /// <summary>Buffs that the owner gets when the action starts.</summary>
    public List<ActionAddBuff> startBuffs = null!;

    private List<UnitState> _stateList = null!;
    private Unit? _owner;
    private Held<Card> _card;
    private string _comboId = "";

    public new UnitActionCA ca => (UnitActionCA)base.ca;

    /// <summary>The acting unit; setting it also copies the unit's parameters for all skills.</summary>
    public Unit? owner
    {
        get => _owner;
        set
        {
            _owner = value;
            foreach (var state in _stateList)
                state.owner = value;
            if (value is null)
                return;
            SyncHitMask();
            actionData!.SetSkillParamSN(value.property.GetSkillParam(-1));
        }
    }

    /// <summary>The card that started the action; null once it has been recycled.</summary>
    public Card? card
    {
        get => _card.Product;
        set
        {
            _card = new(value);
            actionData!.SetSourceCard(value);
        }
    }

    public SkillBaseCA? skillCA { get; private set; }

    public int skillLv { get; private set; }

    /// <summary>Whether hits of the action count as those of a skill.</summary>
    public bool isSkill { get; private set; }

    public bool GetIsSkill => isSkill;

    public int actionLevel => ca.actionLevelInt;

    public override void Init()
    {
        base.Init();
        startBuffs = [];
        targetList = [];
        cardPropertyDic = [];
        var states = Partner.Factory<UnitStateFactory>();
        _stateList = [];
        foreach (var row in ca.stateIdList)
        {
            var state = (UnitState)states.Produce(row.stateId.id)!;
            state.action = this;
            _stateList.Add(state);
        }
    }

    public override void InitParams()
    {
        base.InitParams();
        _lastStateIndex = _executedFrames = _setFrameMax = -1;
        skillLv = 1;
        isSkill = ca.isSkill;
        _comboId = ca.isUseBigNumber ? $"{ca.id}{CBus.Instance.currentFrame}" : "";
        isForceChange = isShowUp = isLeaderCard = isClearEnergy = isUseFixedDirection = false;
        targetXOffsetSN = 0;
        actionData = Snapshots.NewActionData();
        actionData.AddQuote(this);
        actionData.damageHitBuffList.Clear();
        actionData.damageHitBuffList.AddRange(ca.damageHitBuffList);
    }

    public override void RecyclePrivate()
    {
        _card = default;
        Target = null;
        targetList.Clear();
        skillCA = null;
        startBuffs.Clear();
        RecycleCardProperty();
        actionData?.RemoveQuote(this);
        actionData = null;
        snapshot?.Recycle();
        snapshot = null;
        // Tells callers that are still in the action's step that it has ended.
        currentState = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        _owner = null;
        for (var index = _stateList.Count - 1; index >= 0; index--)
            _stateList[index].Recycle();
        _stateList.Clear();
        base.Destroy();
    }

    public bool IsReady() => true;

    public void SetIsSkill(bool isSkill) => this.isSkill = isSkill;

    public void SetSkillLv(SkillBaseCA? skillCA, int skillLv) => (this.skillCA, this.skillLv) = (skillCA, skillLv);

    /// <summary>Adds a buff that every unit damaged by the action gets.</summary>
    public void AddHitBuffAfterDamage(int buffId) => actionData!.tempDamageHitBuffList.Add(buffId);

    /// <summary>Adds a buff that every unit healed by the action gets.</summary>
    public void AddHitBuffAfterHeal(int buffId) => actionData!.tempHealHitBuffList.Add(buffId);

    /// <summary>Takes a snapshot of the owner's attributes and prepares all states for this run.</summary>
    public void HandleSnapShot(bool isCrit)
    {
        snapshot?.Recycle();
        snapshot = Snapshots.NewSnapshot();
        if (_owner is not null)
            FreezeOwner(_owner, isCrit);
        frameTotal = 0;
        foreach (var state in _stateList)
        {
            state.HandleSnapShot(isCrit);
            state.SetIsSkill(isSkill);
            frameTotal += state.GetTotalFrame();
        }
    }

    /// <summary>Ends the action, whether or not it is complete, and recycles it.</summary>
    public void Stop()
    {
        targetList.Clear();
        RemoveCardProperty();
        _owner?.controller?.AfterActionStop(this);
        Recycle();
    }

    /// <summary>Copies the card's attributes, the use of energy, the target and the direction from the action that this one replaces.</summary>
    internal void TakeOver(UnitAction from)
    {
        (Target, TargetX_SN, TargetY_SN, TargetZ_SN) = (from.Target, from.TargetX_SN, from.TargetY_SN, from.TargetZ_SN);
        isLeaderCard = from.isLeaderCard;
        isClearEnergy = from.isClearEnergy;
        _setFrameMax = from._setFrameMax;
        // An entrance goes on when this action ends, not when the replaced one does.
        (isShowUp, from.isShowUp) = (from.isShowUp, false);
        CopyCardProperty(from);
        if (from.isUseFixedDirection)
            SetDirection(from.direction, from.targetXOffsetSN);
    }

    /// <summary>Copies the skill from the action that this one replaces.</summary>
    internal void TakeOverSkill(UnitAction from)
    {
        SetSkillLv(from.skillCA, from.skillLv);
        isSkill = actionLevel > (int)Enum_Unit.ActionLevel.NormalAttack;
        actionData!.CloneCustomPropertyDic(from.actionData!.customPropertyDic);
    }

    private void FreezeOwner(Unit owner, bool isCrit)
    {
        // The end of the last action may have ended buffs.
        owner.property.handleSnapshot();
        snapshot!.Clone(owner.property.snapshot, true);
        snapshot.action = this;
        snapshot.actionData = actionData;
        actionData!.SetBuffExchange(owner);
        snapshot.comboId = _comboId;
        snapshot.isLeaderCard = isLeaderCard;
        snapshot.isCrit = isCrit;
        if (isUseFixedDirection)
            AimAhead(owner);
        snapshot.SetTarget(TargetX_SN, TargetY_SN, TargetZ_SN, Target, targetList, targetMask);
        snapshot.SetSkillRateSN(skillCA, skillLv);
        snapshot.SetTargetCard(card, -1);
    }
}

/// <summary>The record of an action: its states and its targets.</summary>
public class UnitActionCA : CABase
{
    [Obsolete, Property("蓄力动作|区别其他动作")] public bool isCharge;
    [Property("技能动作|仅影响伤害数字")] public bool isSkill;
    [Choice<Enum_Unit.ActionLevel>("动作等级")] public string actionLevel = nameof(Enum_Unit.ActionLevel.NormalAttack);

    [Heading("目标类型相关")]
    [Property("启用目标筛选")] public bool isUseTargetFilter;

    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);

    [Summary(typeof(UnitActionFactory), nameof(UnitActionFactory.ShowTargetTagDetail))]
    [References<TagFactory>("筛选标签", "目标标签")] public List<UnitTagFVO> targetTagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("1/2宽度")] public long halfWidth_SN;
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Choice<Enum_Unit.AttributeNumType>("数值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("数值")] public long number_SN;
    [Reference<BuffTypeFactory>("筛选目标buff类型|不填不启用Buff类型筛选，启用类型筛选Buff筛选失效")] public FactoryOrder buffTypeFO = new();
    [Reference<BuffFactory>("筛选目标buff|不填不启用Buff筛选")] public FactoryOrder buffFO = new();
    [Choice<Enum_Buff.JudgeType>("Buff筛选条件")] public string buffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("Buff层数")] public int buffLevel;
    [Choice<Enum_Unit.Stance>("筛选站位")] public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    [Choice<Enum_Unit.Position>("筛选位置")] public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    [Property("以自己为目标")] public bool isAimSelf;
    [Property("目标数量")] public int targetCount;

    [Heading("end")]
    [Property("攻击距离")] public long distance_SN = 20000;

    [Property("生效半径")] public long radius_SN;
    [Property("伤害命中效果", Columns = "buffId")] public List<UnitActionHitBuffVO> damageHitBuffList = [];
    [Property("治疗命中效果", Columns = "buffId")] public List<UnitActionHitBuffVO> healHitBuffList = [];
    [Property("冷却帧数")] public int cdFrame;
    [Property("使用连击数字")] public bool isUseBigNumber;

    [Summary(typeof(UnitActionFactory), nameof(UnitActionFactory.ShowDetail))]
    [Property("状态列表")] public List<ActionStateFVO> stateIdList = [];

    [Property("后摇帧数|动作的最后X帧属于后摇")] public int backShakeFrame = -1;
    [RegisteredByScripts] public long halfHeight_SN = 100000;
    [Counted] public int actionLevelInt;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, buffTypeFO.id, buffFO.id, buffJudgeType, buffLevel, filterStance, filterPosition, isAimSelf, tagType);

    public override void Init()
    {
        base.Init();
        actionLevelInt = (int)Enum.Parse<Enum_Unit.ActionLevel>(actionLevel);
    }
}

/// <summary>One state of an action, and the number of times that it is played.</summary>
public class ActionStateFVO
{
    [Reference<UnitStateFactory>("状态")] public FactoryOrder stateId = new();
    [Property("播放多次")] public bool bPlayTimes;
    [Choice<Enum_Buff.DamageSource>("次数来源")] public string timesSource = nameof(Enum_Buff.DamageSource.FixedValue);
    [Property("自定义数据标签|只有来源选择自定义时生效")] public string customDataTag = "";
    [Property("次数倍率")] public long timesRate_SN = 10000;
}

/// <summary>A buff for every unit that an action hits.</summary>
public class UnitActionHitBuffVO
{
    [Reference<BuffFactory>("Buff", "BUFF树")] public FactoryOrder buffId = new();
}
