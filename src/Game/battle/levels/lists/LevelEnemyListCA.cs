/// <summary>Foes to draw one from.</summary>
public class LevelEnemyListCA : CABase
{
    public List<LevelEnemyListFVO> enemyList = [];
}
