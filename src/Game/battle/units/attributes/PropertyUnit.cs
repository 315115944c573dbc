/// <summary>One attribute: what is added up, in percent and multiplied, and the value that follows.</summary>
public class PropertyUnit : Product
{
    public string type = "";
    public object? owner;
    public long baseNumber_SN { get; set; }
    public long basePercent_SN { get; set; }
    public long basePercentDown_SN { get; set; }
    public long baseMultiplier_SN { get; set; } = 10000;
    public long minValue_SN { get; set; } = long.MinValue;
    public long maxValue_SN { get; set; } = long.MaxValue;

    public PropertyUnit(PropertyUnitCA ca) : base(ca) { }

    public bool SetValue(long numSN, string numType) => false;

    public bool AddValue(long numSN, string numType) => false;

    public long GetValueSN() => 0;

    public void Clone(PropertyUnit other) { }
}
