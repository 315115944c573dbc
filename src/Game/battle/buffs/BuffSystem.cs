/// <summary>The buffs of one holder.</summary>
public class BuffSystem(IBuffSystem owner)
{
    private readonly LinkHead<BuffSustain> _buffLink = new();
    private readonly LinkHead<BuffSustain> _cannotBeDispelled = new();

    public IBuffSystem owner { get; } = owner;

    public int AddBuff(BuffBase buff) => 0;

    public void UpdateBuff() { }

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => 0;

    public int Dispel(string specialEffect, int dispelTime, bool isIncludeCantDispel) => 0;

    public int Dispel() => 0;

    public int DispelAll() => 0;

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) => 0;

    /// <summary>The buffs of an effect type, or none.</summary>
    public LinkHead<BuffSustain>? GetSpecialLink(string effectType) => null;

    public LinkHead<BuffSustain> GetBuffLink() => _buffLink;

    public LinkHead<BuffSustain> GetCannotBeDispelledBuffLink() => _cannotBeDispelled;

    public BuffSustain? GetBuffByBuffType(int buffTypeId) => null;

    public void GetAllSpecifiedBuff(int buffId, List<BuffSustain> rtList) { }

    public int GetBuffLevel(int buffId) => 0;

    public BuffSustain? GetSpecifiedBuff(int buffId) => null;

    public void Clear() { }

    public void Destroy() { }
}
