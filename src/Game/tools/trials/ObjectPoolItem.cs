/// <summary>The size of an object pool for a template, and whether it may grow.</summary>
public class ObjectPoolItem(string tag, Template? template, int amount, bool canGrow = true)
{
    private const int Fewest = 2;

    public string tag = tag;
    public Template? objectToPool = template;
    public int amountToPool = Math.Max(amount, Fewest);
    public bool shouldExpand = canGrow;
}
