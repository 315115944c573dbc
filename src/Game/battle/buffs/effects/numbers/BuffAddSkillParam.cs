/// <summary>Changes the parameters of its holder's skills.</summary>
public class BuffAddSkillParam(BuffAddSkillParamCA ca) : BuffSustain(ca)
{
    // Stores the added values, since a tag's value may change before they are removed.
    private readonly List<(BuffAddSkillParamFVO, long)> _changes = [];

    public new BuffAddSkillParamCA ca => (BuffAddSkillParamCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddSkillParam(false);
        return 0;
    }

    public void AddSkillParam(bool isRemove)
    {
        if (target is not Unit unit)
            return;
        if (isRemove)
        {
            foreach (var (row, addedSN) in _changes)
                unit.property.AddSkillParamSN(row.skillId.id, row.tag, -addedSN);
            _changes.Clear();
            return;
        }
        foreach (var row in ca.skillParamList)
        {
            var valueSN = row.valueTag != "" && snapshot!.GetSkillParamSN(row.valueTag) is >= 0 and var taggedSN ? taggedSN : row.valueSN;
            if (row.isDercase)
                valueSN = -valueSN;
            _changes.Add((row, valueSN));
            unit.property.AddSkillParamSN(row.skillId.id, row.tag, valueSN);
        }
    }

    protected override void Undo() => AddSkillParam(true);
}

/// <summary>The record of changed skill parameters.</summary>
public class BuffAddSkillParamCA : BuffSustainCA
{
    [Property("修改技能参数", Columns = "tag")] public List<BuffAddSkillParamFVO> skillParamList = [];
}

/// <summary>A parameter of one skill, or of all.</summary>
public class BuffAddSkillParamFVO
{
    [Reference<SkillFactory>("技能ID")] public FactoryOrder skillId = new();
    [Property("技能属性标签")] public string tag = "";
    [Property("属性值")] public long valueSN;
    [Property("属性值Tag")] public string valueTag = "";
    [Property("是否减少属性值")] public bool isDercase;
}
