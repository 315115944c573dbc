/// <summary>Counts how often foes are stunned.</summary>
public class LeaderCardConditionAddStunTime : LeaderCardConditionBase
{
    public LeaderCardConditionAddStunTime(LeaderCardConditionAddStunTimeCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.LeaderConditionAddStunTime, Count);

    private void Count(Unit unit)
    {
        if (unit.Side == Enum_Unit.Side.Team2)
            AddProgress(1);
    }
}

/// <summary>The record of a condition that counts how often foes are stunned.</summary>
public class LeaderCardConditionAddStunTimeCA : LeaderCardConditionBaseCA;

/// <summary>Counts the damage that the shields of the side absorb.</summary>
public class LeaderCardConditionAllyShieldAbsorb : LeaderCardConditionBase
{
    public LeaderCardConditionAllyShieldAbsorb(LeaderCardConditionAllyShieldAbsorbCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<Unit, int>(Enum_Event.ShieldAbsorb, Count);

    private void Count(Unit unit, int amount)
    {
        if (unit.selfMask == Leader?.selfMask)
            AddProgress(amount);
    }
}

/// <summary>The record of a condition that counts absorbed damage.</summary>
public class LeaderCardConditionAllyShieldAbsorbCA : LeaderCardConditionBaseCA;

/// <summary>Counts seconds.</summary>
public class LeaderCardConditionWaitSecond : LeaderCardConditionBase
{
    public LeaderCardConditionWaitSecond(LeaderCardConditionWaitSecondCA ca) : base(ca) { }

    protected override bool IsTimed => true;
}

/// <summary>The record of a condition that counts seconds.</summary>
public class LeaderCardConditionWaitSecondCA : LeaderCardConditionBaseCA;

/// <summary>Never progresses by itself: only through buffs and lessons.</summary>
public class LeaderCardConditionBan : LeaderCardConditionBase
{
    public LeaderCardConditionBan(LeaderCardConditionBanCA ca) : base(ca) { }
}

/// <summary>The record of a condition that never progresses by itself.</summary>
public class LeaderCardConditionBanCA : LeaderCardConditionBaseCA
{
    public LeaderCardConditionBanCA() => progressMax = 0;
}

/// <summary>Counts the heals of certain units.</summary>
public class LeaderCardConditionHealUnit(LeaderCardConditionHealUnitCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionHealUnitCA ca => (LeaderCardConditionHealUnitCA)base.ca;

    protected override bool IsTimed => ca.isTimeProg;

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.OnHeal, Count);

    private void Count(Unit unit)
    {
        if (CheckUnitSide(ca.targetType, unit) && CompareTool.CheckUnitTag(ca.tagList, unit.ca.tagList, ca.tagType))
            AddProgress(ca.progAddNum);
    }
}

/// <summary>The record of a condition that counts the heals of certain units.</summary>
public class LeaderCardConditionHealUnitCA : LeaderCardConditionBaseCA
{
    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<UnitTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("进度是否为CD", After = nameof(isInformalData))] public bool isTimeProg;
    [Property("满足一次条件增加的进度")] public int progAddNum = 1;
}

/// <summary>Counts the units that one member of the player's crew kills with skills.</summary>
public class LeaderCardConditionKillWithSkill(LeaderCardConditionKillWithSkillCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionKillWithSkillCA ca => (LeaderCardConditionKillWithSkillCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Count);

    private void Count(Unit killer, Unit killed, bool isSkill, Snapshot snapshot)
    {
        if (isSkill && killer.Side == Enum_Unit.Side.Team1 && killer.ca.id == ca.buffOwnerId.id && (!ca.OnlyEnemy || killed.Side == Enum_Unit.Side.Team2))
            AddProgress(1);
    }
}

/// <summary>The record of a condition that counts the units that one member of the player's crew kills with skills.</summary>
public class LeaderCardConditionKillWithSkillCA : LeaderCardConditionBaseCA
{
    [Reference<UnitFactory>("技能释放者", After = nameof(isInformalData))] public FactoryOrder buffOwnerId = new();
    [Property("必须是敌方单位|如果希望友方死亡也有效就不要勾")] public bool OnlyEnemy = true;
}

/// <summary>Follows the level of one of the leader's buffs.</summary>
public class LeaderCardConditionLeaderBuffLevel(LeaderCardConditionLeaderBuffLevelCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionLeaderBuffLevelCA ca => (LeaderCardConditionLeaderBuffLevelCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Follow);

    private void Follow(BuffSustain buff, int difference)
    {
        if (buff.ca.id == ca.buffFO.id && buff.target is Unit holder && holder == Leader)
            SetProgress(buff.Level);
    }
}

/// <summary>The record of a condition that follows the level of one of the leader's buffs.</summary>
public class LeaderCardConditionLeaderBuffLevelCA : LeaderCardConditionBaseCA
{
    [Reference<BuffFactory>("指定Buff|满足数量触发队长卡")] public FactoryOrder buffFO = new();
}

/// <summary>Counts the levels that a buff from the player's crew gains or loses.</summary>
public class LeaderCardConditionMakeBuffChange(LeaderCardConditionMakeBuffChangeCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionMakeBuffChangeCA ca => (LeaderCardConditionMakeBuffChangeCA)base.ca;

    protected override bool IsTimed => ca.isTimeProg;

    public override void AddListener() => _eventManager.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Count);

    private void Count(BuffSustain buff, int difference)
    {
        if (buff.ca.id == ca.buffFO.id && buff.owner?.Side == Enum_Unit.Side.Team1 && (difference > 0 ? ca.isPositive : ca.isNegative))
            AddProgress(Math.Abs(difference) * ca.progAddNum);
    }
}

/// <summary>The record of a condition that counts the levels that a buff from the player's crew gains or loses.</summary>
public class LeaderCardConditionMakeBuffChangeCA : LeaderCardConditionBaseCA
{
    [Reference<BuffFactory>("要监控的Buff")] public FactoryOrder buffFO = new();
    [Property("计算层数增加，增加1层进度+1")] public bool isPositive;
    [Property("计算层数减少，减少1层进度+1")] public bool isNegative;
    [Property("进度是否为CD")] public bool isTimeProg;
    [Property("满足一次条件增加的进度")] public int progAddNum = 1;
}

/// <summary>Counts certain units that are killed.</summary>
public class LeaderCardConditionUnitKilled(LeaderCardConditionUnitKilledCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionUnitKilledCA ca => (LeaderCardConditionUnitKilledCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.UnitKilled, Count);

    private void Count(Unit unit)
    {
        if (CheckUnitSide(ca.targetType, unit) && CompareTool.CheckUnitTag(ca.tagList, unit.ca.tagList, ca.tagType))
            AddProgress(1);
    }
}

/// <summary>The record of a condition that counts certain units that are killed.</summary>
public class LeaderCardConditionUnitKilledCA : LeaderCardConditionBaseCA
{
    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<UnitTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}
