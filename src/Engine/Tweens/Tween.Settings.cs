namespace Engine;

public abstract partial class Tween
{
    private Action? _started, _looped, _completed, _killed;
    private Action<float>? _stepped;
    private Func<float, float>? _ownEase;
    private Ease _ease;
    private int _loops = 1;
    private bool _returns;

    internal float Delay { get; private set; }

    internal bool RunsInSteps { get; private set; }

    internal bool IgnoresScale { get; private set; }

    internal object? Id { get; private set; }

    public Tween SetEase(Ease ease)
    {
        (_ease, _ownEase) = (ease, null);
        return this;
    }

    /// <summary>Uses a function from the share of the time to the share of the way.</summary>
    public Tween SetEase(Func<float, float> own)
    {
        _ownEase = own;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        Delay = Math.Max(0, seconds);
        return this;
    }

    /// <summary>−1 never ends; a returning one goes back every second round.</summary>
    public Tween SetLoops(int loops, bool returns = false)
    {
        _loops = loops < 0 ? -1 : Math.Max(1, loops);
        _returns = returns;
        return this;
    }

    /// <summary>Takes the end as a distance from where the target is at the start. Jumps, shakes and texts know no distance.</summary>
    public virtual Tween SetRelative() => this;

    /// <summary>Goes from the given value to where the target is now, and puts it at the given one at once.</summary>
    public virtual Tween From() => this;

    /// <summary>Runs with the fixed steps instead of the frames.</summary>
    public Tween InSteps()
    {
        RunsInSteps = true;
        return this;
    }

    /// <summary>Runs on when the game's time stands still.</summary>
    public Tween InRealTime()
    {
        IgnoresScale = true;
        return this;
    }

    /// <summary>Sets the target under which <see cref="Tweens.Kill"/> finds it.</summary>
    public Tween SetTarget(object? target)
    {
        Target = target;
        return this;
    }

    /// <summary>A second name under which <see cref="Tweens.Kill"/> finds it.</summary>
    public Tween SetId(object? id)
    {
        Id = id;
        return this;
    }

    /// <summary>Called when the delay is over and the first change is about to come.</summary>
    public Tween OnStart(Action? action)
    {
        _started += action;
        return this;
    }

    /// <summary>Called with the share of the way after every change.</summary>
    public Tween OnStep(Action<float>? action)
    {
        _stepped += action;
        return this;
    }

    /// <summary>Called at the end of every round.</summary>
    public Tween OnLoop(Action? action)
    {
        _looped += action;
        return this;
    }

    public Tween OnComplete(Action? action)
    {
        _completed += action;
        return this;
    }

    /// <summary>Replaces all completion callbacks.</summary>
    public Tween SetComplete(Action? action)
    {
        _completed = action;
        return this;
    }

    /// <summary>Called when the tween has ended in any way, except by the destruction of its target.</summary>
    public Tween OnKill(Action? action)
    {
        _killed += action;
        return this;
    }
}
