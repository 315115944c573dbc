/// <summary>The data that the snapshots of one action share: the skill's parameters, the card and its cost. Reference-counted.</summary>
public partial class ActionData(ActionDataCA ca) : Product(ca)
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static CardFactory? Cards => Partner.FactoryOrNone<CardFactory>();

    private static readonly string[] SkillParams = ["A", "B", "C", "D", "E", "F", "G", "H", "I", "J", "T", "L"];

    public List<UnitActionHitBuffVO> damageHitBuffList = [];
    public List<int> tempDamageHitBuffList = [];
    public List<int> tempHealHitBuffList = [];

    private readonly Dictionary<string, PropertyUnit> _attributes = [];
    private readonly Dictionary<int, int> _replacementBuffs = [];

    private ReferenceCounter _refCounter = null!;

    public new ActionDataCA ca => (ActionDataCA)base.ca;

    /// <summary>The skill's parameters and the values that buffs store, by name.</summary>
    public Dictionary<string, PropertyUnit> customPropertyDic { get; } = [];

    /// <summary>A copy of the card that was played.</summary>
    public Card? card { get; private set; }

    /// <summary>A copy of the card that caused the action.</summary>
    public Card? sourceCard { get; private set; }

    /// <summary>The card's position on the screen, in world coordinates.</summary>
    public Vector2 cardViewPos { get; private set; }

    public override void Init()
    {
        base.Init();
        _refCounter = new ReferenceCounter(Recycle);
    }

    public override void RecyclePrivate()
    {
        Empty(_attributes);
        Empty(customPropertyDic);
        _refCounter.Clear();
        if (sourceCard is not null)
            Events.Broadcast(Enum_Event.Record_CardDamageOver, uniqueId);
        card = Release(card);
        sourceCard = Release(sourceCard);
        _replacementBuffs.Clear();
        damageHitBuffList.Clear();
        tempDamageHitBuffList.Clear();
        tempHealHitBuffList.Clear();
        cardViewPos = default;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        base.Destroy();
        _refCounter.Destroy();
    }

    /// <summary>Adds a reference. A holder that is added twice must be removed twice.</summary>
    public void AddQuote(object owner) => _refCounter.AddRef(owner);

    public void RemoveQuote(object owner) => _refCounter.RemoveRef(owner);

    public void SetValueSN(long valueSN, string type, string numberType, bool isCustom) => ValueOf(type, isCustom).SetValue(valueSN, numberType);

    public void AddValueSN(long valueSN, string type, string numberType, bool isCustom) => ValueOf(type, isCustom).AddValue(valueSN, numberType);

    public long GetValueSN(string type, bool isCustom) => (isCustom ? customPropertyDic : _attributes).TryGetValue(type, out var value) ? value.GetValueSN() : 0;

    public void SetSkillParamSN(Dictionary<string, long>? parameters)
    {
        if (parameters is null)
            return;
        foreach (var (name, value) in parameters)
            SetValueSN(value, name, "Number", true);
    }

    public void AddSkillParamSN(Dictionary<string, long>? parameters)
    {
        if (parameters is null)
            return;
        foreach (var (name, value) in parameters)
            AddValueSN(value, name, "Number", true);
    }

    /// <summary>Removes the skill's parameters; values stored by buffs stay.</summary>
    public void ClearSkillParamSN()
    {
        foreach (var name in SkillParams)
            if (customPropertyDic.Remove(name, out var value))
                value.Recycle();
    }

    public void CloneCustomPropertyDic(Dictionary<string, PropertyUnit> source)
    {
        Empty(customPropertyDic);
        foreach (var (name, value) in source)
            ValueOf(name, true).Clone(value);
    }

    /// <summary>Stores which buffs are replaced because of the owner's buffs.</summary>
    public void SetBuffExchange(Unit owner)
    {
        _replacementBuffs.Clear();
        foreach (BuffExchangeInvalidBuff exchange in owner.buffSystem.All("ExchangeInvalidBuff"))
            _replacementBuffs[exchange.ca.aimBuffId.id] = exchange.ca.changeBuffId.id;
    }

    public int GetExchangeBuffId(int id) => _replacementBuffs.GetValueOrDefault(id, id);

    private PropertyUnit ValueOf(string type, bool isCustom)
    {
        var values = isCustom ? customPropertyDic : _attributes;
        if (!values.TryGetValue(type, out var value))
            values[type] = value = Snapshots.NewValue(type);
        return value;
    }

    private static void Empty(Dictionary<string, PropertyUnit> values)
    {
        foreach (var value in values.Values)
            value.Recycle();
        values.Clear();
    }
}

/// <summary>The record that all of these share; it has no properties.</summary>
public class ActionDataCA : CABase;
