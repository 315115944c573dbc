/// <summary>What falls where an enemy of the arena was, and how widely it scatters.</summary>
public class DropItemFVO
{
    public FactoryOrder expid = new();
    public double range;
    public int cnt;
}
