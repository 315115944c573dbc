/// <summary>A stretch of a line that looks the same.</summary>
public class HomeLineFVO
{
    public double lineMin;
    public double lineMax;

    /// <summary>How it looks.</summary>
    public FactoryOrder id = new();
}
