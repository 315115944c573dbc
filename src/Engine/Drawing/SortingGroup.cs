namespace Engine;

/// <summary>Sorts everything on and below its object as one unit in the drawing order.</summary>
public sealed class SortingGroup : Component, ISorted
{
    private NearestAbove<SortingGroup> _place;

    public int SortingOrder { get; set; }

    SortingGroup? ISorted.Group => Outer;
    long ISorted.Order => Order;

    public int Depth => (Outer?.Depth ?? -1) + 1;

    internal static int Count => NearestAbove<SortingGroup>.Count;

    private SortingGroup? Outer => Owner.Parent is { } parent ? _place.Of(parent) : null;

    protected internal override void OnEnabled() => NearestAbove<SortingGroup>.Switched(1);

    protected internal override void OnDisabled() => NearestAbove<SortingGroup>.Switched(-1);
}
