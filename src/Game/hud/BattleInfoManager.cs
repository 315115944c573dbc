/// <summary>Makes the numbers and words that float over a battle. So far there are none.</summary>
public class BattleInfoManager : ManagerBase
{
    public BattleInfoNumber? CreateNumber(Enum_Unit.Side side, bool isEnv, string dmgType, bool skill, bool crit, long damageSN, long atkSN) => null;

    public BattleInfoBase? CreateText(int kind) => null;
}
