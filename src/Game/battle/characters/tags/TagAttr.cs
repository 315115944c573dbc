/// <summary>A tag of an attribute.</summary>
public class TagAttr(TagAttrCA ca) : Product(ca)
{
    public new TagAttrCA ca = ca;
}
