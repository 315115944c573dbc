using System.Numerics;

namespace Engine;

/// <summary>
/// Shows the graphics below its object in the order of the tree. A canvas below another one is a part of it, with an order
/// of its own when it overrides the sorting.
/// </summary>
public sealed class Canvas : Component, ISorted
{
    private NearestAbove<SortingGroup> group;

    internal static List<Canvas> All { get; } = [];

    /// <summary>A canvas on the screen or in front of a camera sets its object's place and size to match.</summary>
    public CanvasPlace Place { get; set; }

    /// <summary>The camera that shows it; without one it lies on the screen.</summary>
    public Camera? Camera { get; set; }

    /// <summary>How far ahead of the camera it hangs.</summary>
    public float PlaneDistance { get; set; } = 100;

    /// <summary>Higher ones lie in front. One that stands in the world is sorted with the pictures there.</summary>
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

    /// <summary>The camera through which it is seen; none when it lies on the screen.</summary>
    public Camera? SeenBy => Place == CanvasPlace.Screen ? null : Alive(Camera) ? Camera : Place == CanvasPlace.World ? Camera.Main : null;

    SortingGroup? ISorted.Group => group.Of(Owner);
    int ISorted.Depth => (group.Of(Owner)?.Depth ?? -1) + 1;
    long ISorted.Order => Order;

    /// <summary>The way between its points and the screen.</summary>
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
        Fit();
    }

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        NearestAbove<Canvas>.Switched(-1);
    }

    /// <summary>Takes the size of the picture, in which the design's 1920 × 1080 always have room.</summary>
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

    /// <summary>Where a place on the screen lies in a rectangle's own space, or none when the rectangle is seen from its edge.</summary>
    public Vector2? ToLocal(RectLayout rect, Vector2 screen) => Root.View.ToLocal(rect.Owner, screen);

    /// <summary>Where a point of the canvas lies on the screen, in pixels.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var point = Root.SeenBy?.WorldToScreen(world) ?? world;
        return new(point.x, point.y);
    }

    /// <summary>Where the middle of something on the canvas lies there.</summary>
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
