namespace Simple.BehaviorTree;

/// <summary>Asks whether a piece of furniture is in use.</summary>
public class CheckFurniture : Question<CheckFurnitureCA>
{
    protected override bool Test(CheckFurnitureCA cfg) =>
        GetValue(cfg.furniture) is { } furniture && (GetValue(cfg.isReception) ? furniture.trainman : furniture.user).Count > 0;
}

/// <summary>The furniture, and whether the crew counts instead of the guests.</summary>
public class CheckFurnitureCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<bool> isReception = new(false, enValueRegion.tree);
}

/// <summary>Asks whether furniture has one of several tags.</summary>
public class CheckFurnitureTag : Question<CheckFurnitureTagCA>
{
    protected override bool Test(CheckFurnitureTagCA cfg) =>
        GetValue(cfg.furniture)?.skinCA?.tagList.Exists(tag => cfg.attrTags.Contains(tag.id.id)) == true;
}

/// <summary>The furniture, and the tags to look for.</summary>
public class CheckFurnitureTagCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public List<int> attrTags = [];
}

/// <summary>Asks whether two pieces of furniture are the same.</summary>
public class CompareFurniture : Comparison<CompareFurnitureCA>
{
    protected override bool Test(CompareFurnitureCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), (enBoolCompare)cfg.comp);
}

/// <summary>Two pieces that may be the same.</summary>
public class CompareFurnitureCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "不等于"];

    public ValueFurniture v1 = new(enValueRegion.tree);
    public ValueFurniture v2 = new(enValueRegion.tree);
    public enCompareObj comp;
}

/// <summary>Whether two things should be the same.</summary>
public enum enCompareObj
{
    equal,
    unEqual,
}
