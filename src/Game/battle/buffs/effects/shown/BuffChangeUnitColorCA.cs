/// <summary>The record of a colour.</summary>
public class BuffChangeUnitColorCA : BuffSustainCA
{
    public int r;
    public int g;
    public int b;
    public double aNormalize;
}
