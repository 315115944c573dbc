/// <summary>A kind of foe in the arena.</summary>
public class AdvUnitCA : CABase
{
    public string name = "";
    public string modelUrl = "";

    /// <summary>The name of an <see cref="enAdvEnemyType"/>.</summary>
    public string unitType = "";

    public int hp;

    /// <summary>An idle foe notices the player so far away.</summary>
    public double viewRange;

    public double escRange;
    public double moveRange;

    /// <summary>Seconds for which it stays angry after a hit.</summary>
    public double hateTime;

    /// <summary>Seconds for which a hit stuns it.</summary>
    public double idleTime;

    public int maxCatch;

    /// <summary>Hits neither stun it nor make it flinch.</summary>
    public bool stoic;

    public string shootPointPath = "";

    /// <summary>Where its health bar floats, for a size of 1.</summary>
    public double height;

    public List<enemyStatusFVO> status = [];
    public double sizeMin;
    public double sizeMax;

    /// <summary>Multiplies the damage of all its weapons.</summary>
    public double atkCoe;

    public FactoryOrder deathFx = new();
}
