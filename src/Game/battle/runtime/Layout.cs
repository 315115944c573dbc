namespace R;

/// <summary>The numbers of the layers that battles use.</summary>
public static class Layout
{
    public static readonly int layerBackground = Layers.Number("Background");
    public static readonly int layerUnit = Layers.Number("Unit");
    public static readonly int layerEffect = Layers.Number("Effect");
    public static readonly int layerForeground = Layers.Number("Foreground");
}
