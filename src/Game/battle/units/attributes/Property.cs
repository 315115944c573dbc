/// <summary>The numbers of a unit, a side or a card, by name.</summary>
public class Property
{
    public Dictionary<string, PropertyUnit> propertyDic = [];
    public Snapshot snapshot = null!;

    /// <summary>The buff whose value is shown as the bar of a unit that can be staggered.</summary>
    public BuffSustainWithValue? energyBuff;

    public static long GetDefaultMinValueSN(string type) => long.MinValue;

    public static long GetDefaultMaxValueSN(string type) => long.MaxValue;

    public static bool CheckIsMultiplier(string type) => false;

    public void AddType(string type) { }

    public void InitParams() { }

    public void SetAttributeBase(long numSN, string type, string numType) { }

    public void AddAttributeBase(long numSN, string type, string numType) { }

    public long GetValueSN(string type) => 0;

    public bool ContainValueType(string type) => false;

    public long GetHpPercentSN() => 0;

    public long GetLoseHP() => 0;

    public long GetEnergyPercentSN() => 0;

    public long GetSteakBarPercentSN() => 0;

    public void SetPowerRate(long atkRateSN, long defRateSN, long hpRateSN, UnitCA ca) { }

    public void Clone(Property other) { }

    public void handleSnapshot() { }

    public void Destroy() { }

    public void SetSkillLv(int skill1Lv, int skill2Lv, int skill3Lv) { }

    public int GetSkillLv(int skillIndex) => 1;

    public void SetSkillParamSN(int skillId, string tag, long valueSN) { }

    public void AddSkillParamSN(int skillId, string tag, long valueSN) { }

    public void SetSkillParamSN(SkillBaseCA ca, int skillLv) { }

    public void AddSkillParamSN(SkillBaseCA ca, int skillLv) { }

    public Dictionary<string, long>? GetSkillParam(int skillId) => null;

    public long GetSkillParam(int skillId, string tag) => 0;

    public void ClearAllSkillParam() { }
}
