public partial class WeatherManager : IBuffSystem
{
    public Property property { get; private set; } = null!;

    public BuffSystem buffSystem { get; private set; } = null!;

    public int AddBuff(BuffBase buff) => buffSystem.AddBuff(buff);

    public void UpdateBuff() => buffSystem.UpdateBuff();

    public int DispelAll() => buffSystem.DispelAll();

    public int Dispel() => buffSystem.Dispel();

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => buffSystem.Dispel(buffId, dispelTime, isTriggerDispelEffect);

    public int Dispel(string specialEffect, int dispelTime) => buffSystem.Dispel(specialEffect, dispelTime, false);

    public int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBuffType(buffTypeId, dispelTime, true);

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBaseEffect(baseEffect, isIncludeCantDispel, isTriggerDispelEffect);

    public void BeforeAddBuff(BuffSustain buff) { }

    public void BeforeRemoveBuff(BuffSustain buff) { }

    public int GetTeamNO() => (int)Enum_Unit.Side.TeamSys;
}
