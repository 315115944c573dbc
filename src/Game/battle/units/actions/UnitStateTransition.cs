/// <summary>A state that only follows certain actions.</summary>
public class UnitStateTransition(UnitStateTransitionCA ca) : UnitState(ca)
{
    public new UnitStateTransitionCA ca => (UnitStateTransitionCA)base.ca;

    /// <summary>The level of the whole action.</summary>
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
    [Property("前置动作列表|上一个动作为列表中动作时状态才可用", Columns = "actionID")] public List<ControllerActionFVO> previousActionList = [];
}
