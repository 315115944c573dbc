/// <summary>What somebody does for a living.</summary>
public class TagJob(TagJobCA ca) : Tag(ca)
{
    public new TagJobCA ca = ca;
}
