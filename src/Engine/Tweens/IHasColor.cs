namespace Engine;

/// <summary>Something whose colour and transparency can be tweened.</summary>
public interface IHasColor : IHasAlpha
{
    Color Color { get; set; }

    float IHasAlpha.Alpha { get => Color.a; set => Color = Color.WithAlpha(value); }
}
