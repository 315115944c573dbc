public partial class BuffSystem
{
    /// <summary>The buffs of an effect type, or null. Some may have ended in this frame.</summary>
    public LinkHead<BuffSustain>? GetSpecialLink(string effectType) =>
        _buffsByEffectType.TryGetValue(effectType, out var link) && link.count > 0 ? link : null;

    /// <summary>Whether the holder has a buff of an effect type, including one that has ended in this frame.</summary>
    public bool Holds(string effectType) => GetSpecialLink(effectType) is not null;

    /// <summary>The buffs of an effect type, oldest first.</summary>
    public BuffWalk All(string effectType, bool isLiveOnly = false) => new(GetSpecialLink(effectType), isLiveOnly);

    public LinkHead<BuffSustain> GetBuffLink() => _buffLink;

    public LinkHead<BuffSustain> GetCannotBeDispelledBuffLink() => _cannotBeDispelled;

    /// <summary>All lasting buffs, newest first: those that can be dispelled, then the others.</summary>
    public BuffWalk Walk(bool isLiveOnly) => new(_buffLink, isLiveOnly, _cannotBeDispelled);

    /// <summary>The buff that occupies a group, of which a holder has only one buff.</summary>
    public BuffSustain? GetBuffByBuffType(int buffTypeId) => _buffsByGroup.GetValueOrDefault(buffTypeId);

    public void GetAllSpecifiedBuff(int buffId, List<BuffSustain> found)
    {
        foreach (var buff in Walk(isLiveOnly: false))
            if (buff.ca.id == buffId)
                found.Add(buff);
    }

    public int GetBuffLevel(int buffId)
    {
        var levels = 0;
        foreach (var buff in Walk(isLiveOnly: false))
            levels += buff.ca.id == buffId ? buff.Level : 0;
        return levels;
    }

    public BuffSustain? GetSpecifiedBuff(int buffId) => Find(buffId, isLiveOnly: false);

    private BuffSustain? Find(int buffId, bool isLiveOnly)
    {
        foreach (var buff in Walk(isLiveOnly))
            if (buff.ca.id == buffId)
                return buff;
        return null;
    }
}
