/// <summary>An action that waits for its unit.</summary>
public class ControllerActionListVO
{
    public UnitAction? action;
    public SkillBaseCA? skillCA;
    public int skillLevel;
    public long targetX_SN;
    public long targetY_SN;
    public long targetZ_SN;

    /// <summary>The frame of the battle from which on it may start.</summary>
    public int excuteFrame;

    private Held<Unit> _target;

    /// <summary>Whom it is for, as long as they are there.</summary>
    public Unit? target
    {
        get => _target.Product;
        set => _target = new(value);
    }

    /// <summary>It will never start.</summary>
    public void Destroy()
    {
        action?.Recycle();
        action = null;
        skillCA = null;
        target = null;
    }
}
