/// <summary>The acting unit's attributes at the start of the action, and the targets of the action.</summary>
public partial class Snapshot(SnapshotCA ca) : Product(ca)
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    public bool isCrit;
    public bool isLeaderCard;
    public Enum_Unit.Direction direction = Enum_Unit.Direction.right;

    /// <summary>Further buffs that the hit gives.</summary>
    public List<BuffWithSkillVO> additionalBuffIDs = [];

    public string comboId = "";

    /// <summary>Buffs don't store values in this snapshot.</summary>
    public bool isNotSaveValue;

    /// <summary>The snapshot belongs to a lasting buff.</summary>
    public bool isDot;

    public bool isAdditionalAttack;
    public bool isRecordDamageAsCard = true;

    /// <summary>Buffs that change a single hit haven't been applied yet.</summary>
    public bool isAdjustOnlyOne = true;

    /// <summary>The action's hit buffs are given with the next hit.</summary>
    public bool isUseActionHitEffect = true;

    public UnitAction? action;
    public string damageType = "";

    private FrozenNumbers _numbers = null!;

    private ActionData? _actionData;
    private Card? _targetCard;
    private int _targetCardSetFrame = -1;
    private int _skillLv = 1;
    private int _skillId = -1;

    public new SnapshotCA ca => (SnapshotCA)base.ca;

    /// <summary>The attributes by name. Other snapshots may share them, so change them only through this class's methods.</summary>
    public Dictionary<string, PropertyUnit> propertyDic => _numbers.Units;

    public int skillLv => _skillLv;

    public int skillId => _skillId;

    /// <summary>The data that all snapshots of the action share, reference-counted.</summary>
    public ActionData? actionData
    {
        get => _actionData;
        set
        {
            // Add the new holder first: if both are the same object, removing it first would recycle it.
            value?.AddQuote(this);
            _actionData?.RemoveQuote(this);
            _actionData = value;
        }
    }

    /// <summary>The card that is targeted in this battle frame, otherwise the one that was played.</summary>
    public Card? targetCard => _targetCard is not null && _targetCardSetFrame == Snapshots.Moment ? _targetCard : _actionData?.card;

    public override void InitParams()
    {
        base.InitParams();
        isNotSaveValue = isDot = isAdditionalAttack = isLeaderCard = isCrit = false;
        direction = Enum_Unit.Direction.right;
        comboId = "";
        SetTarget(0, 0, 0, null, null, 0);
        additionalBuffIDs.Clear();
        isRecordDamageAsCard = isAdjustOnlyOne = isUseActionHitEffect = true;
        _targetCard = null;
        _targetCardSetFrame = -1;
        _skillLv = 1;
        _skillId = -1;
        damageType = "";
        Share(Snapshots.Neutral);
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        targetList.Clear();
        target = null;
        action = null;
        actionData = null;
        _targetCard = null;
    }

    // Returns the attributes to the pool, for the next battle.
    public override void Destroy()
    {
        ((SnapshotFactory)ca.factory!).Release(_numbers);
        additionalBuffIDs.Clear();
        base.Destroy();
    }

    /// <summary>Copies the current attributes of a unit.</summary>
    public void SetParams(Dictionary<string, PropertyUnit> attributes, bool isPropertyChanged)
    {
        if (isPropertyChanged)
        {
            if (_numbers.Holders > 1)
                Share(Snapshots.NewNumbers());
            _numbers.Take(attributes);
        }
        isCrit = false;
        direction = Enum_Unit.Direction.right;
        _targetCard = null;
    }

    /// <summary>Copies another snapshot, with or without its targets.</summary>
    public void Clone(Snapshot source, bool isCopyActionAttribute)
    {
        action = source.action;
        actionData = source._actionData;
        isRecordDamageAsCard = source.isRecordDamageAsCard;
        isAdditionalAttack = source.isAdditionalAttack;
        isNotSaveValue = source.isNotSaveValue;
        isLeaderCard = source.isLeaderCard;
        _skillId = source._skillId;
        _skillLv = source._skillLv;
        isUseActionHitEffect = source.isUseActionHitEffect;
        Share(source._numbers);
        additionalBuffIDs.Clear();
        if (isCopyActionAttribute)
        {
            additionalBuffIDs.AddRange(source.additionalBuffIDs);
            SetTarget(source.targetX_SN, source.targetY_SN, source.targetZ_SN, source.target, source.targetList, source.targetMask);
            direction = source.direction;
            isCrit = source.isCrit;
            comboId = source.comboId;
        }
        SetTargetCard(source.targetCard, source._targetCardSetFrame);
        damageType = source.damageType;
    }

    public void SetSkillRateSN(SkillBaseCA? ca, int level)
    {
        _skillLv = level;
        if (ca is not null)
            _skillId = ca.id;
    }

    public void AddAdditionalBuffID(int id, int skillId, int skillLv) => additionalBuffIDs.Add(new(id, skillId, skillLv));

    public void RemoveAdditionalBuffID(int id, int skillId, int skillLv) => additionalBuffIDs.Remove(new(id, skillId, skillLv));

    private void Share(FrozenNumbers numbers)
    {
        numbers.Holders++;
        if (_numbers is not null)
            Snapshots.Release(_numbers);
        _numbers = numbers;
    }

    /// <summary>An attribute for writing: copies the shared ones first. Null when there is none of that name.</summary>
    private PropertyUnit? Own(string type)
    {
        if (_numbers.Holders > 1)
        {
            var own = Snapshots.NewNumbers();
            own.Take(_numbers);
            Share(own);
        }
        return _numbers.Units.GetValueOrDefault(type);
    }
}

/// <summary>The record that all snapshots share; it has no properties.</summary>
public class SnapshotCA : CABase;

/// <summary>An additional buff of a hit, and the skill whose parameters it uses.</summary>
public record BuffWithSkillVO(int buffId, int skillId, int skillLv);
