/// <summary>One replacement of a text.</summary>
public class KeyValueConfigFVO
{
    public string key = "";
    public string value = "";
}
