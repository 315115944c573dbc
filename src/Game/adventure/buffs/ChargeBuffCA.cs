/// <summary>Pushes back.</summary>
public class ChargeBuffCA : AdvBuffCA
{
    public double distance;
}
