/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfigCA : ConfigCA
{
    public List<DamageFormulaConstantFVO> constantList = [];
}
