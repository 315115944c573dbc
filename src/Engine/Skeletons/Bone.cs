using System.Numerics;

namespace Engine;

/// <summary>A bone of one figure, wherever its animation has it now. Places are in the figure's units: x forward, y up.</summary>
public sealed class Bone
{
    private readonly Skeleton skeleton;
    private readonly int index;

    internal Bone(Skeleton skeleton, int index) => (this.skeleton, this.index) = (skeleton, index);

    public string Name => skeleton.Data.Bones[index].Name;

    /// <summary>The place seen from the parent bone.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            ref readonly var pose = ref skeleton.PoseOf(index);
            return new(pose.X, pose.Y);
        }
    }

    /// <summary>The place on the whole figure.</summary>
    public Vector2 Position => new(World.M31, World.M32);

    /// <summary>Degrees from forward towards up, on the whole figure.</summary>
    public float Turn => MathF.Atan2(World.M12, World.M11) * 180 / MathF.PI;

    internal Matrix3x2 World => skeleton.WorldOf(index);
}
