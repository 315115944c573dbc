using System.Numerics;

namespace Engine;

/// <summary>Triangles that lie over what the cameras show, or are drawn with one of them.</summary>
/// <param name="ToPicture">Takes the triangles' points to the picture: -1 to 1 across and up.</param>
/// <param name="Camera">The camera after which it is drawn, into the same target; none means after all of them, on the screen.</param>
public readonly record struct CanvasLayer(DrawList List, Matrix4x4 ToPicture, Camera? Camera = null)
{
    /// <summary>Made anew for each frame from the canvases of the scenes.</summary>
    internal bool IsOfCanvas { get; init; }

    /// <summary>What is drawn each frame, in this order.</summary>
    public static List<CanvasLayer> All { get; } = [];

    /// <summary>Takes pixels of the design resolution, from the lower left, to the picture.</summary>
    public static Matrix4x4 FromPixels(float width, float height) =>
        Matrix4x4.CreateScale(2 / width, 2 / height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0.5f);
}
