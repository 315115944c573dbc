/// <summary>Makes the numbers and words that float over a battle, in the look that the rules of battle give to each hit.</summary>
public class BattleInfoManager : ManagerBase
{
    private static BattleUIManager? Hud => Partner.ManagerOrNone<BattleUIManager>();
    private static DataManager Data => Partner.Manager<DataManager>();
    private static ReplayManager? Replays => Partner.ManagerOrNone<ReplayManager>();
    private static BattleInfoFactory InfoRecords => Partner.Factory<BattleInfoFactory>();

    internal readonly Overhead Overhead = new();

    /// <summary>Creates the word for an immune or an absorbed hit, by its <see cref="Enum_UI.BattleInfoType"/>; other types have none.</summary>
    public BattleInfoText? CreateText(int type)
    {
        var rules = Data.battleConfig!.ca;
        return Make((Enum_UI.BattleInfoType)type switch
        {
            Enum_UI.BattleInfoType.AllyImmune => rules.battleInfoAllyImmuneId,
            Enum_UI.BattleInfoType.AllyAbsorb => rules.battleInfoAllyAbsorbId,
            Enum_UI.BattleInfoType.EnemyImmune => rules.battleInfoEnemyImmuneId,
            Enum_UI.BattleInfoType.EnemyAbsorb => rules.battleInfoEnemyAbsorbId,
            _ => null,
        }) as BattleInfoText;
    }

    /// <summary>Creates the number for a hit on a unit of a side, or for a heal.</summary>
    /// <param name="isEnv">The hit comes from no fighter, but for example from the weather, and never gets the style for large hits.</param>
    public BattleInfoNumber? CreateNumber(Enum_Unit.Side side, bool isEnv, string damageType, bool skill, bool crit, long damageSN, long attackSN) =>
        Make(StyleOf((int)side == Replays?.playerTeamNO, isEnv, damageType, skill, SafeMath.Division(damageSN, attackSN))) as BattleInfoNumber;

    public BattleInfoNumber? CreateNumber(int id) => Make(id) as BattleInfoNumber;

    // Combos have no numbers of their own. These are kept for existing callers.

    public void AddComboNum(string comboId, string damageType, long num_SN, Unit target) { }

    public void RemoveComboNum(string comboId) { }

    public void UnregComboNum(string comboId) { }

    private FactoryOrder? StyleOf(bool isAlly, bool isEnv, string damageType, bool skill, long ratioSN)
    {
        var rules = Data.battleConfig!.ca;
        switch (damageType)
        {
            case "Heal" or "HitHeal" or "Recover":
                return isAlly ? rules.battleInfoAllyHAId : rules.battleInfoEnemyHAId;
            case "Real":
                return isAlly ? rules.battleInfoAllyRAId : rules.battleInfoEnemyRAId;
            case not ("Physic" or "Magic" or "Fire" or "Frozen" or "Thunder" or "AntiEnergy"):
                return null;
        }
        if (!isEnv && LargeStyle(isAlly ? rules.battleInfoAllyBAList : rules.battleInfoEnemyBAList, ratioSN) is { id: not -1 } large)
            return large;
        if (skill)
            return isAlly ? rules.battleInfoAllySAId : rules.battleInfoEnemySAId;
        return isAlly ? rules.battleInfoAllyNAId : rules.battleInfoEnemyNAId;
    }

    // The rows are in ascending order, and the last threshold that is reached counts.
    private static FactoryOrder? LargeStyle(List<BattleConfigBattleInfoBAFVO> rows, long ratioSN)
    {
        for (var index = rows.Count - 1; index >= 0; index--)
            if (rows[index].rangeSN <= ratioSN)
                return rows[index].battleInfoId;
        return null;
    }

    private BattleInfoBase? Make(FactoryOrder? order) => Make(order?.id ?? 0);

    private BattleInfoBase? Make(int id)
    {
        if (id < 1 || InfoRecords.Produce(id) is not BattleInfoBase info)
            return null;
        info.SetParent(Hud?.battleUI?.battleInfoAreaNA);
        return info;
    }
}
