/// <summary>Revives a certain unit.</summary>
public class BuffReviveUnit(BuffReviveUnitCA ca) : BuffBase(ca)
{
    public new BuffReviveUnitCA ca => (BuffReviveUnitCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var units = Partner.Manager<UnitManager>();
        var mask = Enum.TryParse<Enum_Unit.SelfMask>(ca.team, out var team) ? (int)team : 0;
        var revived = mask == 0 ? null : ca.unit.id > 0 ? units.GetDeadUnit(mask, ca.unit.id) : units.GetDeadUnitbyTag(mask, ca.targetTagList);
        if (revived is null)
            return 0;
        revived.Revive();
        if (ca.buff.id > 0)
            AddNext(ca.buff.id, revived);
        return 0;
    }
}

/// <summary>The record of a certain unit's revival.</summary>
public class BuffReviveUnitCA : BuffBaseCA
{
    [Choice<Enum_Unit.SelfMask>("阵营")] public string team = nameof(Enum_Unit.SelfMask.Team1);
    [Reference<UnitFactory>("指定单位")] public FactoryOrder unit = new();

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [References<TagFactory>("筛选标签", "目标标签", Columns = "tagId")] public List<UnitTagFVO> targetTagList = [];

    [Reference<BuffFactory>("添加Buff")] public FactoryOrder buff = new();
}
