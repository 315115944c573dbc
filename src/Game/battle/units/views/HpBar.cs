/// <summary>The small bar over a unit: hit points, shield and energy.</summary>
public class HpBar : Component, ISetSortOrder
{
    public void SetSortOrder(int order) { }

    public float GetPositionZ() => 0;

    public void SetActive(bool isActive) { }
}
