/// <summary>The controller of most units: attacks, skills, phases and commands.</summary>
public class AIController : ControllerBase
{
    public enum ShapeShiftState
    {
        start, processing, end,
    }

    public new AIControllerCA ca = null!;
    public bool isVisible = true;
    public bool isMainController;
    public long shapeShiftHpPercentSN;
    public ShapeShiftState shapeShiftState = ShapeShiftState.end;

    public AIController(AIControllerCA ca) : base(ca) { }

    /// <summary>The action that was commanded and hasn't ended.</summary>
    public UnitAction? setAction => null;

    public virtual void SetAction(UnitAction action, Unit? target, long targetXSN, long targetYSN, long targetZSN) { }

    public void SetAction(int actionId, Unit? target, long targetXSN, long targetYSN, long targetZSN) { }

    public virtual void AfterActionStop(UnitAction action) { }

    public virtual void FightEnd() { }

    public void UpdateSetAction(UnitAction sourceAction, UnitAction? targetAction) { }

    public bool ShowUp() => true;

    public void ShapShiftStart() { }

    public void ShapeShift() { }

    public void ShapeShiftEnd() { }

    public void ExcuteCommand(int index) { }
}
