public partial class TeamData
{
    private const long One = 10000;

    // Energy gained and paid since the last whole unit was reported.
    private long _flowAddPowerIndexSN;
    private long _flowReducePowerIndexSN;

    private long _startCostSN;
    private long _startCostSNIndex;
    private int _startCostInterval;
    private int _startCostIntervalIndex;

    public long Cost_SN { get; private set; }

    public long CostMax_SN { get; private set; }

    public void SetCostMax(long value_SN) => CostMax_SN = value_SN;

    public void MaxCost() => Cost_SN = CostMax_SN;

    public long GetCurAllCostSN() => SafeMath.Floor(Cost_SN);

    /// <summary>Adds or removes energy, clamped to 0 and, unless canMore is set, to the maximum.</summary>
    public void AddCost(long costSN, bool canMore, bool isSkill)
    {
        var isGain = costSN >= 1;
        if (isGain && !canMore && Cost_SN > CostMax_SN)
            return;
        Cost_SN = isGain && !canMore ? Math.Min(Cost_SN + costSN, CostMax_SN) : Math.Max(0, Cost_SN + costSN);
        if (isGain)
            _flowAddPowerIndexSN += costSN;
        else
            _flowReducePowerIndexSN += costSN;
        Report(isSkill);
    }

    /// <summary>Starts to give the initial energy of a battle, one unit at a time.</summary>
    public void AddStartCost()
    {
        _startCostSN = SafeMath.Floor(property.GetValueSN("StartCost"));
        _startCostSNIndex = 0;
        if (_startCostSN > 0)
            _startCostInterval = Math.Clamp(GameSetting.Instance.fps / SafeMath.SafeNumberToInt(_startCostSN), 5, 10);
    }

    public long GetTeamRoleCostRestore()
    {
        var sum = 0L;
        foreach (var role in _roleList)
            sum += role.property.GetValueSN("CostRestore");
        return sum;
    }

    // Buffs may change the maximum energy of the player's side. Other sides keep the configured one.
    private void TakeMaxCost()
    {
        if (_teamNO == Replays.playerTeamNO)
            CostMax_SN = property.GetValueSN("MaxCost");
    }

    private void GrantStartCost()
    {
        if (_startCostSNIndex >= _startCostSN || --_startCostIntervalIndex > 0)
            return;
        AddCost(One, false, false);
        _startCostSNIndex += One;
        _startCostIntervalIndex = _startCostInterval;
    }

    // Events and statistics are updated once for each whole unit of energy.
    private void Report(bool isSkill)
    {
        if (_flowAddPowerIndexSN >= One)
        {
            battleData?.RecordBattleFlow(BattleFlow.energy_get, _flowAddPowerIndexSN, true);
            if (isSkill)
                battleData?.RecordBattleFlow(BattleFlow.skill_power_get, _flowAddPowerIndexSN, true);
            _flowAddPowerIndexSN %= One;
            Events.Broadcast(Enum_Event.AdjustBattleCost, Cost_SN);
        }
        if (-_flowReducePowerIndexSN >= One)
        {
            battleData?.RecordBattleFlow(BattleFlow.energy_cost, -_flowReducePowerIndexSN, true);
            _flowReducePowerIndexSN %= One;
            Events.Broadcast(Enum_Event.AdjustBattleCost, Cost_SN);
        }
    }
}
