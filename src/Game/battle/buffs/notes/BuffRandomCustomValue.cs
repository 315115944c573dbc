/// <summary>Stores a random number for later buffs of the action.</summary>
public class BuffRandomCustomValue(BuffRandomCustomValueCA ca) : BuffBase(ca)
{
    public new BuffRandomCustomValueCA ca => (BuffRandomCustomValueCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        snapshot!.SetAttributeBase(DrawSN(), ca.tag, "Number", true);
        return 0;
    }

    private long DrawSN()
    {
        var randomSN = SafeMath.RandomSN();
        var rangeSN = ca.maxSN - ca.minSN;
        if (ca.stepSN < 1)
            return ca.minSN + SafeMath.Multiplication(randomSN, rangeSN);
        var steps = (int)(rangeSN / ca.stepSN);
        return ca.minSN + SafeMath.Multiplication(SafeMath.Floor(randomSN * (steps + 1)), ca.stepSN);
    }
}

/// <summary>The record of a random number.</summary>
public class BuffRandomCustomValueCA : BuffBaseCA
{
    [Property("最小值")] public long minSN;
    [Property("最大值")] public long maxSN;

    /// <summary>The step between possible numbers; below 1 any number can be drawn.</summary>
    [Property("步长")] public long stepSN;

    [Property("记录标签")] public string tag = "";
}
