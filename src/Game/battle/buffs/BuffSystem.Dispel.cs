// All these methods return the number of removed levels.
public partial class BuffSystem
{
    /// <summary>Removes levels from the newest buff of a record.</summary>
    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) =>
        Find(buffId, isLiveOnly: true)?.Dispel(dispelTime, isTriggerDispelEffect) ?? 0;

    /// <summary>Removes a total number of levels from the buffs of an effect type, starting with the oldest.</summary>
    public int Dispel(string specialEffect, int dispelTime, bool isIncludeCantDispel)
    {
        var left = dispelTime;
        foreach (var buff in All(specialEffect, isLiveOnly: true))
        {
            if (left < 1)
                break;
            if (isIncludeCantDispel || !buff.ca.cantBeDispelled)
                left -= buff.Dispel(left, true);
        }
        return dispelTime - left;
    }

    public int Dispel() => DispelWhole(new(_buffLink, isLiveOnly: true), null, true);

    public int DispelAll() => DispelWhole(Walk(isLiveOnly: true), null, true);

    /// <summary>Removes levels from the buff of a group.</summary>
    public int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) =>
        GetBuffByBuffType(buffTypeId) is { } buff ? Dispel(buff.ca.id, dispelTime, isTriggerDispelEffect) : 0;

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        DispelWhole(isIncludeCantDispel ? Walk(isLiveOnly: true) : new(_buffLink, isLiveOnly: true), baseEffect, isTriggerDispelEffect);

    private static int DispelWhole(BuffWalk buffs, string? baseEffect, bool isTriggerDispelEffect)
    {
        var levels = 0;
        foreach (var buff in buffs)
            if (baseEffect is null || buff.ca.baseEffect == baseEffect)
                levels += buff.Dispel(buff.levelMax, isTriggerDispelEffect);
        return levels;
    }
}
