/// <summary>A buff that comes with a frame of the film.</summary>
public class BuffSkillVideoFVO
{
    public int frame;
    public FactoryOrder buffId = new();
}
