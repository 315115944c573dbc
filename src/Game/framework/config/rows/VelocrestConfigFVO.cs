/// <summary>One material that raises potential.</summary>
public class VelocrestConfigFVO
{
    public FactoryOrder sourceMaterialId = new();
}
