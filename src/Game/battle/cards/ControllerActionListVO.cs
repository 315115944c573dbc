/// <summary>An action that waits until its unit can start it.</summary>
public class ControllerActionListVO
{
    public UnitAction? action;
    public SkillBaseCA? skillCA;
    public int skillLevel;
    public Unit? target;
    public long targetX_SN;
    public long targetY_SN;
    public long targetZ_SN;

    /// <summary>The first frame of the battle in which it may start.</summary>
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
