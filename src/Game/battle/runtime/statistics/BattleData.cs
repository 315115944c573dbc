/// <summary>The statistics of one side in a battle.</summary>
public partial class BattleData
{
    private readonly TeamData _teamData;

    public BattleResult battleResult = new();

    public BattleData(TeamData teamData)
    {
        _teamData = teamData;
        battleResult.Init();
    }

    private OrderedDictionary<int, RoleInfo> Roles => RolesOf(_teamData.team);

    public void InitParams() => battleResult.Init();

    public void Destroy() => battleResult.Destroy();

    public void AddRole(PlayerCA ca) => Roles.TryAdd(ca.id, new RoleInfo(ca.name, 0, 0, 0, 0, 0, 0));

    public void AddRoleData(int id, DataType dataType, long valueSN)
    {
        if (!Roles.TryGetValue(id, out var role))
            return;
        var value = SafeMath.SafeNumberToInt(valueSN);
        switch (dataType)
        {
            case DataType.Damage:
                role.damage += value;
                battleResult.damageTotal += value;
                break;
            case DataType.GetHit:
                role.getHit += value;
                battleResult.getHitTotal += value;
                break;
            case DataType.Heal:
                role.heal += value;
                battleResult.healTotal += value;
                break;
            case DataType.GetHeal:
                role.getHeal += value;
                break;
            case DataType.EnergyCost:
                role.energyCost += value;
                break;
            case DataType.Dieacts:
                role.dieacts = value;
                break;
        }
    }

    public void AddCoreBuffCount(int id, int buffId)
    {
        if (Roles.TryGetValue(id, out var role))
            role.coreBuffCount[buffId] = role.coreBuffCount.GetValueOrDefault(buffId) + 1;
    }

    public void RecordBattleFlow(BattleFlow flow, long valueSN, bool isSafeNumber)
    {
        var value = ValueOf(valueSN, isSafeNumber);
        switch (flow)
        {
            case BattleFlow.isExitBattle:
                battleResult.isExitBattle = true;
                break;
            case BattleFlow.shuffle_times:
                battleResult.shuffle_times += value;
                break;
            case BattleFlow.card_abandon_times:
                battleResult.card_abandon_times += value;
                break;
            case BattleFlow.card_take:
                battleResult.card_take += value;
                break;
            case BattleFlow.card_use:
                battleResult.card_use += value;
                break;
            case BattleFlow.energy_get:
                battleResult.energy_get += value;
                break;
            case BattleFlow.energy_cost:
                battleResult.energy_cost += value;
                break;
            case BattleFlow.skill_dmg:
                battleResult.skill_dmg += value;
                break;
            case BattleFlow.shield:
                battleResult.shield += value;
                break;
            case BattleFlow.effective_shield:
                battleResult.effective_shield += value;
                break;
            case BattleFlow.effective_heal:
                battleResult.effective_heal += value;
                break;
            case BattleFlow.skill_card_get:
                battleResult.skill_card_get += value;
                break;
            case BattleFlow.skill_power_get:
                battleResult.skill_power_get += value;
                break;
        }
    }

    public void ResetShieldValue() => battleResult.shield = Math.Max(0, battleResult.shield);

    private static int ValueOf(long valueSN, bool isSafeNumber) => isSafeNumber ? SafeMath.SafeNumberToInt(valueSN) : unchecked((int)valueSN);

    private OrderedDictionary<int, RoleInfo> RolesOf(Enum_Unit.Side side) => side == Enum_Unit.Side.Team2 ? battleResult.roleInfoListTeam2 : battleResult.roleInfoList;
}
