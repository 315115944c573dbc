/// <summary>The records of tags: of cards, units, skills, sides and trades.</summary>
public class TagFactory : FactoryBase
{
    internal const string Plain = "标签";
    /// <summary>
    /// Joins two mod names with a comma, so that a property of TagCA marked with it is meant for
    /// both.
    /// </summary>
    internal const string Named = $"{Plain},{Attribute}";

    private const string Attribute = "技能属性";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "标签";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Plain, typeof(Tag), typeof(TagCA));
        // Shares its classes with the mod above, so only the mod name tells the two kinds of tag
        // apart.
        RegMod(Attribute, typeof(Tag), typeof(TagCA));
        RegMod("阵营", typeof(TagSide), typeof(TagSideCA));
        RegMod("职业", typeof(TagJob), typeof(TagJobCA));
    }
}
