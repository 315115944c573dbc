/// <summary>The record of a trade.</summary>
public class TagJobCA : TagCA
{
    public string jobName = "";
}
