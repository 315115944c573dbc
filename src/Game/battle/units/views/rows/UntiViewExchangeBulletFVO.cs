/// <summary>A bullet that a skin replaces.</summary>
public class UntiViewExchangeBulletFVO
{
    public FactoryOrder bulletId = new();
    public FactoryOrder changeBulletId = new();
}
