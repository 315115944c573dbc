/// <summary>A breakthrough of a character.</summary>
public class PlayerBreakThroughFVO
{
    public FactoryOrder breakthroughId = new();
}
