/// <summary>What its holder calls comes with another buff.</summary>
public class BuffSummonExtra(BuffSummonExtraCA ca) : BuffSustain(ca, "SummonExtra")
{
    public new BuffSummonExtraCA ca = ca;
}
