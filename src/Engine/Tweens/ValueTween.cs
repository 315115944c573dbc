namespace Engine;

/// <summary>Takes one value from where it is to another.</summary>
internal sealed class ValueTween<T> : Tween
{
    private readonly Blend<T> blend;
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly T given;
    private T from = default!;
    private T to = default!;
    private bool isRelative;
    private bool isReversed;

    public ValueTween(object? target, float seconds, Blend<T> blend, Func<T> get, Action<T> set, T to) : base(target, seconds)
    {
        this.blend = blend;
        this.get = get;
        this.set = set;
        given = to;
        Enlist();
    }

    public override Tween SetRelative()
    {
        isRelative = true;
        return this;
    }

    public override Tween From()
    {
        isReversed = true;
        BeginNow();
        return this;
    }

    protected override void Begin()
    {
        from = get();
        to = isRelative ? blend.Add(from, given) : blend.Near is { } near ? near(from, given) : given;
        if (isReversed)
            (from, to) = (to, from);
    }

    // The end itself, not what rounding makes of it.
    protected override void Apply(float share, bool quiet) => set(share == 1 ? to : blend.At(from, to, share));
}
