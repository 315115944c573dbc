namespace Engine;

/// <summary>Animates a value from its current one to another.</summary>
internal sealed class ValueTween<T> : Tween
{
    private readonly Blend<T> _blend;
    private readonly Func<T> _get;
    private readonly Action<T> _set;
    private T _from = default!;
    private T _to;

    public ValueTween(object? target, float seconds, Blend<T> blend, Func<T> get, Action<T> set, T to) : base(target, seconds)
    {
        _blend = blend;
        _get = get;
        _set = set;
        _to = to;
        Enlist();
    }

    protected override void Begin()
    {
        _from = _get();
        if (_blend.Near is { } near)
            _to = near(_from, _to);
    }

    // At the end, uses the exact end value instead of the interpolated one, which has rounding errors.
    protected override void Apply(float share) => _set(share == 1 ? _to : _blend.At(_from, _to, share));
}
