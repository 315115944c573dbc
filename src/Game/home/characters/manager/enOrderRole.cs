namespace tarn.home;

/// <summary>Which of several characters a search returns.</summary>
public enum enOrderRole
{
    normal = 0,
    closest = 1,
}
