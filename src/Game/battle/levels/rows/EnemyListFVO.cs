/// <summary>One foe of a wave, or a list to draw it from.</summary>
public class EnemyListFVO
{
    public FactoryOrder id = new();
    public FactoryOrder controllerId = new();
    public int lv;
    public int awake;
    public int velocrest;
    public FactoryOrder enemyListId = new();

    /// <summary>Counted from the middle of the wave's fight.</summary>
    public long x_SN;

    public long z_SN;
    public long atkRateSN;
    public long defRateSN;
    public long hpRateSN;
}
