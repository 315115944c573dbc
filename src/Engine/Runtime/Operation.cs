namespace Engine;

/// <summary>An asynchronous operation of the engine, such as a load or a request. Routines can wait for it.</summary>
public abstract class Operation : IWaitable
{
    private Action? _completed;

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
                _completed += value;
        }
        remove => _completed -= value;
    }

    protected void Complete()
    {
        if (IsDone)
            return;
        IsDone = true;
        Guard.Run(_completed);
        _completed = null;
    }
}
