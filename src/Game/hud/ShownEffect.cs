/// <summary>An effect that somebody shows, and whether it is over. Effects go back to their factory by themselves, and may then be somebody else's.</summary>
internal readonly struct ShownEffect(EffectBase? effect)
{
    private readonly Held<EffectBase> held = new(effect);
    private readonly bool wasMade = effect is not null;

    /// <summary>The effect while it belongs to whoever shows it, or none.</summary>
    public EffectBase? Effect => held.Product;

    public bool HasEnded => wasMade && held.Product is not { isEnd: false };

    public void Recycle() => held.Recycle();
}
