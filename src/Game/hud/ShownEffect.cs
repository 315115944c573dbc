/// <summary>A reference to an effect that is being shown. Effects recycle themselves, and may then be reused by other callers.</summary>
internal readonly struct ShownEffect(EffectBase? effect)
{
    private readonly Held<EffectBase> _held = new(effect);
    private readonly bool _wasMade = effect is not null;

    /// <summary>The effect, or none once it has been recycled.</summary>
    public EffectBase? Effect => _held.Product;

    public bool HasEnded => _wasMade && _held.Product is not { isEnd: false };

    public void Recycle() => _held.Recycle();
}
