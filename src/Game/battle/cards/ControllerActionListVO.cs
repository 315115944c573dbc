/// <summary>An action that waits for its unit.</summary>
public class ControllerActionListVO
{
    public UnitAction? action;
    public SkillBaseCA? skillCA;
    public int skillLevel;
    public Unit? target;
    public long targetX_SN;
    public long targetY_SN;
    public long targetZ_SN;

    /// <summary>The frame of the battle from which on it may start.</summary>
    public int excuteFrame;

    /// <summary>It will never start.</summary>
    public void Destroy()
    {
        action?.Recycle();
        action = null;
        skillCA = null;
        target = null;
    }
}
