/// <summary>Foes that appear together and help each other.</summary>
public class EnemyGroupCA : CABase
{
    public List<GroupEnemyFVO> enemys = [];

    /// <summary>Steps of rest after the last one fell.</summary>
    public int refreshTime;

    /// <summary>They appear so far around the group's place.</summary>
    public double range;

    /// <summary>They chase the player so far from their posts.</summary>
    public double atkRange;

    /// <summary>Steps between two looks whether a new wave is due.</summary>
    public int refreshPer;
}
