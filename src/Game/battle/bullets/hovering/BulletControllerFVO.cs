/// <summary>One formation of hovering bullets around a unit.</summary>
public class BulletControllerFVO
{
    public FactoryOrder controllerId = new();
}
