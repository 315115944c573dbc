/// <summary>An effect that a skin replaces.</summary>
public class UntiViewExchangeEffectFVO
{
    public FactoryOrder effectId = new();
    public FactoryOrder changeEffectId = new();
}
