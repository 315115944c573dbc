/// <summary>Makes effects for the battle's screen from the rules of battle, where each may be missing.</summary>
internal static class ScreenEffects
{
    /// <summary>An effect below something on the screen, not started yet; none for an empty reference.</summary>
    public static EffectBase? ProduceOn(this EffectFactory factory, FactoryOrder order, SceneObject parent)
    {
        if (order.id < 1 || factory.Produce(order.id) is not EffectBase effect)
            return null;
        effect.SetParent(parent);
        return effect;
    }

    /// <summary>The same, at the middle of its parent and started.</summary>
    public static EffectBase? PlayOn(this EffectFactory factory, FactoryOrder order, SceneObject parent)
    {
        var effect = factory.ProduceOn(order, parent);
        effect?.SetLocalPosition(0, 0, 0);
        effect?.Excute();
        return effect;
    }
}
