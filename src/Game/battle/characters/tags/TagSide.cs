/// <summary>Where somebody belongs.</summary>
public class TagSide(TagSideCA ca) : Tag(ca)
{
    public new TagSideCA ca = ca;
}
