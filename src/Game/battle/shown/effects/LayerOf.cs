/// <summary>Maps a record's layer name to a sorting list.</summary>
internal static class LayerOf
{
    /// <summary>The sorting list, and the offset in depth for sorting.</summary>
    public static (Enum_Effect.Enum_OrderType Type, float OffsetZ) Name(string sortOrder) => sortOrder switch
    {
        nameof(Enum_Effect.Enum_EffectOrder.Ground) => (Enum_Effect.Enum_OrderType.Ground, 0),
        nameof(Enum_Effect.Enum_EffectOrder.Front) => (Enum_Effect.Enum_OrderType.Battle, -0.5f),
        nameof(Enum_Effect.Enum_EffectOrder.Behind) => (Enum_Effect.Enum_OrderType.Battle, 0.5f),
        nameof(Enum_Effect.Enum_EffectOrder.Top) => (Enum_Effect.Enum_OrderType.Top, 0),
        nameof(Enum_Effect.Enum_EffectOrder.HitEffectLayer) => (Enum_Effect.Enum_OrderType.HitEffectLayer, 0),
        nameof(Enum_Effect.Enum_EffectOrder.EffectShineBehind) => (Enum_Effect.Enum_OrderType.EffectShineBehind, 0),
        nameof(Enum_Effect.Enum_EffectOrder.EffectShineTop) => (Enum_Effect.Enum_OrderType.EffectShineTop, 0),
        nameof(Enum_Effect.Enum_EffectOrder.AboveEffectShine) => (Enum_Effect.Enum_OrderType.AboveEffectShine, 0),
        _ => (Enum_Effect.Enum_OrderType.Battle, 0),
    };
}
