namespace tarn.home;

/// <summary>A kind of compartment.</summary>
public class PosType
{
    public FactoryOrder type = new();
}
