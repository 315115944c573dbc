/// <summary>A tag. Its record is what counts.</summary>
public class Tag(TagCA ca) : Product(ca)
{
    public new TagCA ca = ca;
}
