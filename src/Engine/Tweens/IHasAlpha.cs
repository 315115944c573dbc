namespace Engine;

/// <summary>Something that can fade.</summary>
public interface IHasAlpha
{
    float Alpha { get; set; }
}
