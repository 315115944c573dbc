/// <summary>The record of a buff that counts the units around its holder.</summary>
public class UnitCountCA : UnitSearchCA
{
    private static readonly List<Unit> Found = [];

    public long radius_SN;

    /// <summary>How many there are, as the owner sees friends and foes.</summary>
    internal int CountAround(Unit holder, Unit owner)
    {
        Search.FindAround(Found, holder, radius_SN, owner);
        var count = Found.Count;
        Found.Clear();
        return count;
    }
}

/// <summary>Asks how many units of a kind are around its holder.</summary>
public class BuffJudgeUnitCount(BuffJudgeUnitCountCA ca) : BuffJudge(ca)
{
    public new BuffJudgeUnitCountCA ca => (BuffJudgeUnitCountCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && owner is not null && Comparison.HoldsOrGreater(ca.judgeCondition, ca.CountAround(unit, owner), ca.count);
}

/// <summary>The record of a question about the units around.</summary>
public class BuffJudgeUnitCountCA : UnitCountCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeCondition = "";

    public int count;
}

/// <summary>Asks whether nobody of its holder's side is left.</summary>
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

/// <summary>The record of a question about who is left.</summary>
public class BuffJudgeSurvivalCA : BuffBaseCA
{
    public bool isIncludeSummon;
}

/// <summary>Asks whether its holder is a friend, a foe or neither.</summary>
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

/// <summary>The record of a question about sides.</summary>
public class BuffJudgeTeamCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.TeamType"/>.</summary>
    public string teamType = "";
}

/// <summary>Asks whether its holder's side has somebody of a job.</summary>
public class BuffJudgeJob(BuffJudgeJobCA ca) : BuffJudge(ca)
{
    public new BuffJudgeJobCA ca => (BuffJudgeJobCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Partner.Manager<BattleControlManager>().CheckJob(ca.jobId.id, ca.isIncludeFall, holder.GetTeamNO());
}

/// <summary>The record of a question about jobs.</summary>
public class BuffJudgeJobCA : BuffBaseCA
{
    public FactoryOrder jobId = new();

    /// <summary>The fallen count too.</summary>
    public bool isIncludeFall;
}

/// <summary>Asks whether somebody has fallen, or is alive.</summary>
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

/// <summary>The record of a question about somebody's life.</summary>
public class BuffJudgeDeadByUnitIdCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.SelfMask"/>.</summary>
    public string team = "";

    public FactoryOrder unit = new();

    /// <summary>For when no unit is given.</summary>
    public List<UnitTagFVO> targetTagList = [];

    public bool isDead;
}

/// <summary>Asks what its holder is doing.</summary>
public class BuffJudgeCurrentAction(BuffJudgeCurrentActionCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCurrentActionCA ca => (BuffJudgeCurrentActionCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit { currentAction: { } action } && action.ca.id == ca.actionId.id;
}

/// <summary>The record of a question about an action.</summary>
public class BuffJudgeCurrentActionCA : BuffBaseCA
{
    public FactoryOrder actionId = new();
}

/// <summary>Asks for the weather.</summary>
public class BuffJudgeWeather(BuffJudgeWeatherCA ca) : BuffJudge(ca)
{
    public new BuffJudgeWeatherCA ca => (BuffJudgeWeatherCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Partner.ManagerOrNone<WeatherManager>()?.GetCurWeatherId() == ca.weather.id;
}

/// <summary>The record of a question about the weather.</summary>
public class BuffJudgeWeatherCA : BuffBaseCA
{
    public FactoryOrder weather = new();
}
