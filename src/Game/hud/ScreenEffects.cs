/// <summary>Creates effects for the battle's screen. Each of them may be missing in the battle's configuration.</summary>
internal static class ScreenEffects
{
    /// <summary>Creates an effect as the child of an object, not started yet; none for an empty reference.</summary>
    public static EffectBase? ProduceOn(this EffectFactory factory, FactoryOrder order, SceneObject parent)
    {
        if (order.id < 1 || factory.Produce(order.id) is not EffectBase effect)
            return null;
        effect.SetParent(parent);
        return effect;
    }

    /// <summary>Creates an effect in the middle of its parent, and starts it.</summary>
    public static EffectBase? PlayOn(this EffectFactory factory, FactoryOrder order, SceneObject parent)
    {
        var effect = factory.ProduceOn(order, parent);
        effect?.SetLocalPosition(0, 0, 0);
        effect?.Excute();
        return effect;
    }
}
