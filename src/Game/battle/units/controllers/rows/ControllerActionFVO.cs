/// <summary>One of a list of actions.</summary>
public class ControllerActionFVO
{
    public FactoryOrder actionID = new();
}
