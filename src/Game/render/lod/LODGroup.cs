namespace LODGroupIJob;

/// <summary>An object whose levels of detail are streamed by distance.</summary>
public class LODGroup : LODGroupBase
{
    private LOD[] _lods = [];

    public int lodCount => _lods.Length;
    public Vector3 localReferencePoint { get => Bounds.center; set => Bounds = Bounds with { center = value }; }

    public override void SetLODs(LOD[]? lods)
    {
        base.SetLODs(lods);
        if (lods is { Length: > 0 })
            _lods = lods;
    }

    public override LOD[] GetLODs() => _lods;

    public override void UpdataState(JobResult result, enCameraType type)
    {
        var (level, distance) = (result.lodLevel, result.distance);
        if (level == m_CurrentLOD && level == m_LoadingLOD || level >= _lods.Length)
            return;
        if (level == -1)
        {
            Leave(m_LoadingLOD, distance);
            Leave(m_CurrentLOD, distance);
            (m_LoadingLOD, m_CurrentLOD) = (-1, -1);
            return;
        }
        _lods[level].SetState(true, this, distance, level);
        if (m_LoadingLOD != level && m_LoadingLOD != m_CurrentLOD)
            Leave(m_LoadingLOD, distance);
        m_LoadingLOD = level;
    }

    /// <summary>Replaces the current level by another one.</summary>
    public void OnDisableCurrentLOD(int nextLevel)
    {
        if (m_CurrentLOD != nextLevel)
            Leave(m_CurrentLOD, 0);
        m_CurrentLOD = nextLevel;
    }

    /// <summary>Computes the bounding cube of everything that is shown.</summary>
    public override void RecalculateBounds()
    {
        base.RecalculateBounds();
        var parts = _lods.SelectMany(lod => lod.Renderers).Where(Alive).Select(renderer => renderer!.Bounds).ToArray();
        if (parts.Length == 0)
        {
            Bounds = new(Vector3.Zero, 1);
            return;
        }
        var (low, high) = (parts[0].Min, parts[0].Max);
        foreach (var part in parts)
            (low, high) = (Vector3.Min(low, part.Min), Vector3.Max(high, part.Max));
        var reach = high - low;
        Bounds = new((low + high) / 2 - Owner.Position, Math.Max(reach.x, Math.Max(reach.y, reach.z)));
    }

    private void Leave(int level, float distance)
    {
        // A new list may have fewer levels.
        if (level >= 0 && level < _lods.Length)
            _lods[level].SetState(false, this, distance, -1);
    }
}
