/// <summary>An object in the world that is sorted by depth.</summary>
public interface ISetSortOrder
{
    /// <summary>Higher ones are drawn later.</summary>
    void SetSortOrder(int order);

    /// <summary>Larger is farther away.</summary>
    float GetPositionZ();
}
