namespace Engine;

/// <summary>Back to front: by sorting order, then by material queue, then in the order in which the components were made.</summary>
internal static class DrawOrder
{
    public static int Compare(Renderer a, Renderer b)
    {
        if (SortingGroup.Count == 0)
            return a.SortingOrder != b.SortingOrder ? a.SortingOrder.CompareTo(b.SortingOrder) : ComparePeers(a, b);
        return CompareInGroups(a, b);
    }

    /// <summary>The same for a canvas among renderers.</summary>
    public static int Compare(ISorted a, ISorted b) => CompareInGroups(a, b);

    // Renderers in different groups are ordered like the outermost groups that separate them.
    private static int CompareInGroups(ISorted a, ISorted b)
    {
        while (a.Depth > b.Depth)
            a = a.Group!;
        while (b.Depth > a.Depth)
            b = b.Group!;
        while (a.Group != b.Group)
            (a, b) = (a.Group!, b.Group!);
        return a.SortingOrder != b.SortingOrder ? a.SortingOrder.CompareTo(b.SortingOrder) : ComparePeers(a, b);
    }

    private static int ComparePeers(ISorted a, ISorted b)
    {
        var queue = QueueOf(a).CompareTo(QueueOf(b));
        return queue != 0 ? queue : a.Order.CompareTo(b.Order);
    }

    private static int QueueOf(ISorted thing) => (thing as Renderer)?.Material?.Queue ?? 3000;
}
