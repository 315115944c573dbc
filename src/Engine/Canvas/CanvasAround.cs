namespace Engine;

/// <summary>What a canvas element inherits from its parents.</summary>
/// <param name="Alpha">The product of the opacities of the surrounding groups.</param>
/// <param name="Mask">The mask that clips it, or none.</param>
/// <param name="Catches">Whether the pointer can hit it.</param>
internal readonly record struct CanvasAround(float Alpha, DrawMask? Mask, bool Catches)
{
    /// <summary>What the children of an object inherit.</summary>
    public static CanvasAround Of(SceneObject? thing)
    {
        if (thing is null)
            return new(1, null, true);
        var around = Of(thing.Parent);
        if (thing.Get<CanvasGroup>() is { Enabled: true } group)
            around = around.In(group);
        return thing.Get<Mask>() is { Enabled: true } mask ? around with { Mask = mask.Within(around.Mask) } : around;
    }

    public CanvasAround In(CanvasGroup group) => group.IsApart
        ? this with { Alpha = group.Alpha, Catches = group.CatchesPointer }
        : this with { Alpha = Alpha * group.Alpha, Catches = Catches && group.CatchesPointer };
}
