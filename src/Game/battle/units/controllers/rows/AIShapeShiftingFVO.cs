/// <summary>The controller that takes over below a share of hit points.</summary>
public class AIShapeShiftingFVO
{
    public long hpPercentSN;
    public FactoryOrder controllerID = new();
}
