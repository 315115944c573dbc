public partial class TeamData : IBuffSystem
{
    public int AddBuff(BuffBase buff) => buffSystem.AddBuff(buff);

    public void UpdateBuff() => buffSystem.UpdateBuff();

    public int DispelAll() => buffSystem.DispelAll();

    public int Dispel() => buffSystem.Dispel();

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => buffSystem.Dispel(buffId, dispelTime, isTriggerDispelEffect);

    public int Dispel(string specialEffect, int dispelTime) => buffSystem.Dispel(specialEffect, dispelTime, false);

    public int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBuffType(buffTypeId, dispelTime, isTriggerDispelEffect);

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBaseEffect(baseEffect, isIncludeCantDispel, isTriggerDispelEffect);

    public void BeforeAddBuff(BuffSustain buff) { }

    public void BeforeRemoveBuff(BuffSustain buff) { }

    public int GetTeamNO() => _teamNO;
}
