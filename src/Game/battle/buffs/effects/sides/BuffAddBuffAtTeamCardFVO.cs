/// <summary>A buff for cards.</summary>
public class BuffAddBuffAtTeamCardFVO
{
    public FactoryOrder buff = new();
}
