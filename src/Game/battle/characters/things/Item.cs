/// <summary>Something that can be carried. Its record is what counts.</summary>
public class Item(ItemCA ca) : Product(ca)
{
    public new ItemCA ca = ca;
}
