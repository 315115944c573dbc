/// <summary>
/// A buff that lasts until its time is over or it has no levels left. Meanwhile it changes its holder's attributes, shows effects,
/// and can be found by its effect type.
/// </summary>
public partial class BuffSustain(BuffSustainCA ca, string effectType) : BuffBase(ca)
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    /// <summary>The full duration, which a reset restores.</summary>
    public int lastingFrame;

    public int levelMax;

    /// <summary>The name of an <see cref="Enum_Buff.SpecialEffect"/>.</summary>
    public string effectType = effectType;

    /// <summary>The group of which a holder has only one buff, or null.</summary>
    public readonly BuffTypeBase? buffType =
        ca.buffTypeFO.id > 0 ? (BuffTypeBase?)Partner.Factory<BuffTypeFactory>().Produce(ca.buffTypeFO.id) : null;

    private bool _isEnding;
    private bool _hasLeft;

    // The level before the last dispel: hits that follow the end are as strong as the buff was.
    private int _lastLevel;

    public BuffSustain(BuffSustainCA ca) : this(ca, "Null") { }

    public new BuffSustainCA ca => (BuffSustainCA)base.ca;

    /// <summary>The remaining frames.</summary>
    public int CurrentFrame { get; set; }

    public int Level { get; private set; }

    /// <summary>The id of that group; 0 for none, or for a group whose buffs coexist.</summary>
    internal int GroupId => buffType is null or BuffTypeCoexist ? 0 : ca.buffTypeFO.id;

    /// <summary>The buff has ended, or is ending and giving its last buffs.</summary>
    internal bool IsGone => IsEnd || _isEnding;

    /// <summary>The buff's node in the list of its effect type.</summary>
    internal LinkNode<BuffSustain>? KeyNode { get; set; }

    /// <summary>The start is complete, including that of subclasses.</summary>
    protected bool IsStart { get; private set; }

    /// <summary>Recycles the buff when it leaves its holder, but not before its start is complete.</summary>
    internal Action RecycleHook => field ??= () =>
    {
        _hasLeft = true;
        if (IsStart)
            Recycle();
    };

    /// <summary>An event that the buff listens to, or null. One is enough, since all listeners are removed together.</summary>
    protected virtual Enum_Event? TriggerEvent => null;

    public override void InitParams()
    {
        base.InitParams();
        CurrentFrame = _lastLevel = 0;
        _curLevel = _heldLevel = _dueLevel = -1;
        _isEnding = _hasLeft = IsStart = false;
        snapshot = Snapshots.NewSnapshot();
        isCloneSnapshot = true;
    }

    public override void RecyclePrivate()
    {
        if (!IsEnd)
            OnEnd();
        ClearLastingEffects();
        _skillRateValues.Clear();
        KeyNode = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        buffType?.Recycle();
        base.Destroy();
    }

    /// <summary>Copies the snapshot, since the action that gave the buff ends earlier.</summary>
    public override void SetSnapshot(Snapshot? snapshot)
    {
        var own = this.snapshot!;
        if (snapshot is not null)
            own.Clone(snapshot, true);
        own.comboId = "";
        own.isNotSaveValue = own.isDot = true;
        own.isRecordDamageAsCard = !ca.isNotRecordDamageAsCard;
        CountSkillParam();
    }

    public override void CountSkillParam()
    {
        levelMax = LevelsOr(ca.levelMaxTag, ca.levelMax);
        Level = Math.Min(levelMax, LevelsOr(ca.levelTag, ca.level));
        CurrentFrame = lastingFrame = CountDuration();
        CountAttributes();
    }

    /// <summary>Starts the buff. If it is dispelled or its holder recycled meanwhile, it ends afterwards, so that nothing remains.</summary>
    internal int Begin(IBuffSystem holder)
    {
        try
        {
            return OnStart(holder);
        }
        finally
        {
            IsStart = true;
            if (_isEnding)
                OnEnd();
            if (_hasLeft)
                Recycle();
        }
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        CreateAppearEffect(target);
        OnLevelChangeEffect();
        SetSelectSkillRate();
        _heldLevel = 0;
        OnLevelChangeAtt(Level, 0);
        ShowLevelInfo();
        AdjustPresence(true);
        CurrentFrame = lastingFrame = AdjustFrame(CurrentFrame);
        if (TriggerEvent is not null)
            AddListener();
        return 0;
    }

    public override void Update()
    {
        if (!ca.bForever && --CurrentFrame < 0)
            OnTimeUp();
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
        {
            if (TriggerEvent is not null)
                RemoveListener();
            Undo();
        }
        ShowDisappearance();
        AdjustPresence(false);
        base.OnEnd();
    }

    public virtual void AddListener() { }

    public void RemoveListener() => eventManager.RemoveListenersOf(this);

    /// <summary>Removes levels, and returns their number. The buff ends with its last level.</summary>
    public int Dispel(int levels, bool isTriggerDispelEffect)
    {
        // Buffs that are triggered by a dispel may dispel this one again.
        if (IsGone)
            return 0;
        var removed = Math.Min(Level, levels);
        if (removed > 0)
            DispelValue(removed);
        RemoveLevels(removed, isTriggerDispelEffect);
        return removed;
    }

    protected void RemoveLevels(int levels, bool isTriggerDispelEffect)
    {
        _lastLevel = Level;
        SetLevel(-levels, true);
        if (Level < 1)
            OnDispel(isTriggerDispelEffect);
        else
            OnLevelChangeEffect();
    }

    /// <summary>Gives the buffs of a list to the holder or to the owner; stops when a result is negative, as for a dead unit.</summary>
    public void HandleBuff(List<BuffDotEffectFVO> list, Snapshot? values, bool isDotUpdate)
    {
        foreach (var row in list)
        {
            var receiver = row.targetType == "Owner" ? owner : target;
            if (receiver is null || ProduceNext(row.buffId.id, receiver, values) is not { } next)
                continue;
            if (next is BuffDamage damage)
            {
                damage.isDotUpdate = isDotUpdate;
                if (ca.bDamageWithLevel)
                    damage.level = Level > 0 ? Level : _lastLevel;
            }
            if (receiver.AddBuff(next) < 0)
                break;
        }
    }

    /// <summary>Undoes what the start did. Runs once, however the buff ends.</summary>
    protected virtual void Undo() { }

    /// <summary>Ends the buff when its time is over, without the effects of a dispel.</summary>
    protected void OnTimeUp()
    {
        HandleBuff(ca.timeUpEffectList, snapshot, false);
        Dispel(levelMax, false);
    }

    protected void OnDispel(bool isTriggerDispelEffect)
    {
        if (IsGone)
            return;
        _isEnding = true;
        try
        {
            if (isTriggerDispelEffect)
                HandleBuff(ca.dispelEffectList, snapshot, false);
        }
        finally
        {
            if (IsStart)
                OnEnd();
        }
    }

    // A parameter of less than one level doesn't count.
    private int LevelsOr(string tag, int otherwise) => SafeMath.SafeNumberToInt(snapshot!.GetSkillParamSN(tag)) is >= 1 and var levels ? levels : otherwise;

    private int CountDuration()
    {
        var frames = ca.sourceBase == "CustomData" ? SafeMath.SafeNumberToInt(snapshot!.GetValueSN(ca.customDataTagBase, true)) : 0;
        return frames > 0 ? frames : ca.durationFrame;
    }

    // Other buffs may add attributes as long as the holder has this one.
    private void AdjustPresence(bool isAdded)
    {
        foreach (BuffAddAttributeByBuffId bonus in Others("AddAttributeByBuffId"))
            bonus.AddAttribute(isAdded);
    }

    /// <summary>The holder's buffs of an effect type, including those that have ended in this frame.</summary>
    protected BuffWalk Others(string effectType) => target?.buffSystem.All(effectType) ?? default;
}

