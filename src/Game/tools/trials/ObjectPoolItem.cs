/// <summary>The size of an object pool for a template, and whether it may grow.</summary>
public class ObjectPoolItem(string t, Template? obj, int amt, bool exp = true)
{
    private const int Fewest = 2;

    public string tag = t;
    public Template? objectToPool = obj;
    public int amountToPool = Math.Max(amt, Fewest);
    public bool shouldExpand = exp;
}
