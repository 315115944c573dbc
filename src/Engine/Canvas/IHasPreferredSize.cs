namespace Engine;

/// <summary>Something that knows how large it would like to be.</summary>
public interface IHasPreferredSize
{
    Vector2 PreferredSize { get; }
}
