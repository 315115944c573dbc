using LODGroupIJob.JobSystem;

namespace LODGroupIJob;

/// <summary>A bounding cube.</summary>
public readonly record struct Bounds(Vector3 center, float size)
{
    /// <summary>Parses the centre's coordinates and the size.</summary>
    public static Bounds Parse(string text) => (Vector4)TextValue.Parse(text, typeof(Vector4)) is var v ? new(new(v.x, v.y, v.z), v.w) : default;
}

/// <summary>The level of detail that was chosen for an object.</summary>
/// <param name="relative">The object's height as a share of the screen's.</param>
/// <param name="lodLevel">0 is the finest; -1 shows nothing.</param>
public readonly record struct JobResult(float distance, float relative, int lodLevel);

/// <summary>An object with several levels of detail. While it is enabled, <see cref="LODGroupManager"/> chooses its level.</summary>
public class LODGroupBase : Component
{
    /// <summary>Relative to the object's position.</summary>
    public Bounds Bounds { get; set; } = new(Vector3.Zero, 1);

    /// <summary>The object's position when it was enabled.</summary>
    public Vector3 pos { get; private set; }

    public int m_CurrentLOD { get; protected set; } = -1;
    public int m_LoadingLOD { get; protected set; } = -1;
    public float size => Bounds.size;

    public virtual void UpdataState(JobResult result, enCameraType type) { }

    public virtual void SetLODs(LOD[]? lods) => LODGroupManager.Instance.Dirty = true;

    public virtual LOD[]? GetLODs() => null;

    public virtual void RecalculateBounds() => LODGroupManager.Instance.Dirty = true;

    protected override void OnEnabled()
    {
        pos = Owner.Position;
        LODGroupManager.Instance.SetLODGroup(this);
    }

    protected override void OnDisabled() => LODGroupManager.Instance.RemoveLODGroup(this);
}
