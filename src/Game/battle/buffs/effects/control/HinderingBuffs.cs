/// <summary>Enemies can neither hit its holder nor aim at it.</summary>
public class BuffCantBeHit(BuffCantBeHitCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isCantBeHit;

    protected override bool IsBorn(UnitCA record) => record.isCantBeHit;
}

/// <summary>The record of a buff that protects from hits and from being a target.</summary>
public class BuffCantBeHitCA : BuffSustainCA;

/// <summary>Its holder can't walk.</summary>
public class BuffCantMove(BuffCantMoveCA ca) : BuffSustain(ca, "BanMove");

/// <summary>The record of a ban on walking.</summary>
public class BuffCantMoveCA : BuffSustainCA;

/// <summary>Its holder can't make normal attacks.</summary>
public class BuffCantNormalAttack(BuffCantNormalAttackCA ca) : BuffSustain(ca, "BanNormalAttack");

/// <summary>The record of a ban on normal attacks.</summary>
public class BuffCantNormalAttackCA : BuffSustainCA;

/// <summary>Its holder can't use skills.</summary>
public class BuffCantSkill(BuffCantSkillCA ca) : BuffSustain(ca, "BanSkill");

/// <summary>The record of a ban on skills.</summary>
public class BuffCantSkillCA : BuffSustainCA;

/// <summary>Its holder can't turn round.</summary>
public class BuffCantTurn(BuffCantTurnCA ca) : BuffSustain(ca, "BanTurn");

/// <summary>The record of a ban on turning.</summary>
public class BuffCantTurnCA : BuffSustainCA;

/// <summary>Raises the cost of its holder's cards.</summary>
public class BuffImprison(BuffImprisonCA ca) : BuffSustain(ca, "Imprison")
{
    public new BuffImprisonCA ca => (BuffImprisonCA)base.ca;

    public long costSN { get; private set; }

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        costSN = ca.cost_SN;
    }

    public bool Compare(Card card) => CompareTool.CardTagCompare(card, ca.tagList, ca.tagType, false);
}

/// <summary>The record of a higher card cost.</summary>
public class BuffImprisonCA : BuffSustainCA
{
    [Property("增加费用")] public long cost_SN;

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}

/// <summary>Enemies don't see its holder.</summary>
public class BuffInvisibel(BuffInvisibelCA ca) : UnitFlagBuff(ca, "Invisible")
{
    protected override ref bool Flag(Unit unit) => ref unit.isInvisible;

    protected override bool IsBorn(UnitCA record) => false;
}

/// <summary>The record of invisibility.</summary>
public class BuffInvisibelCA : BuffSustainCA;

/// <summary>Nothing interrupts its holder.</summary>
public class BuffSuperArmor(BuffSuperArmorCA ca) : BuffSustain(ca, "SuperArmor")
{
    public new BuffSuperArmorCA ca => (BuffSuperArmorCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.ShowOutline();
        return 0;
    }

    public override void RecyclePrivate()
    {
        if (IsStart)
            (target as Unit)?.ShowOutline();
        base.RecyclePrivate();
    }
}

/// <summary>The record of super armour, and of the outline around its holder.</summary>
public class BuffSuperArmorCA : BuffSustainCA
{
    [Property("启用描边")] public bool enableOutline;
    [Property("描边颜色R")] public int lineColorR;
    [Property("描边颜色G")] public int lineColorG;
    [Property("描边颜色B")] public int lineColorB;
    [Property("描边透明度")] public double lineColorA;
    [Property("描边宽度")] public double outlineWidth;

    public float lineColorRNormalized => lineColorR / 255f;
    public float lineColorGNormalized => lineColorG / 255f;
    public float lineColorBNormalized => lineColorB / 255f;
}
