/// <summary>The record of a share of another's hits.</summary>
public class BuffTakeDamageCA : BuffSustainCA
{
    public long takeDamagePercent_SN;
}
