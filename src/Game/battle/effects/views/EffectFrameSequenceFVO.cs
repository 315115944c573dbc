/// <summary>One picture of a sequence.</summary>
public class EffectFrameSequenceFVO
{
    public string resUrl = "";
}
