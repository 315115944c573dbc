namespace Simple.BehaviorTree;

/// <summary>Stores a Boolean.</summary>
public class SetBool : Calculation<SetBoolCA, bool>
{
    protected override bool Result(SetBoolCA cfg) => GetValue(cfg.val);
}

/// <summary>A Boolean to store.</summary>
public class SetBoolCA() : CalculationCA<bool>(true)
{
    public Value<bool> val = new(true, enValueRegion.constant);
}

/// <summary>Stores a float.</summary>
public class SetFloat : Calculation<SetFloatCA, float>
{
    protected override float Result(SetFloatCA cfg) => GetValue(cfg.val);
}

/// <summary>A float to store.</summary>
public class SetFloatCA() : CalculationCA<float>(0)
{
    public Value<float> val = new(0, enValueRegion.constant);
}

/// <summary>Stores an integer.</summary>
public class SetInt : Calculation<SetIntCA, int>
{
    protected override int Result(SetIntCA cfg) => GetValue(cfg.val);
}

/// <summary>An integer to store.</summary>
public class SetIntCA() : CalculationCA<int>(0)
{
    public Value<int> val = new(0, enValueRegion.constant);
}

/// <summary>Stores a string.</summary>
public class SetString : Calculation<SetStringCA, string>
{
    protected override string? Result(SetStringCA cfg) => GetValue(cfg.val);
}

/// <summary>A string to store.</summary>
public class SetStringCA() : CalculationCA<string>("")
{
    public Value<string> val = new("", enValueRegion.constant);
}

/// <summary>Stores a random Boolean.</summary>
public class RandomBool : Calculation<RandomBoolCA, bool>
{
    protected override bool Result(RandomBoolCA cfg) => KX.Basic.Random.Range(0, 2) == 0;
}

/// <summary>Where to store a random Boolean.</summary>
public class RandomBoolCA() : CalculationCA<bool>(false);

/// <summary>Stores a random float from a range.</summary>
public class RandomFloat : Calculation<RandomFloatCA, float>
{
    protected override float Result(RandomFloatCA cfg) => KX.Basic.Random.Range(GetValue(cfg.min), GetValue(cfg.max));
}

/// <summary>The range of a random float.</summary>
public class RandomFloatCA() : CalculationCA<float>(0)
{
    public Value<float> min = new(0, enValueRegion.constant);
    public Value<float> max = new(1, enValueRegion.constant);
}

/// <summary>Stores a random integer from a range.</summary>
public class RandomInt : Calculation<RandomIntCA, int>
{
    protected override int Result(RandomIntCA cfg)
    {
        var min = GetValue(cfg.min);
        return KX.Basic.Random.Range(min, (int)Math.Min(Math.Max(min, GetValue(cfg.max)) + 1L, int.MaxValue));
    }
}

/// <summary>The range of a random integer, both ends included.</summary>
public class RandomIntCA() : CalculationCA<int>(0)
{
    public Value<int> min = new(0, enValueRegion.constant);
    public Value<int> max = new(1, enValueRegion.constant);
}
