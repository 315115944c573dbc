using System.Numerics;

namespace Engine;

/// <summary>A bone of one figure, wherever its animation has it now. Places are in the figure's units: x forward, y up.</summary>
public sealed class Bone
{
    private readonly Skeleton _skeleton;
    private readonly int _index;

    internal Bone(Skeleton skeleton, int index) => (_skeleton, _index) = (skeleton, index);

    public string Name => _skeleton.Data.Bones[_index].Name;

    /// <summary>The place seen from the parent bone.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            ref readonly var pose = ref _skeleton.PoseOf(_index);
            return new(pose.X, pose.Y);
        }
    }

    /// <summary>The place on the whole figure.</summary>
    public Vector2 Position => new(World.M31, World.M32);

    /// <summary>Degrees from forward towards up, on the whole figure.</summary>
    public float Turn => MathF.Atan2(World.M12, World.M11) * 180 / MathF.PI;

    internal Matrix3x2 World => _skeleton.WorldOf(_index);
}
