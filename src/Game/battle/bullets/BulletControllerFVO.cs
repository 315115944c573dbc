/// <summary>One keeper of hovering bullets.</summary>
public class BulletControllerFVO
{
    public FactoryOrder controllerId = new();
}
