/// <summary>Something that can be used up.</summary>
public class UseableItem(UseableItemCA ca) : Item(ca)
{
    public new UseableItemCA ca = ca;
}
