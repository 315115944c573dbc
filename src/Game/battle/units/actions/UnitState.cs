/// <summary>One part of an action: an animation with what happens, is seen and is heard at its frames.</summary>
public class UnitState : Product
{
    public new UnitStateCA ca = null!;
    public UnitAction? action;

    /// <summary>The view has yet to start the animation.</summary>
    public bool bPlayAni = true;

    public UnitState(UnitStateCA ca) : base(ca) { }

    public Unit? owner { get; set; }

    public virtual int GetActionLevel() => 0;

    public void SetAction(UnitAction? action) => this.action = action;

    public void HandleSnapShot(bool isCrit) { }

    public void ExcuteFrameEvent(int frame) { }

    public void ExcuteSound(int frame) { }

    public void ExcuteEffect(int frame) { }

    public void ExcuteAllFrameEvent(int frame) { }

    public bool IsFinish(int frame) => true;

    public int GetTotalFrame() => 0;

    public long GetSpeedSN(int frame) => 0;

    public long GetOffsetYSN(int frame) => 0;

    public long GetZeroYOffset(int frame) => 0;

    public long GetZeroXOffset(int frame) => 0;

    public void SetOffsetSN(int frame) { }

    public PointSN GetOffsetSN(int frame) => default;

    public void SetIsSkill(bool isSkill) { }
}
