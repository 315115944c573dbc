namespace Engine;

/// <summary>Something that shows a share of itself, such as a bar.</summary>
public interface IHasFill
{
    /// <summary>From 0 to 1.</summary>
    float FillAmount { get; set; }
}
