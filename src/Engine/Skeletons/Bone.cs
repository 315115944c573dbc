using System.Numerics;

namespace Engine;

/// <summary>A bone of a skeleton in its current pose. Positions are in the skeleton's units: x forward, y up.</summary>
public sealed class Bone
{
    private readonly Skeleton _skeleton;
    private readonly int _index;

    internal Bone(Skeleton skeleton, int index) => (_skeleton, _index) = (skeleton, index);

    public string Name => _skeleton.Data.Bones[_index].Name;

    /// <summary>The position relative to the parent bone.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            ref readonly var pose = ref _skeleton.PoseOf(_index);
            return new(pose.X, pose.Y);
        }
    }

    /// <summary>The position relative to the skeleton.</summary>
    public Vector2 Position => new(World.M31, World.M32);

    /// <summary>The rotation relative to the skeleton: degrees from forward towards up.</summary>
    public float Turn => MathF.Atan2(World.M12, World.M11) * 180 / MathF.PI;

    internal Matrix3x2 World => _skeleton.WorldOf(_index);
}
