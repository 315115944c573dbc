namespace Engine;

/// <summary>Calls a callback with its progress, from 0 to 1.</summary>
internal sealed class FreeTween : Tween
{
    private readonly Action? _begin;
    private readonly Action<float>? _apply;

    public FreeTween(object? target, float seconds, Action? begin, Action<float>? apply) : base(target, seconds)
    {
        (_begin, _apply) = (begin, apply);
        Enlist();
    }

    protected override void Begin() => _begin?.Invoke();

    protected override void Apply(float share) => _apply?.Invoke(share);
}
