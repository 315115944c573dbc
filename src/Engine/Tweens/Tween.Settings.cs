namespace Engine;

public abstract partial class Tween
{
    private Action? _started, _looped, _completed, _killed;
    private Action<float>? _stepped;
    private Func<float, float>? _easeFunction;
    private Ease _ease;
    private int _loops = 1;
    private bool _returns;

    internal float Delay { get; private set; }

    internal bool RunsInSteps { get; private set; }

    internal bool IgnoresScale { get; private set; }

    internal object? Id { get; private set; }

    public Tween SetEase(Ease ease)
    {
        (_ease, _easeFunction) = (ease, null);
        return this;
    }

    /// <summary>Sets an easing function, which maps the linear to the eased progress.</summary>
    public Tween SetEase(Func<float, float> function)
    {
        _easeFunction = function;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        Delay = Math.Max(0, seconds);
        return this;
    }

    /// <summary>−1 loops endlessly; with <paramref name="returns"/>, every second loop runs backwards.</summary>
    public Tween SetLoops(int loops, bool returns = false)
    {
        _loops = loops < 0 ? -1 : Math.Max(1, loops);
        _returns = returns;
        return this;
    }

    /// <summary>Interprets the end value as an offset from the start value. Not supported for jumps, shakes and texts.</summary>
    public virtual Tween SetRelative() => this;

    /// <summary>Sets the target to the given value immediately, and animates from there back to its current one.</summary>
    public virtual Tween From() => this;

    /// <summary>Updates it in the fixed steps instead of the frames.</summary>
    public Tween InSteps()
    {
        RunsInSteps = true;
        return this;
    }

    /// <summary>Ignores <see cref="Clock.Scale"/>, so that it runs while the game is paused.</summary>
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

    /// <summary>An additional key under which <see cref="Tweens.Kill"/> finds it.</summary>
    public Tween SetId(object? id)
    {
        Id = id;
        return this;
    }

    /// <summary>Called once after the delay, before the first change.</summary>
    public Tween OnStart(Action? action)
    {
        _started += action;
        return this;
    }

    /// <summary>Called with the eased progress after every change.</summary>
    public Tween OnStep(Action<float>? action)
    {
        _stepped += action;
        return this;
    }

    /// <summary>Called at the end of every loop.</summary>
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

    /// <summary>Called when the tween has ended in any way, except when its target was destroyed.</summary>
    public Tween OnKill(Action? action)
    {
        _killed += action;
        return this;
    }

    /// <summary>Replaces all callbacks of <see cref="OnKill"/>.</summary>
    public Tween SetKill(Action? action)
    {
        _killed = action;
        return this;
    }
}
