namespace Engine;

/// <summary>Something whose colour and transparency can be tweened.</summary>
public interface IHasColor
{
    Color Color { get; set; }
}
