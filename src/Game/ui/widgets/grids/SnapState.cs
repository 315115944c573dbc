/// <summary>How a pager snaps to a page.</summary>
public enum SnapState
{
    None = 0,

    /// <summary>Still moving because of inertia.</summary>
    Inertia = 1,

    /// <summary>Moving to the page.</summary>
    Reverse = 2,
}
