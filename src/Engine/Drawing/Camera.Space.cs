using System.Numerics;

namespace Engine;

public sealed partial class Camera
{
    /// <summary>The viewport on the screen or target, in pixels.</summary>
    public Rect PixelView
    {
        get
        {
            var (width, height) = Alive(Target) ? (Target.Width, Target.Height) : (Screen.Width, Screen.Height);
            return new(View.x * width, View.y * height, View.width * width, View.height * height);
        }
    }

    /// <summary>The aspect ratio: width by height.</summary>
    public float Aspect => PixelView is { height: > 0 } view ? view.width / view.height : 1;

    private float Widening => Aspect > 0 && Aspect < NarrowestAspect ? NarrowestAspect / Aspect : 1;

    /// <summary>The view matrix: transforms world points to camera space, x right, y up, z ahead.</summary>
    public Matrix4x4 ToCamera =>
        Matrix4x4.CreateTranslation(-Owner.Position) * Matrix4x4.CreateFromQuaternion(Owner.Rotation.Inverse);

    /// <summary>Transforms camera space to clip space: -1 to 1 across and up, 0 to 1 in depth.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            var far = MathF.Max(Far, Near + 0.01f);
            if (IsOrthographic)
                return Matrix4x4.CreateOrthographicLeftHanded(HalfHeight(1) * 2 * Aspect, HalfHeight(1) * 2, Near, far);
            var angle = Widening > 1 ? 2 * MathF.Atan(HalfHeight(1)) : Math.Clamp(FieldOfView, 0.01f, 179) * MathF.PI / 180;
            return Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(angle, MathF.Max(Aspect, 0.001f), MathF.Max(Near, 0.001f), far);
        }
    }

    public Matrix4x4 ToPicture => ToCamera * Projection;

    /// <summary>Half the height of the visible area at a distance, in units.</summary>
    public float HalfHeight(float distance) => Widening * (IsOrthographic ? OrthographicSize : distance * MathF.Tan(FieldOfView * MathF.PI / 360));

    /// <summary>Converts a world point to pixels from the screen's lower left, and its distance ahead of the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var inCamera = System.Numerics.Vector3.Transform(world, ToCamera);
        var clip = System.Numerics.Vector4.Transform(inCamera, Projection);
        var view = PixelView;
        var w = clip.W == 0 ? 1e-6f : clip.W;
        return new(view.x + (clip.X / w + 1) / 2 * view.width, view.y + (clip.Y / w + 1) / 2 * view.height, inCamera.Z);
    }

    /// <summary>The inverse: x and y in pixels, and z the distance ahead of the camera.</summary>
    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var view = PixelView;
        var x = view.width > 0 ? (screen.x - view.x) / view.width * 2 - 1 : 0;
        var y = view.height > 0 ? (screen.y - view.y) / view.height * 2 - 1 : 0;
        var half = HalfHeight(screen.z);
        return Owner.Position + Owner.Rotation * new Vector3(x * half * Aspect, y * half, screen.z);
    }

    /// <summary>The ray through a screen position.</summary>
    public Ray ScreenToRay(Vector2 screen)
    {
        var near = ScreenToWorld(new(screen.x, screen.y, Near));
        var direction = IsOrthographic ? Owner.Forward : (near - Owner.Position).Normalized;
        return new(near, direction);
    }

    /// <summary>Where the ray through a screen position hits a plane, or none.</summary>
    public Vector3? ScreenToPlane(Vector2 screen, Vector3 onPlane, Vector3 normal) => ScreenToRay(screen).Meets(onPlane, normal);
}
