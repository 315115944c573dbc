public partial class BattleControlManager
{
    public TeamData? GetTeamData(int teamNO) => teamDataDic.TryGetValue(teamNO, out var team) ? team : null;

    /// <summary>Adds a character to a side, and its energy regeneration to the side's.</summary>
    public void AddRole(Player role, Enum_Unit.Side side)
    {
        if (!teamDataDic.TryGetValue((int)side, out var team))
            teamDataDic[(int)side] = team = new TeamData(side, false);
        team.AddRole(role);
        team.property.AddAttributeBase(role.property.GetValueSN("CostRestore"), "CostRestore", "Number");
    }

    public int GetRoleIndex(Unit role) => GetTeamData((int)role.Side)?.GetRoleIndex(role) ?? 0;

    public Unit? GetRoleByIndex(int roleIndex, int team) => GetTeamData(team)?.GetRoleByIndex(roleIndex);

    public bool CheckJob(int jobId, bool isIncludeFall, int teamNO) => GetTeamData(teamNO)?.CheckJob(jobId, isIncludeFall) ?? false;

    public void SortRole()
    {
        GetTeamData(1)?.SortRole();
        GetTeamData(1)?.SetTeamPosition(-150000);
        GetTeamData(2)?.SortRole();
        GetTeamData(2)?.SetTeamPosition(150000);
    }

    public void InitUnitSkill()
    {
        GetTeamData(1)?.InitUnitSkill();
        GetTeamData(2)?.InitUnitSkill();
    }

    public void InitTeamAttribute()
    {
        foreach (var team in teamDataDic.Values)
            team.CountAtk();
    }

    public void RemoveRoleCards(Unit unit) => GetTeamData(unit.GetTeamNO())?.RemoveRoleCards(unit);

    public void SetTeamOrder(int teamNO, ControllerBase.Order order, long param1_SN, long param2_SN) => GetTeamData(teamNO)?.SetTeamOrder(order, param1_SN, param2_SN);

    public float GetDiscardCardPercent(int teamNO) => GetTeamData(teamNO)?.GetDiscardCardPercent() ?? 0;

    public void AddStartCost()
    {
        GetTeamData(1)?.AddStartCost();
        GetTeamData(2)?.AddStartCost();
    }

    public void AddCost(long costSN, bool canMore, int teamNO, bool isSkill) => GetTeamData(teamNO)?.AddCost(costSN, canMore, isSkill);

    /// <summary>Adds energy to the player's side.</summary>
    public void AddCost(long costSN) => AddCost(costSN, false, Replays.playerTeamNO, false);

    public long GetCurAllCostSN(int teamNO) => GetTeamData(teamNO)?.GetCurAllCostSN() ?? 0;

    public long GetMaxCostSN(int teamNO) => GetTeamData(teamNO)?.CostMax_SN ?? 0;

    /// <summary>Fills the energy of a side; -1 is the player's.</summary>
    public void MaxCost(int teamNO) => OwnOr(teamNO)?.MaxCost();

    /// <summary>Sets the remaining cooldown of a side's discard button in frames; -1 is the player's.</summary>
    public void ResetCardsInterverl(int teamNO, int frame) => OwnOr(teamNO)?.SetDiscardCardsIntervalIndex(frame);

    public void AddAdjustCostDic(int key, long value, int teamNO) => GetTeamData(teamNO)?.AddAdjustCostDic(key, value);

    public void ClearAdjustCostDic(int teamNO) => GetTeamData(teamNO)?.ClearAdjustCostDic();

    public long GetAdjustCost(int key, int teamNO) => GetTeamData(teamNO)?.GetAdjustCost(key) ?? 0;

    private TeamData? OwnOr(int teamNO) => GetTeamData(teamNO == -1 ? Replays.playerTeamNO : teamNO);
}
