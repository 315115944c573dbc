/// <summary>The constant of one level.</summary>
public class DamageFormulaConstantFVO
{
    public long constantSN;
}
