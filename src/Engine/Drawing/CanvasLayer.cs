using System.Numerics;

namespace Engine;

/// <summary>Triangles that are drawn on top of what the cameras show, or together with one of them.</summary>
/// <param name="ToPicture">Transforms the triangles' points to clip space: -1 to 1 across and up.</param>
/// <param name="Camera">The camera after which it is drawn, into the same target; none means after all of them, on the screen.</param>
public readonly record struct CanvasLayer(DrawList List, Matrix4x4 ToPicture, Camera? Camera = null)
{
    /// <summary>Whether it belongs to a canvas, and is rebuilt in each frame.</summary>
    internal bool IsOfCanvas { get; init; }

    /// <summary>The layers of each frame, in drawing order.</summary>
    public static List<CanvasLayer> All { get; } = [];

    /// <summary>Transforms pixels, from the lower left of a view of this size, to clip space.</summary>
    public static Matrix4x4 FromPixels(float width, float height) =>
        Matrix4x4.CreateScale(2 / width, 2 / height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0.5f);
}
