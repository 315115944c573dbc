public partial class Unit
{
    public int GetTeamNO() => (int)Side;

    public int AddBuff(BuffBase buff) => 0;

    public void AddBuff(int buffId) { }

    public void UpdateBuff() { }

    public int DispelAll() => 0;

    public int Dispel() => 0;

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => 0;

    public int Dispel(string specialEffect, int dispelTime) => 0;

    public int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) => 0;

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) => 0;

    public void BeforeAddBuff(BuffSustain buff) { }

    public void BeforeRemoveBuff(BuffSustain buff) { }

    public void DispelBuffFightEnd() { }

    public void AddPassiveSkill() { }

    public BuffBase? AddPassiveSkill(SkillPassiveCA skillCA, int skillLv, string tag, long valueSN) => null;

    public void Polymorph(BuffPolymorph buff) { }

    public void DispelPolymorph(BuffPolymorph buff) { }

    public void ChangeEnergy(long energySN) { }

    public long GetCostOffsetSN(Card card) => 0;

    public bool TagFilter(List<UnitTagFVO>? targetTagList, string compareType) => true;

    public void SetPowerRate(long atkRateSN, long defRateSN, long hpRateSN) { }
}
