using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 toWorld;
    private bool isMoved = true;

    /// <summary>Grows whenever the object's place in the world may have changed.</summary>
    public int MoveVersion { get; private set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            Rect?.PositionSet();
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees, applied in the order z, x, y and read back as 0 to 360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => localRotation.EulerAngles;
        set => LocalRotation = Quaternion.Euler(value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocalPoint(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent is null ? value : Parent.Rotation.Inverse * value;
    }

    public Vector3 EulerAngles
    {
        get => Rotation.EulerAngles;
        set => Rotation = Quaternion.Euler(value);
    }

    /// <summary>The scales of the object and all its parents multiplied: right as long as nothing between them is turned askew.</summary>
    public Vector3 LossyScale => Parent is null ? localScale : Parent.LossyScale * localScale;

    public Vector3 Right => Rotation * Vector3.Right;
    public Vector3 Up => Rotation * Vector3.Up;
    public Vector3 Forward => Rotation * Vector3.Forward;

    /// <summary>Takes local points to the world (row vectors: point × matrix).</summary>
    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            if (isMoved)
            {
                isMoved = false;
                toWorld = LocalMatrix();
                if (Parent is not null)
                    toWorld *= Parent.ToWorld;
            }
            return ref toWorld;
        }
    }

    public Vector3 ToWorldPoint(Vector3 local) => System.Numerics.Vector3.Transform(local, ToWorld);

    public Vector3 ToLocalPoint(Vector3 world)
    {
        if (Matrix4x4.Invert(ToWorld, out var inverse))
            return System.Numerics.Vector3.Transform(world, inverse);
        // A flat scale has no way back: undo it part by part and leave the flat part at 0.
        var unturned = Rotation.Inverse * (world - Position);
        var scale = LossyScale;
        return new(Part(unturned.x, scale.x), Part(unturned.y, scale.y), Part(unturned.z, scale.z));

        static float Part(float value, float scale) => scale == 0 ? 0 : value / scale;
    }

    public void Translate(Vector3 by) => Position += by;

    public void LookAt(Vector3 point) => Rotation = Quaternion.LookRotation(point - Position);

    /// <summary>Sets the local position without telling the rectangle, which has just worked it out.</summary>
    internal void PlaceByRect(float x, float y)
    {
        if (localPosition.x == x && localPosition.y == y)
            return;
        localPosition = new(x, y, localPosition.z);
        MarkMoved();
    }

    internal void MarkMoved()
    {
        MoveVersion++;
        // Children of a place that is already marked are marked too.
        if (isMoved)
            return;
        isMoved = true;
        foreach (var child in children)
            child.MarkMoved();
    }

    private void SetWorldScale(Vector3 scale)
    {
        var outer = Parent?.LossyScale ?? Vector3.One;
        LocalScale = new(Divide(scale.x, outer.x), Divide(scale.y, outer.y), Divide(scale.z, outer.z));

        static float Divide(float value, float by) => by == 0 ? value : value / by;
    }

    private Matrix4x4 LocalMatrix()
    {
        if (localRotation == Quaternion.Identity)
            return new(localScale.x, 0, 0, 0, 0, localScale.y, 0, 0, 0, 0, localScale.z, 0, localPosition.x, localPosition.y, localPosition.z, 1);
        var matrix = Matrix4x4.CreateFromQuaternion(localRotation);
        matrix.M11 *= localScale.x;
        matrix.M12 *= localScale.x;
        matrix.M13 *= localScale.x;
        matrix.M21 *= localScale.y;
        matrix.M22 *= localScale.y;
        matrix.M23 *= localScale.y;
        matrix.M31 *= localScale.z;
        matrix.M32 *= localScale.z;
        matrix.M33 *= localScale.z;
        matrix.Translation = localPosition;
        return matrix;
    }
}
