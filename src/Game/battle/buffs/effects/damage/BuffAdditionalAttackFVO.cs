/// <summary>An additional blow.</summary>
public class BuffAdditionalAttackFVO
{
    public FactoryOrder additionalBuffId = new();
}
