namespace Plume;

/// <summary>The base of state machines.</summary>
public abstract class FsmBase
{
    /// <summary>The key of the current state; -1 before the first one.</summary>
    public sbyte CurrStateType = -1;

    public abstract void Dispose();
}

/// <summary>One state of a machine.</summary>
public abstract class FsmState
{
    protected FsmState() { }

    public virtual void OnEnter() { }

    public virtual void OnUpdate() { }

    public virtual void OnLeave() { }

    public virtual void OnDestroy() { }
}
