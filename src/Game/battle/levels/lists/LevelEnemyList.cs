/// <summary>Foes to draw one from. Battles read its record alone.</summary>
public class LevelEnemyList(LevelEnemyListCA ca) : Product(ca)
{
    public new LevelEnemyListCA ca = ca;
}
