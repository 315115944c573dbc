/// <summary>A state that only follows certain actions.</summary>
public class UnitStateTransition : UnitState
{
    public new UnitStateTransitionCA ca = null!;

    public UnitStateTransition(UnitStateTransitionCA ca) : base(ca) { }

    public bool CheckActionId(int actionId) => false;
}
