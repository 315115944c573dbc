/// <summary>Creates all buffs, with their owner, snapshot and position.</summary>
public partial class BuffFactory : FactoryBase
{
    private readonly HashSet<int> _missing = [];

    internal override bool IsForBattle => true;

    /// <summary>The kinds that last, separated by commas.</summary>
    public string SustainModName => NamesOf(Group.Lasting, ',');

    public override void Init()
    {
        base.Init();
        nameCN = "Buff";
        // A single hit may give buffs to every unit, and many kinds are in use at a time.
        _memoryPoolCapacityEach = 100;
        _memoryPoolCapacityTotal = 1000;
    }

    public override void RegMods()
    {
        base.RegMods();
        foreach (var kind in Kinds)
            RegMod(kind.Name, kind.Buff, kind.Record);
    }

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, SustainModName, after: nameof(BuffBaseCA.isNotChangePos)).Flag(nameof(BuffBaseCA.isBindAction), "绑定动作|单位切换到其他动作时驱散");
        // Registered here, since rows of skills are labelled differently elsewhere, and a tree's nodes aren't a list.
        var found = new ModSchema(this, FoundCard);
        found.List<UnitCardFVO>(nameof(BuffFoundCardCA.skillList), "技能列表", "skillId#num");
        found.Reference(nameof(UnitCardFVO.skillId), "技能", nameof(SkillFactory));
        found.Whole(nameof(UnitCardFVO.num), "次数", "-1");
        found.End();
        var tree = new ModSchema(this, Tree);
        tree.Tree<BuffTreeNodeFVO>(nameof(BuffTreeCA.treeRoot), "buff列表");
        tree.Choice<Enum_Buff.Target>(nameof(BuffTreeNodeFVO.targetType), "目标");
        tree.Reference(nameof(BuffTreeNodeFVO.buffId), "buff", nameof(BuffFactory));
        tree.End();
        // Stands below the properties of each kind.
        var all = new ModSchema(this, "");
        all.Line("buff音效");
        all.Reference(nameof(BuffBaseCA.sound), "buff音效", nameof(SoundFactory));
    }

    /// <summary>Creates a buff for a holder; null if the id has no record.</summary>
    /// <param name="target">The future holder. The buff acts at a unit's hit point, unless its record keeps the given position.</param>
    /// <param name="from">The id of the record that caused the buff.</param>
    /// <param name="fromUnitSID">The sid of the unit that caused the buff, or -1.</param>
    public BuffBase? Produce(
        int buffId, Unit? owner, Snapshot? snapshot, UnitAction? action, IBuffSystem? target, PointSN positionSN, bool isSkill, int from, int fromUnitSID)
    {
        buffId = snapshot?.actionData?.GetExchangeBuffId(buffId) ?? buffId;
        if (FindCA(buffId) is null || Produce(buffId) is not BuffBase buff)
            return null;
        buff.SetOwner(owner);
        buff.action = action;
        buff.isSkill = isSkill;
        buff.SetSnapshot(snapshot);
        buff.positionSN = target is Unit unit && !buff.ca.isNotChangePos ? unit.GetHitPoint() : positionSN;
        buff.fromUnitSID = fromUnitSID;
        buff.from = from;
        return buff;
    }

    /// <summary>The record of a buff. A missing one is logged once.</summary>
    public BuffBaseCA? FindCA(int buffId)
    {
        if (buffId < 1)
            return null;
        if (HasRecord(buffId))
            return GetCA(buffId, false) as BuffBaseCA;
        if (_missing.Add(buffId))
            Log.Info($"{alias}中找不到产品：{buffId}");
        return null;
    }
}
