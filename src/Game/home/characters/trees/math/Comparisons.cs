namespace Simple.BehaviorTree;

/// <summary>Compares two Booleans.</summary>
public class CompareBool : Comparison<CompareBoolCA>
{
    protected override bool Test(CompareBoolCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);
}

/// <summary>Two Booleans to compare.</summary>
public class CompareBoolCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "不等于"];

    public Value<bool> v1 = new(true, enValueRegion.constant);
    public Value<bool> v2 = new(true, enValueRegion.constant);
    public enBoolCompare comp;
}

/// <summary>Compares two floats.</summary>
public class CompareFloat : Comparison<CompareFloatCA>
{
    private const float Tiny = 0.00001f;

    protected override bool Test(CompareFloatCA cfg)
    {
        var a = GetValue(cfg.v1);
        var b = GetValue(cfg.v2);
        return cfg.comp switch
        {
            enCompare.equal => Math.Abs(a - b) < Tiny,
            enCompare.greater => a > b,
            enCompare.greaterAndEqual => a >= b,
            enCompare.less => a < b,
            enCompare.lessAndEqual => a <= b,
            enCompare.unEqual => Math.Abs(a - b) > Tiny,
            _ => Unknown(cfg.comp),
        };
    }
}

/// <summary>Two floats to compare.</summary>
public class CompareFloatCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "大于", "大于等于", "小于", "小于等于", "不等于"];

    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(0, enValueRegion.constant);
    public enCompare comp;
}

/// <summary>Compares two integers.</summary>
public class CompareInt : Comparison<CompareIntCA>
{
    protected override bool Test(CompareIntCA cfg) => Compare(GetValue(cfg.v1), cfg.comp, GetValue(cfg.v2));
}

/// <summary>Two integers to compare.</summary>
public class CompareIntCA : ComparisonCA
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(0, enValueRegion.constant);
    public enCompare comp;
}

/// <summary>Asks whether a float is in a range.</summary>
public class CompareRangeFloat : Comparison<CompareRangeFloatCA>
{
    protected override bool Test(CompareRangeFloatCA cfg) => Compare(GetValue(cfg.v), cfg.left, cfg.right, cfg.comp);
}

/// <summary>A float and a range, both ends included.</summary>
public class CompareRangeFloatCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["范围内", "范围外"];

    public Value<float> v = new(0, enValueRegion.tree);
    public float left;
    public float right = 1;
    public enCompRange comp;
}

/// <summary>Asks whether an integer is in a range.</summary>
public class CompareRangeInt : Comparison<CompareRangeIntCA>
{
    protected override bool Test(CompareRangeIntCA cfg) => Compare(GetValue(cfg.v), cfg.left, cfg.right, cfg.comp);
}

/// <summary>An integer and a range, both ends included.</summary>
public class CompareRangeIntCA : ComparisonCA
{
    public Value<int> v = new(0, enValueRegion.tree);
    public int left;
    public int right = 1;
    public enCompRange comp;
}

/// <summary>Compares two strings.</summary>
public class CompareString : Comparison<CompareStringCA>
{
    protected override bool Test(CompareStringCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);
}

/// <summary>Two strings to compare.</summary>
public class CompareStringCA : ComparisonCA
{
    public Value<string> v1 = new("", enValueRegion.constant);
    public Value<string> v2 = new("", enValueRegion.constant);
    public enBoolCompare comp;
}

/// <summary>How two values without an order are compared.</summary>
public enum enBoolCompare
{
    equal,
    unEqual,
}

/// <summary>Whether a number should be inside or outside of a range.</summary>
public enum enCompRange
{
    contain,
    unContain,
}

/// <summary>How two numbers are compared.</summary>
public enum enCompare
{
    equal,
    greater,
    greaterAndEqual,
    less,
    lessAndEqual,
    unEqual,
}
