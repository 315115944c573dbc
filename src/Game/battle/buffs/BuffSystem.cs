/// <summary>The buffs of one holder: it starts them, steps those that last, and finds them by what they do.</summary>
public class BuffSystem(IBuffSystem owner)
{
    private readonly LinkHead<BuffSustain> _buffLink = new();
    private readonly LinkHead<BuffSustain> _cannotBeDispelled = new();
    private readonly Dictionary<string, LinkHead<BuffSustain>> _specialBuffDic = [];

    public IBuffSystem owner { get; } = owner;

    public int AddBuff(BuffBase buff)
    {
        if (buff is not BuffSustain sustain)
        {
            var result = buff.OnStart(owner);
            buff.Recycle();
            return result;
        }
        _specialBuffDic.GetNewIfNo(sustain.effectType).AddLast(sustain);
        owner.BeforeAddBuff(sustain);
        (sustain.ca.cantBeDispelled ? _cannotBeDispelled : _buffLink).AddFirst(sustain, sustain.Recycle);
        return sustain.OnStart(owner);
    }

    /// <summary>One frame: ended buffs go, the others are stepped.</summary>
    public void UpdateBuff()
    {
        Update(_buffLink);
        Update(_cannotBeDispelled);
    }

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect)
    {
        foreach (var buff in new BuffWalk(_buffLink, isLiveOnly: true))
            if (buff.ca.id == buffId)
                return buff.Dispel(dispelTime, isTriggerDispelEffect);
        foreach (var buff in new BuffWalk(_cannotBeDispelled, isLiveOnly: true))
            if (buff.ca.id == buffId)
                return buff.Dispel(dispelTime, isTriggerDispelEffect);
        return 0;
    }

    public int Dispel(string specialEffect, int dispelTime, bool isIncludeCantDispel)
    {
        var left = dispelTime;
        foreach (var buff in new BuffWalk(GetSpecialLink(specialEffect), isLiveOnly: true))
            if (left > 0 && (isIncludeCantDispel || !buff.ca.cantBeDispelled))
                left -= buff.Dispel(left, true);
        return dispelTime - left;
    }

    public int Dispel() => DispelWhole(_buffLink, null, true);

    public int DispelAll() => Dispel() + DispelWhole(_cannotBeDispelled, null, true);

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        DispelWhole(_buffLink, baseEffect, isTriggerDispelEffect) + (isIncludeCantDispel ? DispelWhole(_cannotBeDispelled, baseEffect, isTriggerDispelEffect) : 0);

    /// <summary>The buffs of an effect type, or none. Some may have ended in this frame.</summary>
    public LinkHead<BuffSustain>? GetSpecialLink(string effectType) => _specialBuffDic.GetValueOrDefault(effectType);

    public LinkHead<BuffSustain> GetBuffLink() => _buffLink;

    public LinkHead<BuffSustain> GetCannotBeDispelledBuffLink() => _cannotBeDispelled;

    public BuffSustain? GetBuffByBuffType(int buffTypeId) => null;

    public void GetAllSpecifiedBuff(int buffId, List<BuffSustain> rtList)
    {
        foreach (var buff in new BuffWalk(_buffLink, isLiveOnly: false))
            if (buff.ca.id == buffId)
                rtList.Add(buff);
        foreach (var buff in new BuffWalk(_cannotBeDispelled, isLiveOnly: false))
            if (buff.ca.id == buffId)
                rtList.Add(buff);
    }

    public int GetBuffLevel(int buffId)
    {
        var level = 0;
        foreach (var buff in new BuffWalk(_buffLink, isLiveOnly: false))
            level += buff.ca.id == buffId ? buff.Level : 0;
        foreach (var buff in new BuffWalk(_cannotBeDispelled, isLiveOnly: false))
            level += buff.ca.id == buffId ? buff.Level : 0;
        return level;
    }

    public BuffSustain? GetSpecifiedBuff(int buffId)
    {
        foreach (var buff in new BuffWalk(_buffLink, isLiveOnly: false))
            if (buff.ca.id == buffId)
                return buff;
        foreach (var buff in new BuffWalk(_cannotBeDispelled, isLiveOnly: false))
            if (buff.ca.id == buffId)
                return buff;
        return null;
    }

    /// <summary>Takes every buff back without telling the holder.</summary>
    public void Clear()
    {
        _buffLink.Clear();
        foreach (var link in _specialBuffDic.Values)
            link.Clear();
        _cannotBeDispelled.Clear();
    }

    public void Destroy() => Clear();

    private static int DispelWhole(LinkHead<BuffSustain> link, string? baseEffect, bool isTriggerDispelEffect)
    {
        var levels = 0;
        foreach (var buff in new BuffWalk(link, isLiveOnly: true))
            if (baseEffect is null || buff.ca.baseEffect == baseEffect)
                levels += buff.Dispel(buff.levelMax, isTriggerDispelEffect);
        return levels;
    }

    private void Update(LinkHead<BuffSustain> link)
    {
        for (var node = link.first; node is not null;)
        {
            var next = node.next;
            if (node.item!.IsEnd)
                Remove(node);
            else
                node.item.Update();
            node = next;
        }
    }

    private void Remove(LinkNode<BuffSustain> node)
    {
        var buff = node.item!;
        for (var place = GetSpecialLink(buff.effectType)?.first; place is not null; place = place.next)
            if (place.item == buff)
            {
                place.Remove(false, true);
                break;
            }
        owner.BeforeRemoveBuff(buff);
        node.Remove(true, true);
    }
}
