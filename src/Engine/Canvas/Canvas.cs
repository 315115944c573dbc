using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the graphics below its object in the order of the tree. A nested canvas is a part of the outer one, with a sorting order
/// of its own when it overrides the sorting.
/// </summary>
public sealed class Canvas : Component, ISorted
{
    private NearestAbove<SortingGroup> _group;

    internal static List<Canvas> All { get; } = [];

    /// <summary>Unless it is in the world, the canvas sets its object's position and size to match the screen or the camera.</summary>
    public CanvasPlace Place { get; set; }

    /// <summary>The camera that shows it; without one, it is drawn on the screen.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Its distance from the camera.</summary>
    public float PlaneDistance { get; set; } = 100;

    /// <summary>Higher orders are drawn on top. A canvas in the world is sorted with the renderers there.</summary>
    public int SortingOrder { get; set; }

    /// <summary>Gives a canvas inside another one its own <see cref="SortingOrder"/>.</summary>
    public bool OverridesSorting { get; set; }

    /// <summary>Pixels of the window for one unit of the canvas.</summary>
    public float ScaleFactor { get; private set; } = 1;

    /// <summary>The outermost canvas around this one, or itself.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var place = Owner.Parent; place is not null; place = place.Parent)
                if (place.Get<Canvas>() is { } outer)
                    root = outer;
            return root;
        }
    }

    /// <summary>The camera through which it is seen; none when it is on the screen.</summary>
    public Camera? SeenBy => Place == CanvasPlace.Screen ? null : Alive(Camera) ? Camera : Place == CanvasPlace.World ? Camera.Main : null;

    SortingGroup? ISorted.Group => _group.Of(Owner);
    int ISorted.Depth => (_group.Of(Owner)?.Depth ?? -1) + 1;
    long ISorted.Order => Order;

    /// <summary>The transformation between canvas points and the screen.</summary>
    internal CanvasView View => SeenBy is { } camera
        ? new(camera.ToPicture, camera.PixelView)
        : new(CanvasLayer.FromPixels(Screen.Width, Screen.Height), new(0, 0, Screen.Width, Screen.Height));

    protected internal override void OnCreated()
    {
        if (Owner.Rect is null)
            Owner.Add<RectLayout>();
    }

    protected internal override void OnEnabled()
    {
        All.Add(this);
        NearestAbove<Canvas>.Switched(1);
        // Below another object it may still become part of an outer canvas in this frame, where its position on the screen would be wrong.
        if (Owner.Parent is null)
            Fit();
    }

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        NearestAbove<Canvas>.Switched(-1);
    }

    /// <summary>Adjusts to the size of the view. The design's 1920 × 1080 always fit in.</summary>
    public void Fit()
    {
        if (Place == CanvasPlace.World || Root != this || Owner.Rect is not { } rect)
            return;
        var camera = SeenBy;
        var view = camera?.PixelView ?? new(0, 0, Screen.Width, Screen.Height);
        ScaleFactor = MathF.Max(0.01f, MathF.Min(view.width / Screen.DesignWidth, view.height / Screen.DesignHeight));
        rect.SizeDelta = view.Size / ScaleFactor;
        if (camera is null)
        {
            SetPose(new(view.width / 2, view.height / 2, 0), Quaternion.Identity, ScaleFactor);
            return;
        }
        var height = camera.HalfHeight(PlaneDistance) * 2;
        SetPose(camera.Owner.Position + camera.Owner.Forward * PlaneDistance, camera.Owner.Rotation, height / view.height * ScaleFactor);
    }

    /// <summary>Converts a screen position to a rectangle's local space; none when the rectangle is seen edge-on.</summary>
    public Vector2? ToLocal(RectLayout rect, Vector2 screen) => Root.View.ToLocal(rect.Owner, screen);

    /// <summary>Converts a point of the canvas to pixels on the screen.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var point = Root.SeenBy?.WorldToScreen(world) ?? world;
        return new(point.x, point.y);
    }

    /// <summary>Converts the centre of a rectangle on the canvas to pixels on the screen.</summary>
    public Vector2 ToScreen(RectLayout rect) => ToScreen(rect.Owner.ToWorldPoint(new(rect.Local.x + rect.Local.width / 2, rect.Local.y + rect.Local.height / 2, 0)));

    private void SetPose(Vector3 position, Quaternion rotation, float scale)
    {
        if (Owner.Position != position)
            Owner.Position = position;
        if (Owner.Rotation != rotation)
            Owner.Rotation = rotation;
        if (Owner.LocalScale != new Vector3(scale, scale, scale))
            Owner.LocalScale = new(scale, scale, scale);
    }
}
