/// <summary>One list of waves to draw from.</summary>
public class RandWaveFVO
{
    public FactoryOrder waveListId = new();
}
