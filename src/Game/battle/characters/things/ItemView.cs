/// <summary>How a thing looks.</summary>
public class ItemView(ItemViewCA ca) : Product(ca)
{
    public new ItemViewCA ca = ca;
}
