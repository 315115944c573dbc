namespace tarn.home;

/// <summary>A piece of furniture in a furnished room; −1 and −1 put it into the middle.</summary>
public class HomeTemplateFVO
{
    public FactoryOrder id = new();
    public int x;
    public int y;
    public FactoryOrder creatures = new();
}
