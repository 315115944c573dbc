namespace Engine;

/// <summary>An entry in the drawing order of canvases: a canvas, or a renderer on one that has a sorting order of its own.</summary>
/// <param name="Camera">The camera that shows it; without one, it is drawn on the screen, on top of all cameras.</param>
/// <param name="First">The index of its first item in the list of all collected items.</param>
internal readonly record struct CanvasSheet(Component Start, Canvas Root, Camera? Camera, CanvasView View, int SortingOrder, int First, int Count)
{
    public static int Compare(CanvasSheet a, CanvasSheet b)
    {
        var byCamera = a.CameraDepth.CompareTo(b.CameraDepth);
        if (byCamera != 0)
            return byCamera;
        var byOrder = a.SortingOrder.CompareTo(b.SortingOrder);
        return byOrder != 0 ? byOrder : a.Start.Order.CompareTo(b.Start.Order);
    }

    private float CameraDepth => Camera?.Depth ?? float.PositiveInfinity;
}
