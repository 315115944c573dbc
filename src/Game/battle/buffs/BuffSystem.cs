using LoomC.DataStruct.Array;

/// <summary>
/// The buffs of one holder: accepts or refuses new ones, stacks them, updates lasting ones, and finds them by record, group
/// or effect type.
/// </summary>
public partial class BuffSystem(IBuffSystem owner)
{
    public const int HISTORY_MAX_LENGTH = 100;

    private static int _historySID_auto = 1;

    // Newest first.
    private readonly LinkHead<BuffSustain> _buffLink = new();
    private readonly LinkHead<BuffSustain> _cannotBeDispelled = new();

    // By effect type, oldest first. Empty lists are kept for reuse.
    private readonly Dictionary<string, LinkHead<BuffSustain>> _buffsByEffectType = [];
    private readonly Dictionary<int, BuffSustain> _buffsByGroup = [];

    public IBuffSystem owner { get; } = owner;

    /// <summary>The latest buffs, for battle reports. Created on first use, since few cards ever get a buff.</summary>
    public LoopQueue<VO_BuffHistory> history => field ??= new(HISTORY_MAX_LENGTH);

    // Resolved lazily, since a holder may be created before all managers are registered.
    private EventManager Events => field ??= Partner.Manager<EventManager>();

    /// <summary>Adds a buff and starts it. Returns the buff's own result, or 0 if it was refused or merged into another buff.</summary>
    public int AddBuff(BuffBase buff)
    {
        var causes = buff.ca.factory!.Causes;
        if (!causes.Enter(buff))
        {
            buff.Recycle();
            return 0;
        }
        try
        {
            owner.Announce(buff);
            return Admit(buff);
        }
        finally
        {
            causes.Leave();
        }
    }

    /// <summary>Removes ended buffs and updates the others; runs once in each battle frame.</summary>
    public void UpdateBuff()
    {
        Update(_buffLink);
        Update(_cannotBeDispelled);
    }

    /// <summary>Removes all buffs without notifying the holder.</summary>
    public void Clear()
    {
        foreach (var link in _buffsByEffectType.Values)
            link.Clear();
        _buffsByGroup.Clear();
        _buffLink.Clear();
        _cannotBeDispelled.Clear();
    }

    public void Destroy() => Clear();

    private int Admit(BuffBase arrived)
    {
        if (IsImmune(arrived))
        {
            arrived.Recycle();
            return 0;
        }
        var beforeHpSN = owner.property.GetValueSN("CurrentHp");
        if (ChangeBuff(arrived) is not { } buff)
            return 0;
        var noted = buff;
        var lasting = buff as BuffSustain;
        var isAbsorbed = lasting is not null && IsAbsorbed(lasting, ref noted);
        Events.Broadcast(Enum_Event.Record_Buff, noted);
        var result = isAbsorbed ? 0 : Start(buff, lasting);
        history.Push(new VO_BuffHistory
        {
            beforeHp_SN = beforeHpSN,
            afterHp_SN = owner.property.GetValueSN("CurrentHp"),
            sid = _historySID_auto++,
            synFrame = CBus.Instance.currentFrame,
            from = noted.from,
            fromUnitSID = noted.fromUnitSID,
            buffId = noted.ca.id,
            buffTime = lasting?.lastingFrame ?? 0,
        });
        return result;
    }

    // An immunity that has ended in this frame still protects.
    private bool IsImmune(BuffBase buff)
    {
        foreach (BuffImmuneEffect immunity in All("ImmuneEffect"))
            if (immunity.ca.immuneEffect == buff.ca.baseEffect)
                return true;
        if (buff is BuffSustain lasting)
            foreach (BuffImmuneEffect immunity in All("ImmuneSpecialEffect"))
                if (immunity.ca.immuneEffect == lasting.effectType)
                    return true;
        foreach (BuffImmuneById immunity in All("ImmuneBuff"))
            if (immunity.Compare(buff))
                return true;
        return false;
    }

    /// <summary>The buff that the holder gets in place of this one, or the buff itself.</summary>
    private BuffBase? ChangeBuff(BuffBase buff)
    {
        foreach (BuffChangeBuff change in All("ExchangeBuff"))
            if (change.ca.aimBuffId.id == buff.ca.id)
            {
                var (positionSN, from, fromUnitSID) = (buff.positionSN, buff.from, buff.fromUnitSID);
                buff.Recycle();
                return change.Replace(owner, positionSN, from, fromUnitSID);
            }
        return buff;
    }

    /// <summary>Whether a buff of the same group or record absorbs the new one. One of the same record replaces it in the history.</summary>
    private bool IsAbsorbed(BuffSustain buff, ref BuffBase noted)
    {
        if (buff.buffType is not null)
            return _buffsByGroup.TryGetValue(buff.GroupId, out var rival) && !rival.IsGone && !Outdoes(buff, rival);
        foreach (var old in new BuffWalk(ListOf(buff), isLiveOnly: true))
            if (old.ca.id == buff.ca.id)
            {
                old.Overlay(buff);
                buff.Recycle();
                noted = old;
                return true;
            }
        return false;
    }

    private bool Outdoes(BuffSustain buff, BuffSustain rival)
    {
        if (rival.buffType!.Overlay(rival, buff))
        {
            rival.Dispel(rival.Level, true);
            return true;
        }
        buff.CreateAppearEffect(owner);
        buff.Recycle();
        rival.TryAddBuffTags();
        return false;
    }

    private int Start(BuffBase buff, BuffSustain? lasting)
    {
        if (lasting is not null)
        {
            Link(lasting);
            return lasting.Begin(owner);
        }
        var result = buff.OnStart(owner);
        buff.Recycle();
        return result;
    }

    private void Link(BuffSustain buff)
    {
        if (buff.effectType != "")
            buff.KeyNode = _buffsByEffectType.GetNewIfNo(buff.effectType).AddLast(buff);
        if (buff.GroupId > 0)
            _buffsByGroup[buff.GroupId] = buff;
        owner.BeforeAddBuff(buff);
        ListOf(buff).AddFirst(buff, buff.RecycleHook);
    }

    private void Unlink(LinkNode<BuffSustain> node, BuffSustain buff)
    {
        buff.KeyNode?.Drop();
        buff.KeyNode = null;
        if (_buffsByGroup.GetValueOrDefault(buff.GroupId) == buff)
            _buffsByGroup.Remove(buff.GroupId);
        owner.BeforeRemoveBuff(buff);
        node.DropAndRecycle();
    }

    // A buff may recycle its holder, which empties the rest of the list.
    private void Update(LinkHead<BuffSustain> link)
    {
        var steps = OEF.Instance;
        for (var node = link.first; node is { item: { } buff };)
        {
            var next = node.next;
            if (buff.IsEnd)
                Unlink(node, buff);
            else
            {
                steps.debuggingObject = buff;
                buff.Update();
            }
            node = next;
        }
    }

    private LinkHead<BuffSustain> ListOf(BuffSustain buff) => buff.ca.cantBeDispelled ? _cannotBeDispelled : _buffLink;
}
