namespace Engine;

/// <summary>Animates a value from its current one to another.</summary>
internal sealed class ValueTween<T> : Tween
{
    private readonly Blend<T> _blend;
    private readonly Func<T> _get;
    private readonly Action<T> _set;
    private readonly T _given;
    private T _from = default!;
    private T _to = default!;
    private bool _isRelative;
    private bool _isReversed;

    public ValueTween(object? target, float seconds, Blend<T> blend, Func<T> get, Action<T> set, T to) : base(target, seconds)
    {
        _blend = blend;
        _get = get;
        _set = set;
        _given = to;
        Enlist();
    }

    public override Tween SetRelative()
    {
        _isRelative = true;
        return this;
    }

    public override Tween From()
    {
        _isReversed = true;
        BeginNow();
        return this;
    }

    protected override void Begin()
    {
        _from = _get();
        _to = _isRelative ? _blend.Add(_from, _given) : _blend.Near is { } near ? near(_from, _given) : _given;
        if (_isReversed)
            (_from, _to) = (_to, _from);
    }

    // At the end, uses the exact end value instead of the interpolated one, which has rounding errors.
    protected override void Apply(float share, bool quiet) => _set(share == 1 ? _to : _blend.At(_from, _to, share));
}
