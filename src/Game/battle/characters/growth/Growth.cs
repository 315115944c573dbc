/// <summary>What levels add. Battles read its record.</summary>
public class Growth(GrowthCA ca) : Product(ca)
{
    public new GrowthCA ca = ca;
}
