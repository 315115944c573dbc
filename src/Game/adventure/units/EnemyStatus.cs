/// <summary>What a foe is about: waiting, fighting, or going back to its post.</summary>
public enum EnemyStatus { none, idle, attack, back }

/// <summary>How a foe fights from some number of hit points on, and what it leaves behind when that is over.</summary>
public class EnemyStatusCA : CABase
{
    /// <summary>The hit points at which the phase begins; the highest one comes first.</summary>
    public double hpPersent;

    public double moveSpeed;

    /// <summary>The weapons that it uses in turn.</summary>
    public List<WeaponFVO> weaponid = [];

    public string audioUrl = "";
    public double atkRange;
    public double chaseRange;
    public double randomDelayTime;
    public double randomMove;
    public double randomMoveMinRot;
    public double randomMoveMaxRot;
    public List<DropItemFVO> dropFVO = [];
}

/// <summary>A weapon in the hand of a foe.</summary>
public class WeaponFVO
{
    public FactoryOrder id = new();
}

/// <summary>What falls where an enemy of the arena was, and how widely it scatters.</summary>
public class DropItemFVO
{
    public FactoryOrder expid = new();
    public double range;
    public int cnt;
}
