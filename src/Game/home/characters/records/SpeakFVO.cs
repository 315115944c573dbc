namespace tarn.home;

/// <summary>What somebody says to nobody in particular.</summary>
public class SpeakFVO
{
    public FactoryOrder id = new();
}
