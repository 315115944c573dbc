/// <summary>The record of new cards to choose from.</summary>
public class BuffFoundCardCA : BuffBaseCA
{
    public List<UnitCardFVO> skillList = [];
}
