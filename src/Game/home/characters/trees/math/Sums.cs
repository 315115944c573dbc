namespace Simple.BehaviorTree;

/// <summary>Stores the sum of two floats.</summary>
public class AddFloat : Calculation<AddFloatCA, float>
{
    protected override float Result(AddFloatCA cfg) => GetValue(cfg.v1) + GetValue(cfg.v2);
}

/// <summary>Two floats to add.</summary>
public class AddFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(0, enValueRegion.constant);
}

/// <summary>Stores the sum of two integers.</summary>
public class AddInt : Calculation<AddIntCA, int>
{
    protected override int Result(AddIntCA cfg) => unchecked(GetValue(cfg.v1) + GetValue(cfg.v2));
}

/// <summary>Two integers to add.</summary>
public class AddIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(0, enValueRegion.constant);
}

/// <summary>Stores two strings as one.</summary>
public class AddString : Calculation<AddStringCA, string>
{
    protected override string? Result(AddStringCA cfg) => GetValue(cfg.v1) + GetValue(cfg.v2);
}

/// <summary>Two strings to join.</summary>
public class AddStringCA() : CalculationCA<string>("")
{
    public Value<string> v1 = new("", enValueRegion.constant);
    public Value<string> v2 = new("", enValueRegion.constant);
}

/// <summary>Stores the difference of two floats.</summary>
public class SubFloat : Calculation<SubFloatCA, float>
{
    protected override float Result(SubFloatCA cfg) => GetValue(cfg.v1) - GetValue(cfg.v2);
}

/// <summary>Two floats to subtract.</summary>
public class SubFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(1, enValueRegion.constant);
}

/// <summary>Stores the difference of two integers.</summary>
public class SubInt : Calculation<SubIntCA, int>
{
    protected override int Result(SubIntCA cfg) => unchecked(GetValue(cfg.v1) - GetValue(cfg.v2));
}

/// <summary>Two integers to subtract.</summary>
public class SubIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(1, enValueRegion.constant);
}

/// <summary>Stores the product of two floats.</summary>
public class MulFloat : Calculation<MulFloatCA, float>
{
    protected override float Result(MulFloatCA cfg) => GetValue(cfg.v1) * GetValue(cfg.v2);
}

/// <summary>Two floats to multiply.</summary>
public class MulFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(0, enValueRegion.constant);
}

/// <summary>Stores the product of two integers.</summary>
public class MulInt : Calculation<MulIntCA, int>
{
    protected override int Result(MulIntCA cfg) => unchecked(GetValue(cfg.v1) * GetValue(cfg.v2));
}

/// <summary>Two integers to multiply.</summary>
public class MulIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(0, enValueRegion.constant);
}

/// <summary>Stores the quotient of two floats.</summary>
public class DivFloat : Calculation<DivFloatCA, float>
{
    protected override float Result(DivFloatCA cfg) => GetValue(cfg.v1) / GetValue(cfg.v2);
}

/// <summary>Two floats to divide.</summary>
public class DivFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(1, enValueRegion.constant);
}

/// <summary>Stores the quotient of two integers.</summary>
public class DivInt : Calculation<DivIntCA, int>
{
    protected override int Result(DivIntCA cfg)
    {
        var dividend = GetValue(cfg.v1);
        return GetValue(cfg.v2) switch
        {
            0 => 0,
            // The smallest integer has no positive counterpart.
            -1 => unchecked(-dividend),
            var divisor => dividend / divisor,
        };
    }
}

/// <summary>Two integers to divide.</summary>
public class DivIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(1, enValueRegion.constant);
}

/// <summary>Inverts a stored Boolean.</summary>
public class NegationBool : Calculation<NegationBoolCA, bool>
{
    protected override bool Result(NegationBoolCA cfg) => !GetValue(cfg.ret);
}

/// <summary>A Boolean to invert.</summary>
public class NegationBoolCA() : CalculationCA<bool>(false);
