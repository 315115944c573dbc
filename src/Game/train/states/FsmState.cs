namespace Plume;

/// <summary>One state of a machine.</summary>
public abstract class FsmState
{
    protected FsmState() { }

    public virtual void OnEnter() { }

    public virtual void OnUpdate() { }

    public virtual void OnLeave() { }

    public virtual void OnDestroy() { }
}
