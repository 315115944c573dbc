/// <summary>The record of what a side can do with cards.</summary>
public class BuffAdjustTeamAttributeCA : BuffSustainCA
{
    public List<TeamBuffAdjustAttributeFVO> adjustTeamAttribute = [];
}
