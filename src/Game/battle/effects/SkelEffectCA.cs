/// <summary>The record of an effect that is a figure of bones.</summary>
public class SkelEffectCA : EffectCA
{
    public string resUrl = "";
    public string aniName = "";
}
