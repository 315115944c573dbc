/// <summary>A battle, and the score in it, that opens another one.</summary>
public class SpecifiedLevelFVO
{
    public FactoryOrder specifiedLevelId = new();
    public int specifiedLevelScore;
}