/// <summary>The record of a lasting buff.</summary>
public class BuffSustainCA : BuffBaseCA
{
    /// <summary>The buff ends with the fight.</summary>
    [Property("战斗结束驱散")] public bool isDispelFightEnd;

    /// <summary>The tag of the cards that put an end to the buff. They glow in the player's hand while it lasts.</summary>
    [Reference<TagFactory>("破解它的牌|手里带此标签的牌会发亮", "标签")] public FactoryOrder answerTagId = new();

    [Property("伤害不计入卡牌")] public bool isNotRecordDamageAsCard;
    [Path("图标")] public string iconUrl = "";
    [Property("不可驱散")] public bool cantBeDispelled;
    [Property("永久持续")] public bool bForever;
    [Property("持续帧数")] public int durationFrame = 1;

    /// <summary>"CustomData" when a value of the action sets the duration.</summary>
    [Choice<Enum_Buff.DamageSource>("持续时间来源|CustomData使用自定义数据")] public string sourceBase = nameof(Enum_Buff.DamageSource.FixedValue);

    [Property("持续时间自定义数据标签")] public string customDataTagBase = "";
    [Reference<BuffTypeFactory>("buff类型|不填时相同id的buff互相覆盖")] public FactoryOrder buffTypeFO = new();
    [Choice<Enum_Buff.OverlayType>("覆盖类型")] public string overlayType = nameof(Enum_Buff.OverlayType.UseNew);

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowOverlaySourceDetail))]
    [Property("叠加数据源列表|覆盖类型为AddSource时有效", Columns = "sourceType")] public List<BuffSustainSourceFVO> sourceList = [];

    [Choice<Enum_Buff.OverlayTimeType>("覆盖持续时间类型")] public string overlayTimeType = nameof(Enum_Buff.OverlayTimeType.NotChange);
    [Property("层级")] public int level = 1;
    [Property("层级标签")] public string levelTag = "";
    [Property("最大层级")] public int levelMax = 1;
    [Property("最大层级标签")] public string levelMaxTag = "";
    [Reference<BuffFactory>("达到最大层级执行的buff")] public FactoryOrder maxLevelBuffId = new();

    /// <summary>Every level adds the same values; only the first row of attributes is used.</summary>
    [Heading(" (每级属性值 = 固定值 * 等级)，配置一层 ")]
    [Property("每级属性相同")] public bool isSameAttribute;

    [Property("属性修改列表", Columns = "attributeType#numberType#value_SN#rateTag#level")]
    public List<BuffDotAttributeChangeFVO> attributeChangeList = [];

    [Property("基础倍率")] public long baseValue_SN = 10000;
    [Property("基础倍率标签")] public string baseRateTag = "";
    [Property("时间到执行的buff列表", Columns = "targetType#buffId")] public List<BuffDotEffectFVO> timeUpEffectList = [];
    [Property("被驱散执行的buff列表", Columns = "targetType#buffId")] public List<BuffDotEffectFVO> dispelEffectList = [];
    [Property("出现特效列表", Columns = "effectId")] public List<BuffEffectFVO> appearEffectList = [];
    [Property("持续特效列表|显示不高于当前层级的最高一行", Columns = "level#effectIdFirst")] public List<BuffSustainLevelEffectFVO> buffEffectByLevel = [];
    [Property("消失特效列表", Columns = "effectId")] public List<BuffEffectFVO> disappearEffectList = [];

    /// <summary>The damage of the buff's hits is multiplied by the level.</summary>
    [Property("伤害随层数")] public bool bDamageWithLevel;

    [Property("显示层数")] public bool bShowLevel;

    [Reference<BattleInfoFactory>("层数飘字")]
    [Heading("特殊参数")]
    public FactoryOrder showLevelInfoId = new();

    public override void Init()
    {
        base.Init();
        Sort(attributeChangeList, static (row, other) => row.level < other.level);
        Sort(buffEffectByLevel, static (row, other) => row.level > other.level);
    }

    // Not a stable sort: recorded battles depend on the resulting order of rows with equal levels.
    private static void Sort<T>(List<T> rows, Func<T, T, bool> comesBefore)
    {
        for (var index = 0; index < rows.Count; index++)
            for (var other = rows.Count - 1; other > index; other--)
                if (comesBefore(rows[other], rows[index]))
                    (rows[index], rows[other]) = (rows[other], rows[index]);
    }
}

