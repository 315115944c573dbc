/// <summary>The record of a buff that counts the units around its holder.</summary>
public class UnitCountCA : UnitSearchCA
{
    private static readonly List<Unit> Found = [];

    [Property("检索半径")] public long radius_SN;

    /// <summary>Counts the units; allies and enemies are relative to the owner.</summary>
    internal int CountAround(Unit holder, Unit owner)
    {
        Search.FindAround(Found, holder, radius_SN, owner);
        var count = Found.Count;
        Found.Clear();
        return count;
    }
}

/// <summary>Compares the number of certain units around its holder.</summary>
public class BuffJudgeUnitCount(BuffJudgeUnitCountCA ca) : BuffJudge(ca)
{
    public new BuffJudgeUnitCountCA ca => (BuffJudgeUnitCountCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && owner is not null && Comparison.HoldsOrGreater(ca.judgeCondition, ca.CountAround(unit, owner), ca.count);
}

/// <summary>The record of a condition on the units around.</summary>
public class BuffJudgeUnitCountCA : UnitCountCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeCondition = nameof(Enum_Buff.JudgeType.Greater);
    [Property("数量")] public int count;
}

/// <summary>Checks whether its holder's side has no unit left.</summary>
public class BuffJudgeSurvival(BuffJudgeSurvivalCA ca) : BuffJudge(ca)
{
    public new BuffJudgeSurvivalCA ca => (BuffJudgeSurvivalCA)base.ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        if (holder is not Unit unit)
            return false;
        foreach (var living in Partner.Manager<UnitManager>().GetUnitList(unit.selfMask))
            if (ca.isIncludeSummon || living is not Summon)
                return false;
        return true;
    }
}

/// <summary>The record of a condition on a side's remaining units.</summary>
public class BuffJudgeSurvivalCA : BuffBaseCA
{
    [Property("包含召唤物")] public bool isIncludeSummon;
}

/// <summary>Checks whether its holder is an ally, an enemy or neither.</summary>
public class BuffJudgeTeam(BuffJudgeTeamCA ca) : BuffJudge(ca)
{
    private const int Neutral = (int)Enum_Unit.Side.Team3;

    public new BuffJudgeTeamCA ca => (BuffJudgeTeamCA)base.ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        var side = holder.GetTeamNO();
        return ca.teamType switch
        {
            "Enemy" => owner is not null && side != (int)owner.Side && side != Neutral,
            "Ally" => owner is not null && side == (int)owner.Side,
            "Neutral" => side == Neutral,
            _ => false,
        };
    }
}

/// <summary>The record of a condition on sides.</summary>
public class BuffJudgeTeamCA : BuffBaseCA
{
    [Choice<Enum_Buff.TeamType>("阵营")] public string teamType = nameof(Enum_Buff.TeamType.Enemy);
}

/// <summary>Checks whether its holder's side has a unit with a job.</summary>
public class BuffJudgeJob(BuffJudgeJobCA ca) : BuffJudge(ca)
{
    public new BuffJudgeJobCA ca => (BuffJudgeJobCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Partner.Manager<BattleControlManager>().CheckJob(ca.jobId.id, ca.isIncludeFall, holder.GetTeamNO());
}

/// <summary>The record of a condition on jobs.</summary>
public class BuffJudgeJobCA : BuffBaseCA
{
    [Reference<TagFactory>("职业", "职业")] public FactoryOrder jobId = new();

    /// <summary>Fallen units count, too.</summary>
    [Property("包含阵亡角色")] public bool isIncludeFall;
}

/// <summary>Checks whether a unit has fallen or is alive.</summary>
public class BuffJudgeDeadByUnitId(BuffJudgeDeadByUnitIdCA ca) : BuffJudge(ca)
{
    public new BuffJudgeDeadByUnitIdCA ca => (BuffJudgeDeadByUnitIdCA)base.ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        if (!Enum.TryParse<Enum_Unit.SelfMask>(ca.team, out var side))
            return false;
        var (units, mask, id) = (Partner.Manager<UnitManager>(), (int)side, ca.unit.id);
        var found = ca.isDead
            ? id > 0 ? units.GetDeadUnit(mask, id) : units.GetDeadUnitbyTag(mask, ca.targetTagList)
            : id > 0 ? units.GetUnit(mask, id) : units.GetUnitByTag(mask, ca.targetTagList);
        return found is not null;
    }
}

/// <summary>The record of a condition on whether a unit is alive.</summary>
public class BuffJudgeDeadByUnitIdCA : BuffBaseCA
{
    [Choice<Enum_Unit.SelfMask>("阵营")] public string team = nameof(Enum_Unit.SelfMask.Team1);
    [Reference<UnitFactory>("指定单位|不填使用标签检索")] public FactoryOrder unit = new();

    /// <summary>Used to find the unit if no id is given.</summary>
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<UnitTagFVO> targetTagList = [];

    [Property("检索死亡单位")] public bool isDead = true;
}

/// <summary>Checks its holder's current action.</summary>
public class BuffJudgeCurrentAction(BuffJudgeCurrentActionCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCurrentActionCA ca => (BuffJudgeCurrentActionCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit { currentAction: { } action } && action.ca.id == ca.actionId.id;
}

/// <summary>The record of a condition on an action.</summary>
public class BuffJudgeCurrentActionCA : BuffBaseCA
{
    [Reference<UnitActionFactory>("指定动作")] public FactoryOrder actionId = new();
}

/// <summary>Checks the weather.</summary>
public class BuffJudgeWeather(BuffJudgeWeatherCA ca) : BuffJudge(ca)
{
    public new BuffJudgeWeatherCA ca => (BuffJudgeWeatherCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Partner.ManagerOrNone<WeatherManager>()?.GetCurWeatherId() == ca.weather.id;
}

/// <summary>The record of a condition on the weather.</summary>
public class BuffJudgeWeatherCA : BuffBaseCA
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weather = new();
}
