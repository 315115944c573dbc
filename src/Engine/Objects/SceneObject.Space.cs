using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _toWorld;
    private bool _isMoved = true;

    /// <summary>Incremented whenever the object's position in the world may have changed.</summary>
    public int MoveVersion { get; private set; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value)
                return;
            _localPosition = value;
            Rect?.PositionSet();
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;
            _localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees, applied in the order z, x, y and read back as 0 to 360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => _localRotation.EulerAngles;
        set => LocalRotation = Quaternion.Euler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;
            _localScale = value;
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
        get => Parent is null ? _localRotation : Parent.Rotation * _localRotation;
        set => LocalRotation = Parent is null ? value : Parent.Rotation.Inverse * value;
    }

    public Vector3 EulerAngles
    {
        get => Rotation.EulerAngles;
        set => Rotation = Quaternion.Euler(value);
    }

    /// <summary>The product of the object's scale and those of its parents; exact unless a scaled parent has rotated children.</summary>
    public Vector3 LossyScale => Parent is null ? _localScale : Parent.LossyScale * _localScale;

    public Vector3 Right => Rotation * Vector3.Right;
    public Vector3 Up => Rotation * Vector3.Up;
    public Vector3 Forward => Rotation * Vector3.Forward;

    /// <summary>Transforms local points to the world (row vectors: point × matrix).</summary>
    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            if (_isMoved)
            {
                _isMoved = false;
                _toWorld = LocalMatrix();
                if (Parent is not null)
                    _toWorld *= Parent.ToWorld;
            }
            return ref _toWorld;
        }
    }

    public Vector3 ToWorldPoint(Vector3 local) => System.Numerics.Vector3.Transform(local, ToWorld);

    public Vector3 ToLocalPoint(Vector3 world)
    {
        if (Matrix4x4.Invert(ToWorld, out var inverse))
            return System.Numerics.Vector3.Transform(world, inverse);
        // With a scale of 0 the matrix has no inverse: undo the transformation axis by axis, and leave the flat axis at 0.
        var unturned = Rotation.Inverse * (world - Position);
        var scale = LossyScale;
        return new(Part(unturned.x, scale.x), Part(unturned.y, scale.y), Part(unturned.z, scale.z));

        static float Part(float value, float scale) => scale == 0 ? 0 : value / scale;
    }

    public void LookAt(Vector3 point) => Rotation = Quaternion.LookRotation(point - Position);

    /// <summary>Sets the local position without notifying the rectangle, which has just computed it.</summary>
    internal void PlaceByRect(float x, float y)
    {
        if (_localPosition.x == x && _localPosition.y == y)
            return;
        _localPosition = new(x, y, _localPosition.z);
        MarkMoved();
    }

    internal void MarkMoved()
    {
        MoveVersion++;
        // If this matrix is already out of date, so are those of the children.
        if (_isMoved)
            return;
        _isMoved = true;
        foreach (var child in _children)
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
        if (_localRotation == Quaternion.Identity)
            return new(_localScale.x, 0, 0, 0, 0, _localScale.y, 0, 0, 0, 0, _localScale.z, 0, _localPosition.x, _localPosition.y, _localPosition.z, 1);
        var matrix = Matrix4x4.CreateFromQuaternion(_localRotation);
        matrix.M11 *= _localScale.x;
        matrix.M12 *= _localScale.x;
        matrix.M13 *= _localScale.x;
        matrix.M21 *= _localScale.y;
        matrix.M22 *= _localScale.y;
        matrix.M23 *= _localScale.y;
        matrix.M31 *= _localScale.z;
        matrix.M32 *= _localScale.z;
        matrix.M33 *= _localScale.z;
        matrix.Translation = _localPosition;
        return matrix;
    }
}
