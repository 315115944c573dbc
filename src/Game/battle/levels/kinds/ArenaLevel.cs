/// <summary>A battle between two players: what they do travels to the other side first.</summary>
public class ArenaLevel(ArenaLevelCA ca) : Level(ca)
{
    public new ArenaLevelCA ca = ca;
}
