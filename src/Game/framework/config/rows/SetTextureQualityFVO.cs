/// <summary>One texture option.</summary>
public class SetTextureQualityFVO
{
    public string optionName = "";
    public int num;
}
