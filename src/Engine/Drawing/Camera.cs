using System.Numerics;

namespace Engine;

/// <summary>Renders the part of the world in front of it, to the screen or into a texture. Cameras draw in the order of <see cref="Depth"/>.</summary>
public sealed partial class Camera : Component
{
    public const string MainTag = "MainCamera";

    private static readonly List<Camera> Shown = [];

    private readonly CameraPicture _picture = new();
    private readonly DrawList _alone = new();

    /// <summary>Raised before each camera draws; the last chance to switch or move something for it.</summary>
    public static event Action<Camera>? BeforeDraw;

    /// <summary>Raised after each camera has drawn.</summary>
    public static event Action<Camera>? AfterDraw;

    /// <summary>All enabled cameras, in drawing order.</summary>
    public static IReadOnlyList<Camera> All
    {
        get
        {
            for (var index = 1; index < Shown.Count; index++)
                if (Compare(Shown[index - 1], Shown[index]) > 0)
                {
                    Shown.Sort(Compare);
                    break;
                }
            return Shown;
        }
    }

    /// <summary>The first enabled camera that is tagged <see cref="MainTag"/>, or none.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in All)
                if (camera.Owner.Tag == MainTag)
                    return camera;
            return null;
        }
    }

    /// <summary>The camera that is drawing now, for renderers that face it.</summary>
    public static Camera? Drawing { get; private set; }

    /// <summary>Cameras of a lower depth draw first.</summary>
    public float Depth { get; set; }

    /// <summary>A bit for each visible layer.</summary>
    public int LayerMask { get; set; } = -1;

    public bool IsOrthographic { get; set; }

    /// <summary>Half the height that an orthographic camera shows, in units.</summary>
    public float OrthographicSize { get; set; } = 5;

    /// <summary>The angle from the lower to the upper edge in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>The narrowest aspect ratio at which that height is visible; narrower views keep the width, and show more above and below.</summary>
    public float NarrowestAspect { get; set; }

    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 1000;

    /// <summary>The viewport as a part of the screen or target, 0 to 1, from the lower left.</summary>
    public Rect View { get; set; } = new(0, 0, 1, 1);

    /// <summary>None means the screen.</summary>
    public Texture? Target { get; set; }

    /// <summary>What it renders into before image effects are applied; none means a render target from the pool.</summary>
    public Texture? Draft { get; set; }

    /// <summary>Receives the depth buffer of the solid meshes, for the shaders of what is drawn after them. Has the size of <see cref="Draft"/>.</summary>
    public Texture? DepthMap { get; set; }

    public CameraClear Clear { get; set; } = CameraClear.Sky;

    public Color Background { get; set; } = Color.FromBits(0x0b0f26ff);

    /// <summary>Whether the pointer can hit what it shows, see <see cref="HitBox"/>.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Transforms world points to pixels, as when the camera last drew.</summary>
    internal Matrix4x4 ToPixels { get; private set; }

    protected internal override void OnEnabled() => Shown.Add(this);

    protected internal override void OnDisabled() => Shown.Remove(this);

    /// <summary>Whether an object's layer is visible.</summary>
    internal bool Sees(Component thing) => (LayerMask >> thing.Owner.Layer & 1) != 0;

    /// <summary>Whether it draws a renderer, unless that is outside the view.</summary>
    internal bool Shows(Renderer renderer) => !renderer.IsHidden && Sees(renderer) && renderer.Canvas is null;

    /// <summary>Collects what the camera sees. The returned lists are reused for each frame.</summary>
    internal CameraPicture Gather()
    {
        Drawing = this;
        Guard.Run(BeforeDraw, this);
        ToPixels = new CanvasView(ToPicture, PixelView).ToPixels;
        _picture.Fill(this);
        return _picture;
    }

    /// <summary>Renders into a target immediately, outside the frame; solid meshes are left out.</summary>
    public void DrawNow(Texture target)
    {
        var wasTarget = Target;
        Target = target;
        Graphics.Draw(Gather().Flat, ToPicture, target);
        Drawn();
        Target = wasTarget;
    }

    /// <summary>Renders only one object and its children into a target immediately. Renderers with additive materials are left out.</summary>
    /// <param name="material">Replaces the renderers' own materials.</param>
    public void DrawNow(Texture target, SceneObject thing, Material? material = null)
    {
        _alone.Clear();
        Gather(thing, _alone);
        if (material is not null)
            foreach (ref var command in _alone.Commands)
                (command.Material, command.Values) = (material, null);
        var wasTarget = Target;
        Target = target;
        Graphics.Draw(_alone, ToPicture, target, camera: this);
        Target = wasTarget;
    }

    internal void Drawn()
    {
        Guard.Run(AfterDraw, this);
        Drawing = null;
    }

    internal static void Reset()
    {
        BeforeDraw = null;
        AfterDraw = null;
        Drawing = null;
    }

    private static void Gather(SceneObject thing, DrawList list)
    {
        if (!thing.ActiveSelf)
            return;
        for (var index = 0; index < thing.Components.Count; index++)
        {
            if (thing.Components[index] is not Renderer { IsActiveAndEnabled: true, IsHidden: false, Material: not { IsAdditive: true } } renderer)
                continue;
            if (renderer is MeshRenderer mesh)
                mesh.DrawWhole(list);
            else
                renderer.Draw(list);
        }
        for (var index = 0; index < thing.ChildCount; index++)
            Gather(thing.Children[index], list);
    }

    internal static int Compare(Camera a, Camera b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Order.CompareTo(b.Order);
}
