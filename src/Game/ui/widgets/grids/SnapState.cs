/// <summary>How a pager comes to rest on a page.</summary>
public enum SnapState
{
    None = 0,

    /// <summary>It still runs on from the throw.</summary>
    Inertia = 1,

    /// <summary>It goes to its page.</summary>
    Reverse = 2,
}
