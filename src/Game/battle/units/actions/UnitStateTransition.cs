/// <summary>A state that only follows certain actions.</summary>
public class UnitStateTransition(UnitStateTransitionCA ca) : UnitState(ca)
{
    public new UnitStateTransitionCA ca => (UnitStateTransitionCA)base.ca;

    /// <summary>As important as the whole action.</summary>
    public override int GetActionLevel() => action!.actionLevel;

    /// <summary>Whether the state may follow an action.</summary>
    public bool CheckActionId(int actionId)
    {
        foreach (var row in ca.previousActionList)
            if (row.actionID.id == actionId)
                return true;
        return false;
    }
}

/// <summary>The record of a state that only follows certain actions.</summary>
public class UnitStateTransitionCA : UnitStateCA
{
    public List<ControllerActionFVO> previousActionList = [];
}
