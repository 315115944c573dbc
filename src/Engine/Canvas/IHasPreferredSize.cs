namespace Engine;

/// <summary>Something with a preferred size, which layouts can use.</summary>
public interface IHasPreferredSize
{
    Vector2 PreferredSize { get; }
}
