namespace tarn.home;

/// <summary>Who comes first in a search.</summary>
public enum enOrderRole
{
    normal = 0,
    closest = 1,
}
