/// <summary>An effect that somebody shows, and whether it is over. Effects go back to their factory by themselves, and may then be somebody else's.</summary>
internal readonly struct ShownEffect(EffectBase? effect)
{
    private readonly Held<EffectBase> _held = new(effect);
    private readonly bool _wasMade = effect is not null;

    /// <summary>The effect while it belongs to whoever shows it, or none.</summary>
    public EffectBase? Effect => _held.Product;

    public bool HasEnded => _wasMade && _held.Product is not { isEnd: false };

    public void Recycle() => _held.Recycle();
}
