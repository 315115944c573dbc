namespace Engine;

/// <summary>Work that the engine does in steps: a load, a request. Routines can wait for it.</summary>
public abstract class Operation : IWaitable
{
    private Action? completed;

    public bool IsDone { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public virtual float Progress => IsDone ? 1 : 0;

    /// <summary>Raised once on the main thread; a handler added later is called at once.</summary>
    public event Action Completed
    {
        add
        {
            if (IsDone)
                Guard.Run(value);
            else
                completed += value;
        }
        remove => completed -= value;
    }

    protected void Complete()
    {
        if (IsDone)
            return;
        IsDone = true;
        Guard.Run(completed);
        completed = null;
    }
}