/// <summary>A change of one attribute at a level of a buff.</summary>
public class BuffDotAttributeChangeFVO
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>, or of an <see cref="Enum_Unit.TeamAttritebuteType"/>.</summary>
    [Choice<Enum_Unit.AttributeType, Enum_Unit.TeamAttritebuteType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);

    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long value_SN;
    [Property("属性值标签")] public string rateTag = "";
    [Choice<Enum_Buff.SkillSelect>("技能选择")] public string skillSelect = nameof(Enum_Buff.SkillSelect.Default);
    [Property("层级")] public int level = 1;
}

/// <summary>The effects that are shown from a level on.</summary>
public class BuffSustainLevelEffectFVO
{
    [Property("层级")] public int level = 1;
    [Reference<EffectFactory>("特效一")] public FactoryOrder effectIdFirst = new();
    [Reference<EffectFactory>("特效二")] public FactoryOrder effectIdSecond = new();
    [Reference<EffectFactory>("特效三")] public FactoryOrder effectIdThird = new();
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("偏移X")] public double offsetX;
    [Property("偏移Y")] public double offsetY;
}

/// <summary>A value of the snapshot that is added up when buffs merge.</summary>
public class BuffSustainSourceFVO
{
    [Choice<Enum_Buff.DamageSource>("数据源")] public string sourceType = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customSourceTag = "";
}
