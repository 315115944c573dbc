/// <summary>The name of a value that an action notes down.</summary>
public class BuffCalculateCustormValueFVO
{
    public string customTag = "";
}
