using System.Numerics;

namespace Plume;

/// <summary>Draws a figure into a render texture and shows that instead, so that the figure fades as a whole and not part by part.</summary>
internal sealed class FigurePicture
{
    private readonly SkeletonRenderer _figure;
    private readonly DrawList _list = new();
    private readonly Camera? _camera;
    private Texture? _texture;

    /// <param name="camera">The camera that sees the figure; null for that of its canvas, or else the panels' camera.</param>
    public FigurePicture(SkeletonRenderer figure, Camera? camera)
    {
        (_figure, _camera) = (figure, camera);
        figure.IsHidden = true;
        // A name that began with the figure's would have its prefix, which stands for a widget.
        Shown = new SceneObject("RenderTexture " + figure.Name, figure.Owner.Parent).Add<SpriteRenderer>();
        Shown.SortingOrder = figure.SortingOrder;
        Shown.Owner.SiblingIndex = figure.Owner.SiblingIndex + 1;
    }

    public SpriteRenderer Shown { get; }

    /// <summary>Draws the figure in its present pose.</summary>
    /// <param name="largest">The most pixels that the texture uses in each direction.</param>
    public void Draw(int largest, Color color)
    {
        var (min, size) = (_figure.LocalBounds.Min, _figure.LocalBounds.Size);
        var pixels = PixelsOf(min, size, largest);
        Fit(pixels);
        Shown.Sprite = null;
        if (_texture is null)
            return;
        _list.Clear();
        _figure.Skeleton!.Draw(_list, Matrix4x4.CreateScale(_figure.Scale, _figure.Scale, 1), Engine.Color.White);
        // The figure takes the lower left part of the texture.
        var (x, y) = (2f * pixels.X / _texture.Width / size.x, 2f * pixels.Y / _texture.Height / size.y);
        Graphics.Draw(_list, Matrix4x4.CreateScale(x, y, 0) * Matrix4x4.CreateTranslation(-1 - min.x * x, -1 - min.y * y, 0), _texture);
        Shown.Sprite = new(_texture, new(0, 0, pixels.X, pixels.Y)) { Pivot = new(-min.x / size.x, -min.y / size.y) };
        Shown.Size = new(size.x, size.y);
        Shown.Color = color;
        var (from, to) = (_figure.Owner, Shown.Owner);
        (to.LocalPosition, to.LocalRotation, to.LocalScale) = (from.LocalPosition, from.LocalRotation, from.LocalScale);
    }

    public void Clear()
    {
        if (Alive(Shown))
            Shown.Sprite = null;
        Graphics.Release(_texture);
        _texture = null;
    }

    public void Destroy()
    {
        Clear();
        if (Alive(Shown))
            Shown.Owner.Destroy();
    }

    /// <summary>The size of the figure on the screen in pixels.</summary>
    private (int X, int Y) PixelsOf(Engine.Vector3 min, Engine.Vector3 size, int largest)
    {
        var (start, right, up) = (ToScreen(min), ToScreen(min + new Engine.Vector3(size.x, 0, 0)), ToScreen(min + new Engine.Vector3(0, size.y, 0)));
        return (Side(Engine.Vector2.Distance(start, right)), Side(Engine.Vector2.Distance(start, up)));

        int Side(float pixels) => (int)MathF.Ceiling(MathF.Min(pixels, largest));
    }

    private Engine.Vector2 ToScreen(Engine.Vector3 point)
    {
        point = _figure.Owner.ToWorldPoint(point);
        if (_camera is null && _figure.Owner.GetAbove<Canvas>() is { } canvas)
            return canvas.ToScreen(point);
        var seen = (_camera ?? Partner.ManagerOrNone<UIManager>()?.UICamera)?.WorldToScreen(point) ?? point;
        return new(seen.x, seen.y);
    }

    // Rounded up to powers of two, so that the texture is seldom replaced while the figure moves.
    private void Fit((int X, int Y) pixels)
    {
        var (width, height) = ((int)BitOperations.RoundUpToPowerOf2((uint)pixels.X), (int)BitOperations.RoundUpToPowerOf2((uint)pixels.Y));
        if (width == (_texture?.Width ?? 0) && height == (_texture?.Height ?? 0))
            return;
        Graphics.Release(_texture);
        _texture = width > 0 && height > 0 ? Graphics.GetTemporary(width, height) : null;
    }
}
