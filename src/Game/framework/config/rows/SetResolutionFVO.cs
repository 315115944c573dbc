/// <summary>One resolution option.</summary>
public class SetResolutionFVO
{
    public string optionName = "";
    public int height;
}
