using System.Numerics;

namespace Plume;

/// <summary>Draws a figure into a picture of its own and shows that in its place, so that it fades as a whole and not part by part.</summary>
internal sealed class FigurePicture
{
    private readonly SkeletonRenderer figure;
    private readonly DrawList list = new();
    private readonly Camera? camera;
    private Texture? texture;

    /// <param name="camera">Sees the figure; none means that of its canvas, or else that of the panels.</param>
    public FigurePicture(SkeletonRenderer figure, Camera? camera)
    {
        (this.figure, this.camera) = (figure, camera);
        figure.IsHidden = true;
        // Not the figure's name first: that would promise another widget.
        Shown = new SceneObject("RenderTexture " + figure.Name, figure.Owner.Parent).Add<SpriteRenderer>();
        Shown.SortingOrder = figure.SortingOrder;
        Shown.Owner.SiblingIndex = figure.Owner.SiblingIndex + 1;
    }

    public SpriteRenderer Shown { get; }

    /// <summary>Shows the figure as it stands now.</summary>
    /// <param name="largest">The longer side of the picture has no more pixels.</param>
    public void Draw(int largest, Color color)
    {
        var (min, size) = (figure.LocalBounds.Min, figure.LocalBounds.Size);
        var pixels = PixelsOf(min, size, largest);
        Fit(pixels);
        Shown.Sprite = null;
        if (texture is null)
            return;
        list.Clear();
        figure.Skeleton!.Draw(list, Matrix4x4.CreateScale(figure.Scale, figure.Scale, 1), Engine.Color.White);
        // The figure takes the picture's lower left part.
        var (x, y) = (2f * pixels.X / texture.Width / size.x, 2f * pixels.Y / texture.Height / size.y);
        Graphics.Draw(list, Matrix4x4.CreateScale(x, y, 0) * Matrix4x4.CreateTranslation(-1 - min.x * x, -1 - min.y * y, 0), texture);
        Shown.Sprite = new(texture, new(0, 0, pixels.X, pixels.Y)) { Pivot = new(-min.x / size.x, -min.y / size.y) };
        Shown.Size = new(size.x, size.y);
        Shown.Color = color;
        var (from, to) = (figure.Owner, Shown.Owner);
        (to.LocalPosition, to.LocalRotation, to.LocalScale) = (from.LocalPosition, from.LocalRotation, from.LocalScale);
    }

    public void Clear()
    {
        if (Alive(Shown))
            Shown.Sprite = null;
        Graphics.Release(texture);
        texture = null;
    }

    public void Destroy()
    {
        Clear();
        if (Alive(Shown))
            Shown.Owner.Destroy();
    }

    /// <summary>As many pixels as the figure covers on the screen.</summary>
    private (int X, int Y) PixelsOf(Engine.Vector3 min, Engine.Vector3 size, int largest)
    {
        var (start, right, up) = (ToScreen(min), ToScreen(min + new Engine.Vector3(size.x, 0, 0)), ToScreen(min + new Engine.Vector3(0, size.y, 0)));
        return (Side(Engine.Vector2.Distance(start, right)), Side(Engine.Vector2.Distance(start, up)));

        int Side(float pixels) => (int)MathF.Ceiling(MathF.Min(pixels, largest));
    }

    private Engine.Vector2 ToScreen(Engine.Vector3 point)
    {
        point = figure.Owner.ToWorldPoint(point);
        if (camera is null && figure.Owner.GetAbove<Canvas>() is { } canvas)
            return canvas.ToScreen(point);
        var seen = (camera ?? Partner.ManagerOrNone<UIManager>()?.UICamera)?.WorldToScreen(point) ?? point;
        return new(seen.x, seen.y);
    }

    // Sides of powers of two seldom change, however the figure moves.
    private void Fit((int X, int Y) pixels)
    {
        var (width, height) = ((int)BitOperations.RoundUpToPowerOf2((uint)pixels.X), (int)BitOperations.RoundUpToPowerOf2((uint)pixels.Y));
        if (width == (texture?.Width ?? 0) && height == (texture?.Height ?? 0))
            return;
        Graphics.Release(texture);
        texture = width > 0 && height > 0 ? Graphics.GetTemporary(width, height) : null;
    }
}
