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
