/// <summary>Strikes the player directly.</summary>
public class EnemyMeetleWeaponCA : EnemyWeaponCA
{
    public double fxDistance;
    public bool fxHasCollider;

    /// <summary>The foe dies of its own attack.</summary>
    public bool isDie;

    public int attackTotal;
    public int attackPer;
    public int attackTime;
}
