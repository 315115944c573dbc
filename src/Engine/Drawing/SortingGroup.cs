namespace Engine;

/// <summary>Makes everything on and below its object take one place in the drawing order.</summary>
public sealed class SortingGroup : Component, ISorted
{
    private GroupPlace place;

    public int SortingOrder { get; set; }

    SortingGroup? ISorted.Group => Outer;
    long ISorted.Order => Order;

    public int Depth => (Outer?.Depth ?? -1) + 1;

    internal static int Count { get; private set; }

    /// <summary>Grows when a group is switched on or off.</summary>
    internal static int Version { get; private set; }

    private SortingGroup? Outer => Owner.Parent is { } parent ? place.Of(parent) : null;

    protected internal override void OnEnabled()
    {
        Count++;
        Version++;
    }

    protected internal override void OnDisabled()
    {
        Count--;
        Version++;
    }
}
