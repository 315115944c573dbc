namespace Engine;

public abstract partial class Tween
{
    private Action? _started, _completed, _killed;
    private Ease _ease;

    internal float Delay { get; private set; }

    internal bool RunsInSteps { get; private set; }

    internal bool IgnoresScale { get; private set; }

    public Tween SetEase(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        Delay = Math.Max(0, seconds);
        return this;
    }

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

    /// <summary>Called once after the delay, before the first change.</summary>
    public Tween OnStart(Action? action)
    {
        _started += action;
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
