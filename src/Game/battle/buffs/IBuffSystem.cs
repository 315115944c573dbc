/// <summary>A holder of buffs: a unit, a side, a card or the weather.</summary>
public interface IBuffSystem
{
    Property property { get; }

    BuffSystem buffSystem { get; }

    int AddBuff(BuffBase buff);

    void UpdateBuff();

    int DispelAll();

    int Dispel();

    int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect);

    int Dispel(string specialEffect, int dispelTime);

    int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect);

    int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect);

    /// <summary>Tells others of a buff that arrives. What they do then counts as caused by it.</summary>
    void Announce(BuffBase buff) { }

    void BeforeAddBuff(BuffSustain buff);

    void BeforeRemoveBuff(BuffSustain buff);

    int GetTeamNO();
}
