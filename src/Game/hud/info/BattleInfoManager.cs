/// <summary>Makes the numbers and words that float over a battle. So far there are none.</summary>
public class BattleInfoManager : ManagerBase
{
    public BattleInfoNumber? CreateNumber(Enum_Unit.Side side, bool isEnv, string dmgType, bool skill, bool crit, long damageSN, long atkSN) => null;

    public BattleInfoNumber? CreateNumber(int id) => null;

    public BattleInfoText? CreateText(int type) => null;

    public void AddComboNum(string comboId, string dmgType, long num_SN, Unit target) { }

    public void RemoveComboNum(string comboId) { }

    public void UnregComboNum(string comboId) { }
}
