/// <summary>A queued action of a unit.</summary>
public class ControllerActionListVO
{
    public UnitAction? action;
    public SkillBaseCA? skillCA;
    public int skillLevel;
    public Unit? target;
    public long targetX_SN;
    public long targetY_SN;
    public long targetZ_SN;

    /// <summary>The earliest battle frame in which it may start.</summary>
    public int excuteFrame;

    /// <summary>Recycles an action that will never start.</summary>
    public void Destroy()
    {
        action?.Recycle();
        action = null;
        skillCA = null;
        target = null;
    }
}
