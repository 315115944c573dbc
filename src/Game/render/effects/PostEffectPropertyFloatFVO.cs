/// <summary>A number that a change of the whole picture takes.</summary>
public class PostEffectPropertyFloatFVO
{
    public string key = "";
    public double value;
}
