namespace Engine;

/// <summary>Something that can be destroyed while others still reference it: scene objects, components, assets.</summary>
public abstract class Living
{
    /// <summary>Set when it is destroyed. Test it with <c>Alive(x)</c>.</summary>
    internal bool IsGone { get; set; }
}
