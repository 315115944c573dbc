namespace Engine;

/// <summary>Passes its progress, from 0 to 1, to a callback.</summary>
internal sealed class FreeTween : Tween
{
    private readonly Action? begin;
    private readonly Action<float>? apply;

    public FreeTween(object? target, float seconds, Action? begin, Action<float>? apply) : base(target, seconds)
    {
        (this.begin, this.apply) = (begin, apply);
        Enlist();
    }

    protected override void Begin() => begin?.Invoke();

    protected override void Apply(float share, bool quiet) => apply?.Invoke(share);
}
