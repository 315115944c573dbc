namespace Engine;

/// <summary>What the parents of something on a canvas decide for it.</summary>
/// <param name="Alpha">The opacity that the groups around it leave.</param>
/// <param name="Mask">What cuts it, or none.</param>
/// <param name="Catches">Whether the pointer can meet it.</param>
internal readonly record struct CanvasAround(float Alpha, DrawMask? Mask, bool Catches)
{
    /// <summary>What an object and its parents decide for the things below it.</summary>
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
