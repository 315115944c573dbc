/// <summary>A fixed or minimum size for a widget or a group.</summary>
public readonly record struct GuiOption(bool IsWidth, bool IsLeast, float Value)
{
    public static GuiOption Width(float value) => new(true, false, value);

    public static GuiOption Height(float value) => new(false, false, value);

    public static GuiOption MinWidth(float value) => new(true, true, value);

    public static GuiOption MinHeight(float value) => new(false, true, value);

    internal static Vector2 Apply(Vector2 size, ReadOnlySpan<GuiOption> options)
    {
        foreach (var option in options)
        {
            var own = option.IsWidth ? size.x : size.y;
            var value = option.IsLeast ? MathF.Max(own, option.Value) : option.Value;
            size = option.IsWidth ? new(value, size.y) : new(size.x, value);
        }
        return size;
    }
}
