namespace Engine;

/// <summary>Something that can be destroyed while others still hold it: scene objects, components, assets.</summary>
public abstract class Living
{
    /// <summary>Set when the thing is gone for good. Ask with <c>Alive(x)</c>.</summary>
    internal bool IsGone { get; set; }
}
