namespace Engine;

public enum ContactKind
{
    Begin,

    /// <summary>In every further step in which they touch.</summary>
    Stay,
    End,
}
