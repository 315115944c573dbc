/// <summary>One of a list of actions.</summary>
public class ControllerActionFVO
{
    [Reference<UnitActionFactory>("动作")] public FactoryOrder actionID = new();
}
