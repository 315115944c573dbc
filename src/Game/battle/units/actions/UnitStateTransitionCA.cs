/// <summary>The record of a state that only follows certain actions.</summary>
public class UnitStateTransitionCA : UnitStateCA
{
    public List<ControllerActionFVO> previousActionList = [];
}
