/// <summary>Changes the bullets of whoever holds it.</summary>
public class BuffAdjustBullet : BuffSustain
{
    public long adjustSpeedSN;

    public BuffAdjustBullet(BuffAdjustBulletCA ca) : base(ca) { }

    /// <summary>Whether the buff is for bullets of a record.</summary>
    public bool Compare(int bulletId) => false;
}
