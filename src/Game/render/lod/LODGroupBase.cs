using LODGroupIJob.JobSystem;

namespace LODGroupIJob;

/// <summary>A cube that holds a thing.</summary>
public readonly record struct Bounds(Vector3 center, float size)
{
    /// <summary>Reads the centre's three numbers and the size.</summary>
    public static Bounds Parse(string text) => (Vector4)TextValue.Parse(text, typeof(Vector4)) is var v ? new(new(v.x, v.y, v.z), v.w) : default;
}

/// <summary>What a look at a thing has found.</summary>
/// <param name="relative">Its height as a share of the screen's.</param>
/// <param name="lodLevel">0 is the finest; -1 shows nothing.</param>
public readonly record struct JobResult(float distance, float relative, int lodLevel);

/// <summary>A thing that is shown in one of several ways. While it is switched on, <see cref="LODGroupManager"/> tells it in which.</summary>
public class LODGroupBase : Component
{
    /// <summary>Seen from the thing's own place.</summary>
    public Bounds Bounds { get; set; } = new(Vector3.Zero, 1);

    /// <summary>Where it was when it was switched on.</summary>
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
